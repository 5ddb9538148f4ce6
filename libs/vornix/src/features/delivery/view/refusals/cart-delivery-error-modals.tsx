import { observer } from "mobx-react-lite";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { TOGO_DELIVERY_ERROR_POP_UP_TYPE } from "vornix/foundation/delivery-dialogs";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import { useBrandName } from "vornix/widgets/brand/use-brand-name";
import { BaseErrorDialogue } from "./base-error-dialogue";
import { deliveryUnavailable, orderFailed } from "./checkout-refusals";
import { closeRefusal, refusalOf } from "./current-refusal";

const { ERROR_DELIVERY_UNAVAILABLE, ERROR_ORDER_FAILED } = TOGO_DELIVERY_ERROR_POP_UP_TYPE;

interface CartModalProps {
  isOpen: boolean;
  onClose: () => void;
}

/**
 * An order that is a delivery already may be fetched tomorrow, when nothing is left today. One that
 * was only about to become a delivery is still the pickup that the guest had planned.
 */
function pickUpInstead({ delivery, menuList, user }: Root) {
  const number = delivery?.deliveryModel.previousRestaurantNumber;
  const isDelivery =
    user.sessionDetails?.orderContext?.orderTypeValue === ORDER_TYPES.TOGO_DELIVERY;
  if (menuList && (isDelivery || !delivery)) void menuList.deliveryToPickupSwitch(true, number);
  else void delivery?.deliveryToPickupSwitch(number);
}

/** The courier can't come: the guest can still fetch the order. */
export const CartDeliveryUnavailableModal = observer(function CartDeliveryUnavailableModal({
  isOpen,
  onClose,
}: CartModalProps) {
  const root = useStore();
  return (
    <BaseErrorDialogue
      {...deliveryUnavailable(useBrandName())}
      isOpen={isOpen}
      onClose={onClose}
      primaryCTA={{
        label: t("togo.deliveryUnavailableModal.pickupText", "Switch to pickup"),
        onClick() {
          onClose();
          pickUpInstead(root);
        },
      }}
    />
  );
});

const timeFailed = "togo delivery time failed modal";

/** No time is left for the delivery, or the order is refused as it is. */
export const CartDeliveryOrderFailedModal = observer(function CartDeliveryOrderFailedModal({
  isOpen,
  onClose,
}: CartModalProps) {
  const root = useStore();
  return (
    <BaseErrorDialogue
      {...orderFailed(useBrandName())}
      isOpen={isOpen}
      labels={{
        close: `${timeFailed}|close icon`,
        primary: `${timeFailed}|switch to pickup cta`,
      }}
      onClose={onClose}
      primaryCTA={{
        label: t("togo.deliveryOrderFailedModal.pickupText", "Switch to pickup"),
        onClick() {
          onClose();
          pickUpInstead(root);
        },
      }}
    />
  );
});

/** Tells why a delivery can't go on, anywhere but at the checkout. */
export const CartDeliveryErrorModals = observer(function CartDeliveryErrorModals() {
  const root = useStore();
  const refusal = refusalOf(root);
  const close = () => closeRefusal(root);
  return (
    <>
      <CartDeliveryUnavailableModal
        isOpen={refusal === ERROR_DELIVERY_UNAVAILABLE}
        onClose={close}
      />
      <CartDeliveryOrderFailedModal isOpen={refusal === ERROR_ORDER_FAILED} onClose={close} />
    </>
  );
});
