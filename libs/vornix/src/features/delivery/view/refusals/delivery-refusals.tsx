import { use } from "react";
import { AtCheckout } from "./at-checkout";
import { CartDeliveryErrorModals } from "./cart-delivery-error-modals";
import { DeliveryErrorModals } from "./delivery-error-modals";
import { UnableToDeliverModal } from "./unable-to-deliver-modal";

/** Tells why a delivery can't go on, on whatever screen the guest learns of it. */
export const DeliveryRefusals = () => (
  <>
    {use(AtCheckout) ? <DeliveryErrorModals /> : <CartDeliveryErrorModals />}
    <UnableToDeliverModal />
  </>
);
