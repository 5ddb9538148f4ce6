import type { Checkout } from "../../checkout";

/** Returns whether the guest can continue to the payment. If not, shows what is missing. */
export function areDetailsComplete(checkout: Checkout): boolean {
  if (!checkout.validateOrderDetails()) return false;
  const { contactInfoModel, orderInstructionModel } = checkout;
  if (orderInstructionModel.isToGoDeliveryOrder) {
    contactInfoModel.showPhoneErrorForExternalDelivery = false;
  }
  return true;
}
