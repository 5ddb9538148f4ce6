import { useStore } from "vornix/core/use-store";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";

/** A to-go order that is delivered has a layout of its own in the app. Call it under `observer`. */
export function useIsAppDelivery(): boolean {
  const { checkout } = useStore();
  const isPhoneApp = useIsPhoneApp();
  return isPhoneApp && Boolean(checkout?.orderInstructionModel.isToGoDeliveryOrder);
}
