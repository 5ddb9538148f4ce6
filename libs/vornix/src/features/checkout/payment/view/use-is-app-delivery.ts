import { useStore } from "vornix/core/use-store";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";

/** True in the app for a to-go delivery. Use this only in components with `observer`. */
export function useIsAppDelivery(): boolean {
  const { checkout } = useStore();
  const isPhoneApp = useIsPhoneApp();
  return isPhoneApp && Boolean(checkout?.orderInstructionModel.isToGoDeliveryOrder);
}
