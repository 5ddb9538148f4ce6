import { inBackground } from "vornix/foundation/guards/in-background";
import type { Checkout } from "../../checkout";
import { renewQuoteAhead } from "../../times/delivery-quote";

/** Whether the guest may go on to the payment. Otherwise what is missing shows itself. */
export function areDetailsComplete(checkout: Checkout): boolean {
  if (!checkout.validateOrderDetails()) return false;
  const { contactInfoModel, orderInstructionModel } = checkout;
  if (orderInstructionModel.isToGoDeliveryOrder) {
    contactInfoModel.showPhoneErrorForExternalDelivery = false;
    inBackground(renewQuoteAhead(checkout));
  }
  return true;
}
