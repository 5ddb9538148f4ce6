/*
 * Runs the delivery time page, which has two states. At first the guest chooses between ASAP and a
 * later slot; once the model's `showQuote` is true, the quote and the delivery details take the
 * place of that choice. On mount, the page looks up a restaurant and today's times if none is set,
 * and on unmount it resets the delivery model. The buttons stay the same in both states, and the
 * store methods behind them decide what comes next.
 */
import { observer } from "mobx-react-lite";
import moment from "moment";
import { useEffect, useState } from "react";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Stack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import type { Delivery } from "../delivery";
import { DeliveryModeType } from "../delivery-model";
import { DeliveryActionButtons } from "../view/delivery-action-buttons";
import { TogoDeliveryShowQuote } from "../view/details/togo-delivery-show-quote";
import { ScrollContainerWithTexture } from "../view/scroll-container-with-texture";
import { useDelivery } from "../view/use-delivery";
import { usePageReport } from "../view/use-page-report";
import { ChooseAnotherRestaurantModal } from "./choose-another-restaurant-modal";
import { DeliveryModeSwitch } from "./delivery-mode-switch";
import { QuotedDetails } from "./quoted-details";
import { TogoDeliveryDateTimeSelects } from "./togo-delivery-date-time-selects";

/**
 * The one rule for when ASAP is impossible. The mode switch, the warning, the continue button and
 * the initial mode all use it, so they can't disagree.
 */
const isAsapOff = ({ timeModel, isAfterHours }: Delivery) =>
  timeModel.isRestaurantClosedToday || isAfterHours;

/** Returns whether the chosen delivery time is possible. */
function canContinue(delivery: Delivery) {
  const { deliveryModel, timeModel } = delivery;
  // ASAP needs no slot, so the day and slot checks below apply to the other mode only.
  if (deliveryModel.deliveryMode === DeliveryModeType.ASAP) return !isAsapOff(delivery);
  const { selectedDay: day, selectedSlot, isRestaurantClosedToday } = timeModel;
  const isToday = moment(day).isSame(timeModel.restaurantNow, "day");
  // A slot is required, and a slot today counts only if the restaurant is open today. If it is
  // closed today, a slot tomorrow gives true, while one today gives false.
  return Boolean(selectedSlot) && !(isToday && isRestaurantClosedToday);
}

/**
 * Finds a restaurant and today's times if the delivery has no restaurant yet. Resets the page when
 * it closes.
 */
function useVisit(delivery: Delivery) {
  useEffect(() => {
    const { deliveryModel, timeModel } = delivery;
    // The order matters: times are looked up after the restaurants have arrived, and
    // `restaurantNow` is read only then. If the first call fails, the second isn't made.
    const begin = async () => {
      await delivery.getDeliveryRestaurants();
      await delivery.lookAt(timeModel.restaurantNow);
    };
    // A delivery that already has a restaurant, for example one being edited, skips the search.
    if (!deliveryModel.deliveryFrom) inBackground(begin());
    // This runs at mount and doesn't wait for `begin`. If ASAP becomes impossible later, the mode
    // stays, but `canContinue` turns false and the warning appears.
    if (isAsapOff(delivery)) deliveryModel.deliveryMode = DeliveryModeType.LATER;
    // The cleanup runs when the page unmounts or gets another store, so choices in the model don't
    // outlive the visit unless `reset` keeps them.
    return () => deliveryModel.reset();
  }, [delivery]);
  // Read during render, so that the observing page renders again when it changes and the effect
  // below can run.
  const { showQuote } = delivery.deliveryModel;
  useEffect(() => {
    // Reports the quote when it appears, and again if it is hidden and shown anew. Catering orders
    // are left out.
    if (showQuote && delivery.isTogo) delivery.dispatchTogoDeliveryQuote();
  }, [delivery, showQuote]);
}

/** The page for choosing a delivery time. It then shows the courier's quote for this time. */
export const SelectTogoDeliveryDateAndTime = observer(function SelectTogoDeliveryDateAndTime() {
  const delivery = useDelivery();
  const { deliveryModel, isTogo } = delivery;
  const { isEditDelivery } = useStore().user.analyticsModel;
  const isNarrow = useIsNarrow();
  // `isDeliveryLoading` doesn't tell which button started the work, so this remembers the last one
  // pressed. After pickup it is true and the pickup button shows the loading; after continue it is
  // false and the continue button does.
  const [isLeaving, setLeaving] = useState(false);
  const flow = isTogo ? "togo delivery quote" : "catering delivery date time";
  usePageReport(
    isTogo ? "delivery togo-delivery-date-and-time" : "delivery restaurant-date-and-time",
    flow,
  );
  // Must be called on every render, as it contains hooks.
  useVisit(delivery);

  const orderPickup = () => {
    // Set before the store call, so that the loading shows on the pickup button from the start.
    setLeaving(true);
    // Togo orders, and catering orders with a switch already running, go straight to the switch
    // with the previous restaurant. Other catering orders take the store's usual pickup path.
    const isSwitch = isTogo || delivery.isDeliverySwitchLoading;
    void (isSwitch
      ? delivery.deliveryToPickupSwitch(deliveryModel.previousRestaurantNumber)
      : delivery.onOrderPickupPress());
  };
  // Clears the mark of an earlier press on pickup, or the loading would show on the wrong button.
  const goOn = () => {
    setLeaving(false);
    void (isTogo ? delivery.onTogoDeliveryContinue() : delivery.onDeliveryAddressContinue());
  };
  const buttons = (
    <DeliveryActionButtons
      dataLinkLabels={{
        continueLabel: `${flow}|${isEditDelivery ? "edit updated continue cta" : "continue cta"}`,
        pickupLabel: `${flow}|pickup instead cta`,
      }}
      isContinueButtonEnabled={canContinue(delivery)}
      isLoading={delivery.isDeliveryLoading && !isLeaving}
      isOrderPickupLoading={
        delivery.isDeliverySwitchLoading || (delivery.isDeliveryLoading && isLeaving)
      }
      onCancelBtnPress={orderPickup}
      onContinueBtnPress={goOn}
    />
  );
  // With a quote, the page becomes two columns from the `md` width on, and the details fill their
  // half. Without one, a single centred column of at most 640px holds the time choice.
  const { showQuote } = deliveryModel;
  return (
    <Box flex={1}>
      <ScrollContainerWithTexture showBackgroundWhite={showQuote}>
        <ChooseAnotherRestaurantModal />
        <Stack direction={{ base: "column", md: showQuote ? "row" : "column" }} flex={1}>
          {showQuote && <TogoDeliveryShowQuote />}
          <VStack
            alignSelf={showQuote ? undefined : "center"}
            flex={showQuote ? 1 : undefined}
            maxWidth={showQuote ? undefined : "640px"}
            p={4}
            pt={6}
            space={4}
            width={showQuote ? undefined : "100%"}
          >
            {showQuote ? <QuotedDetails /> : <TimeChoice flow={flow} />}
            {!isNarrow && buttons}
          </VStack>
        </Stack>
      </ScrollContainerWithTexture>
      {isNarrow && buttons}
    </Box>
  );
});

const TimeChoice = observer(({ flow }: { flow: string }) => {
  const delivery = useDelivery();
  // When ASAP is off, the switch disables it and the warning shows, whichever mode is set. The
  // date and time fields depend on the mode alone, so they appear just for LATER.
  const isOff = isAsapOff(delivery);
  return (
    <>
      <Text color="role.heading" role="heading" variant="deliveryDetailsTitle">
        Delivery Date and Time
      </Text>
      <Text>Would you like to order ASAP or schedule it for later?</Text>
      <DeliveryModeSwitch flow={flow} isAsapAvailable={!isOff} />
      {isOff && (
        <Text color="warningText">
          {t(
            "togo.delivery.sameday.unavailableslots.message",
            "Please choose a different delivery date or switch to pickup to proceed with your order.",
          )}
        </Text>
      )}
      {delivery.deliveryModel.deliveryMode === DeliveryModeType.LATER && (
        <TogoDeliveryDateTimeSelects />
      )}
      <Text color="togoDeliveryTextGrey" fontSize={13}>
        Note: Delivery times are continuously updated based on restaurant availability. If a
        specific date or time shows as unavailable for delivery, that time slot is full.
      </Text>
    </>
  );
});
