/*
 * Tells the guest that the address can't be delivered to, with one dialog for to-go orders and
 * another for catering. Both open and close by the same flag of the delivery's model, which is
 * separate from the error types of the other dialogs. The first offers a switch to pickup; the
 * second leads to another page or clears the delivery's values for a new try.
 */
import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import type { Delivery } from "../../delivery";
import { BaseErrorDialogue } from "./base-error-dialogue";
import { unableToDeliver } from "./checkout-refusals";

const name = "togo delivery unavailable modal";

interface UnableToDeliverProps {
  delivery: Delivery;
}

/** Says that the order can't be delivered to the address. */
export const UnableToDeliverModal = observer(function UnableToDeliverModal({
  delivery,
}: UnableToDeliverProps) {
  const { deliveryModel } = delivery;
  const close = () => {
    deliveryModel.isUnableDeliveryModelOpen = false;
  };
  // Catering has a component of its own, so its `useStore` hook isn't called conditionally here.
  if (!delivery.isTogo) return <UnableToCater delivery={delivery} onClose={close} />;
  return (
    <BaseErrorDialogue
      {...unableToDeliver()}
      isOpen={deliveryModel.isUnableDeliveryModelOpen}
      labels={{ close: `${name} | close icon`, primary: `${name}|switch to pickup cta` }}
      onClose={close}
      primaryCTA={{
        label: t("togo.deliveryUnavailableModal.pickupText", "Switch to pickup"),
        onClick() {
          // Lowers the flag first, so the dialog doesn't stay open while the switch is running.
          close();
          void delivery.deliveryToPickupSwitch(deliveryModel.previousRestaurantNumber);
        },
      }}
    />
  );
});

/** The dialog for catering. */
const UnableToCater = observer(function UnableToCater({
  delivery,
  onClose,
}: UnableToDeliverProps & { onClose: () => void }) {
  const { platformUtil } = useStore();
  // Makes a catering button that closes the dialog before it acts, the same order as in the to-go
  // button above.
  const button = (label: string, act: () => void) => ({
    label,
    onClick() {
      onClose();
      act();
    },
  });
  return (
    <BaseErrorDialogue
      bodyText="Unfortunately we're unable to deliver to the address you have entered."
      headerTitle={unableToDeliver().headerTitle}
      isOpen={delivery.deliveryModel.isUnableDeliveryModelOpen}
      onClose={onClose}
      primaryCTA={button("ORDER PICKUP TO GO", () =>
        platformUtil.navigateToRoute("/delivery/restaurant-date-and-time"),
      )}
      secondaryCTA={button("Try another address", () => delivery.clearValues())}
    />
  );
});
