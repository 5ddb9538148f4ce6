/*
 * Renders the checkout's error dialogs side by side and opens the one that matches the current
 * error. `DeliveryErrorModals` reads that error and gives each dialog its open flag, while
 * `Refusal` turns one entry of `checkoutRefusals` into buttons with actions. They share one close
 * function, which clears the error for all of them.
 */
import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { TOGO_DELIVERY_ERROR_POP_UP_TYPE } from "vornix/foundation/delivery-dialogs";
import { useBrandName } from "vornix/widgets/brand/use-brand-name";
import { BaseErrorDialogue } from "./base-error-dialogue";
import { type CheckoutRefusal, checkoutRefusals } from "./checkout-refusals";
import { closeDeliveryError, currentDeliveryError } from "./current-delivery-error";
import { DeliveryTimeUpdated } from "./delivery-time-updated";
import { useFaultReport } from "./use-fault-report";

/** The checkout's error dialogs for to-go deliveries. */
export const DeliveryErrorModals = observer(function DeliveryErrorModals() {
  const root = useStore();
  const brand = useBrandName();
  const current = currentDeliveryError(root);
  const close = () => closeDeliveryError(root);
  return (
    <>
      <DeliveryTimeUpdated
        isOpen={current === TOGO_DELIVERY_ERROR_POP_UP_TYPE.ERROR_TIME_UPDATED}
        onClose={close}
      />
      {Object.entries(checkoutRefusals).map(([type, describe]) => (
        <Refusal
          isOpen={current === Number(type)}
          key={type}
          onClose={close}
          {...describe(brand)}
        />
      ))}
    </>
  );
});

interface RefusalProps extends CheckoutRefusal {
  isOpen: boolean;
  onClose: () => void;
}

function Refusal({ isOpen, onClose, tryAgain, pickUp, fault, ...texts }: RefusalProps) {
  const { checkout, user } = useStore();
  useFaultReport(isOpen, fault);

  // Returns undefined for a missing choice, which the `??` below relies on.
  const button = (choice: typeof tryAgain, act?: () => void) =>
    choice && {
      label: choice.label,
      onClick() {
        // Closes before acting, so that an error raised by the action stays visible.
        onClose();
        act?.();
        if (choice.record) user.analyticsModel.dispatchTrackableEventForApp(choice.record);
      },
    };
  // With both choices, retry is the main button and pickup the second. With `pickUp` alone,
  // `button(tryAgain)` is undefined, so pickup moves up and the second button is left out instead
  // of showing it twice.
  const pickupButton = button(pickUp, () => void checkout?.deliveryToPickupSwitch(true));
  return (
    <BaseErrorDialogue
      {...texts}
      isOpen={isOpen}
      onClose={onClose}
      primaryCTA={button(tryAgain) ?? pickupButton}
      secondaryCTA={tryAgain && pickupButton}
    />
  );
}
