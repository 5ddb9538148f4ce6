import { useStore } from "vornix/core/use-store";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";

/**
 * To-go deliveries have their own layout in the app. Use this only in components with `observer`.
 */
export function useIsAppDelivery(): boolean {
  const { checkout } = useStore();
  const isPhoneApp = useIsPhoneApp();
  return isPhoneApp && Boolean(checkout?.orderInstructionModel.isToGoDeliveryOrder);
}
