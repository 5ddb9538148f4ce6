/*
 * Chooses the set of error dialogs by the `AtCheckout` context, which is false without a provider,
 * and adds the address dialog in both cases if there's a delivery store.
 */
import { use } from "react";
import { useStore } from "vornix/core/use-store";
import { AtCheckout } from "./at-checkout";
import { CartDeliveryErrorModals } from "./cart-delivery-error-modals";
import { DeliveryErrorModals } from "./delivery-error-modals";
import { UnableToDeliverModal } from "./unable-to-deliver-modal";

/** The error dialogs for deliveries. */
export function DeliveryRefusals() {
  const { delivery } = useStore();
  return (
    <>
      {use(AtCheckout) ? <DeliveryErrorModals /> : <CartDeliveryErrorModals />}
      {delivery && <UnableToDeliverModal delivery={delivery} />}
    </>
  );
}
