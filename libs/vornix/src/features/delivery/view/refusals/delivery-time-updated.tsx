/*
 * Shows a changed delivery estimate and lets the guest go on or take pickup instead. The answer
 * goes into the common store, and both paths set it before they call `onClose`. The close icon and
 * the main button share the path that accepts the new time, and the second button records the
 * switch.
 */
import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { DELIVERY_TIME_UPDATED_USER_DECISION } from "vornix/foundation/delivery-dialogs";
import { t } from "vornix/foundation/texts";
import { Text } from "vornix/ui/elements/text";
import { BaseErrorDialogue } from "./base-error-dialogue";
import { useFaultReport } from "./use-fault-report";

const { CONTINUE, SWITCH } = DELIVERY_TIME_UPDATED_USER_DECISION;
const name = "delivery time estimate has been updated";

interface DeliveryTimeUpdatedProps {
  isOpen: boolean;
  /** Closes the dialog, and passes the guest's choice to the waiting checkout. */
  onClose: () => void;
}

/** Shows the time of a new quote. Closing the dialog accepts it. */
export const DeliveryTimeUpdated = observer(function DeliveryTimeUpdated({
  isOpen,
  onClose,
}: DeliveryTimeUpdatedProps) {
  const { checkout, common, user } = useStore();
  const estimate = checkout?.orderInstructionModel.timeEstimate ?? "";
  // The array is new at each render, but that causes no further reports, because the hook's effect
  // depends on `isOpen` alone. The report holds the estimate from the render that opened the
  // dialog.
  useFaultReport(isOpen, [
    "Estimated Delivery Arrival",
    `Based on the restaurant's availability. The new estimate is shown below:${estimate}`,
  ]);

  // The choice must be stored before `onClose`, which lets the checkout go on with it.
  function goOn() {
    common.setUserChoiceForDeliveryTimeUpdate(CONTINUE);
    onClose();
  }
  return (
    <BaseErrorDialogue
      bodyText={t(
        "togo.deliveryTimeEstimateModal.text",
        "Due to changes with your order, the delivery time estimate below has been updated.",
      )}
      headerTitle={t("togo.deliveryTimeEstimateModal.title", "Delivery Time Update")}
      isOpen={isOpen}
      onClose={goOn}
      primaryCTA={{
        label: t("togo.deliveryTimeEstimateModal.acceptText", "CONTINUE"),
        onClick() {
          goOn();
          user.analyticsModel.dispatchTrackableEventForApp(`${name}|continue cta`);
        },
      }}
      secondaryCTA={{
        label: t("togo.deliveryTimeEstimateModal.pickupText", "I'll Pickup Instead"),
        onClick() {
          common.setUserChoiceForDeliveryTimeUpdate(SWITCH);
          // This isn't awaited, so the dialog closes without waiting for the switch to finish.
          void checkout?.deliveryToPickupSwitch(true);
          // Calls `onClose` directly, because `goOn` would replace the stored `SWITCH` with
          // `CONTINUE`.
          onClose();
          user.analyticsModel.dispatchTrackableEventForApp(`${name}|switch to pickup cta`);
        },
      }}
    >
      <Text variant="deliveryAccentTimeEstimateText">{estimate}</Text>
    </BaseErrorDialogue>
  );
});
