/*
 * Decides what the guest sees where the free times belong. The checks run in order: no restaurant,
 * a search without an error, then a failed search, whose outcome depends on the guest and on the
 * restaurant's hours. If there are times, FreeTimes shows them in a row, followed by the seating
 * note, the seating options of the chosen time and any warnings. The data comes from the
 * reservation model, and the buttons write the choice back to it.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Divider } from "vornix/ui/elements/divider";
import { VStack } from "vornix/ui/elements/stack";
import { Text, type TextProps } from "vornix/ui/elements/text";
import { isOrdinary } from "../../form/seating";
import { useReservation } from "../../use-reservation";
import { PriorityReservation } from "../call/priority-reservation";
import { AvailableTimeButton } from "./available-time-button";
import { isAnyNearby } from "./nearby-time";
import { SeatingNote } from "./seating-note";
import { SeatingOption } from "./seating-option";
import { SidewaysRow } from "./sideways-row";

/** The free times, or a message if there are none. */
export const SelectTime = observer(function SelectTime() {
  const { wineLocker } = useStore();
  const { restAvailableSlotsError, availableSlots, restDetails } =
    useReservation().reservationModel;
  // Must come first, because the lines below read restDetails without a check.
  if (!restDetails) return <NoRestaurant />;
  if (!restAvailableSlotsError) return availableSlots.length ? <FreeTimes /> : null;
  // Guests without designations, or without a wine locker, see the error itself. The others get
  // the priority reservation or the message that the restaurant is closed.
  if (!wineLocker?.haveGuestDesignations()) return <Warning>{restAvailableSlotsError}</Warning>;
  // Only the first entry of the hours counts. With no hours at all, the guest sees the closed
  // message.
  return restDetails.restaurantHours?.[0]?.isReservationHoursOn ? (
    <PriorityReservation />
  ) : (
    <NobodyToCall reason={restAvailableSlotsError} />
  );
});

/**
 * The props are spread last, so a caller can override the defaults. Warning relies on this for its
 * color.
 */
const Note = (props: TextProps) => (
  <Text color="role.body" fontSize={14} lineHeight={20} px={6} textAlign="center" {...props} />
);

const Warning = (props: TextProps) => <Note color="reservationInputErrorColor" {...props} />;

/** Asks the guest to choose a restaurant. */
const NoRestaurant = observer(function NoRestaurant() {
  const { isEditReservation, isReserveClicked, reservationModel: model } = useReservation();
  // While the list loads, a restaurant may still turn up, so the guest isn't asked for one yet.
  if (model.isLocationsListLoading || isEditReservation) return null;
  // The same request turns into a warning once the guest has tried to reserve.
  const Kind = isReserveClicked ? Warning : Note;
  return (
    <Kind accessibilityLiveRegion="polite">
      {t("text.reservations.choose_restaurant", "Choose a restaurant to see its free tables.")}
    </Kind>
  );
});

const nobodyThere =
  "Unfortunately, the restaurant is currently closed. Please call us when a host will be able to assist you.";

function NobodyToCall({ reason }: { reason: string }) {
  const reservation = useReservation();
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each search without a result
  useEffect(() => {
    // The reason isn't shown to the guest. Its length only serves to run the effect again.
    reservation.reservationTimeNotAvailableEvent();
  }, [reservation, reason.length]);
  return <Note>{nobodyThere}</Note>;
}

const FreeTimes = observer(function FreeTimes() {
  const { isReserveClicked, reservationModel: model } = useReservation();
  // The options belong to the chosen time. AvailableTimeButton writes both together, so they
  // match.
  const { reservationTime: chosen, seatingOptions = [] } = model;
  const slots = model.restAvailableSlotsResp ?? [];
  const title = t("text.reserve_table.select.time", "Select From Available Times");
  // A missing time counts as an error only after the first click on reserve, not while the guest
  // is still filling in the form.
  const error = isReserveClicked > 0 ? model.errors.reservationTime : undefined;
  // The row starts one before the chosen time: index 4 gives 3. The first time gives -1 and no
  // match gives -2, so SidewaysRow must accept negative starts. The warning about 15 minutes needs
  // the check for an empty list, since isAnyNearby is false for one.
  return (
    <VStack space={3}>
      <Text px={4} role="heading" variant="reservationsSelectFromAvailableSlotsTitle">
        {title}
      </Text>
      <Box
        bg="role.card"
        borderColor={error ? "reservationInputErrorColor" : "reservationBorderColor"}
        borderWidth={1}
        mx={4}
        overflow="hidden"
        py={2}
        radiusValue={8}
        variant="borderRadiusValue"
      >
        <SidewaysRow
          accessibilityLabel={title}
          draw={({ time, seatingTypes }) => (
            <AvailableTimeButton item={time} seatingOptions={seatingTypes} />
          )}
          items={slots}
          nameOf={({ time }) => time}
          startAt={slots.findIndex(({ time }) => time === chosen) - 1}
        />
        <SeatingNote />
        {chosen && !isOrdinary(seatingOptions) ? (
          <>
            <Divider bg="reservationBorderColor" my={2} />
            <SeatingOption options={seatingOptions} />
          </>
        ) : null}
      </Box>
      {error ? <Warning accessibilityLiveRegion="polite">{error}</Warning> : null}
      {!slots.length || isAnyNearby(slots, model.preferredTime) ? null : (
        <Warning>
          {t(
            "reservation_text_no.available.time.15mins",
            "No available time is within 15 minutes of your preferred time. The closest available time is provided above.",
          )}
        </Warning>
      )}
    </VStack>
  );
});
