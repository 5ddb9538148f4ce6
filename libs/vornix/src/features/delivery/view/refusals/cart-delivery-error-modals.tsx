/*
 * Renders the delivery error dialogs for screens outside the checkout. `CartDeliveryErrorModals`
 * reads the current error once and compares it with two types, so at most one of its dialogs is
 * open. Each dialog closes first and then has the order switched to pickup, by the menu's store or
 * by the delivery's.
 */
import { observer } from "mobx-react-lite";
import type { Root } from "vornix/core/root";
import { useStore } from "vornix/core/use-store";
import { TOGO_DELIVERY_ERROR_POP_UP_TYPE } from "vornix/foundation/delivery-dialogs";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { t } from "vornix/foundation/texts";
import { useBrandName } from "vornix/widgets/brand/use-brand-name";
import { BaseErrorDialogue } from "./base-error-dialogue";
import { deliveryUnavailable, orderFailed } from "./checkout-refusals";
import { closeDeliveryError, currentDeliveryError } from "./current-delivery-error";

const { ERROR_DELIVERY_UNAVAILABLE, ERROR_ORDER_FAILED } = TOGO_DELIVERY_ERROR_POP_UP_TYPE;

interface CartModalProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Switches the order to pickup at its restaurant. */
function pickUpInstead({ delivery, menuList, user }: Root) {
  const number = delivery?.deliveryModel.previousRestaurantNumber;
  // Looks at the session's order type, because a delivery store can exist while the order itself
  // is still a pickup.
  const isDelivery =
    user.sessionDetails?.orderContext?.orderTypeValue === ORDER_TYPES.TOGO_DELIVERY;
  // The menu's store switches an order that's already a delivery, and also steps in when there's
  // no delivery store. Otherwise the delivery's own switch runs, and with neither store nothing
  // happens. For example, `TOGO_PICKUP` with both stores present makes `isDelivery || !delivery`
  // false, so the second branch runs.
  if (menuList && (isDelivery || !delivery)) void menuList.deliveryToPickupSwitch(true, number);
  else void delivery?.deliveryToPickupSwitch(number);
}

/** Says that delivery is unavailable, and offers pickup. */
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
          // Closing comes first, so that it can't wipe out an error that the switch itself raises.
          onClose();
          pickUpInstead(root);
        },
      }}
    />
  );
});

/**
 * Prefix for this dialog's analytics names, which take the place of the defaults in
 * `BaseErrorDialogue`.
 */
const timeFailed = "togo delivery time failed modal";

/** Says that the order can't be placed now, and offers pickup. */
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

/** Shows why a delivery can't continue, on screens other than the checkout. */
export const CartDeliveryErrorModals = observer(function CartDeliveryErrorModals() {
  const root = useStore();
  // Another type, such as a failed payment, matches neither dialog below, so nothing opens for it
  // here.
  const refusal = currentDeliveryError(root);
  const close = () => closeDeliveryError(root);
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
