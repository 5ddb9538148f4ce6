import type { Checkout } from "../../checkout";

/** Whether the guest may go on to the payment. Otherwise what is missing shows itself. */
export function areDetailsComplete(checkout: Checkout): boolean {
  if (!checkout.validateOrderDetails()) return false;
  const { contactInfoModel, orderInstructionModel } = checkout;
  if (orderInstructionModel.isToGoDeliveryOrder) {
    contactInfoModel.showPhoneErrorForExternalDelivery = false;
  }
  return true;
}
