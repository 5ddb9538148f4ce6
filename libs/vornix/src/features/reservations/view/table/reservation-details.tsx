/*
 * Lays out the first part of the form and decides what is open in it. The model's
 * currentSelectedCTA drives this: DATE opens the calendar sheet, while GUESTS, MAX_GUESTS and
 * AVAILBALE_SLOTS choose the content of the box at the bottom. Controls and sheets move the form
 * on by writing that one field. The sheet for the preferred time is the exception, with its own
 * flag in the model.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Spinner } from "vornix/ui/elements/spinner";
import { VStack } from "vornix/ui/elements/stack";
import { ReservationBoxRefs, ReservationSelectedCTA } from "../../form/form-parts";
import { useReservation } from "../../use-reservation";
import { SectionHeading } from "../section-heading";
import { usePlace } from "../use-place";
import { CallTheRestaurant } from "./call-the-restaurant";
import { LocationDetails } from "./location-details";
import { SelectDate } from "./select-date";
import { SelectGuests } from "./select-guests";
import { SelectPreferredTime } from "./select-preferred-time";
import { SelectTime } from "./select-time";
import { TableControls, useHasGuestsList } from "./table-controls";

const { AVAILBALE_SLOTS, DATE, GUESTS, MAX_GUESTS } = ReservationSelectedCTA;

/** The first part of the form: restaurant, date, party size and time. */
export const ReservationDetails = observer(function ReservationDetails() {
  const reservation = useReservation();
  // Reports the start once after mounting, and again only if the reservation object is replaced,
  // not on each render.
  useEffect(() => {
    reservation.dispatchReservationStartEvent();
  }, [reservation]);
  return (
    <VStack space={4}>
      <SectionHeading variant="reservationDetailsHeaderText">
        {t("reservation_text_heading.reservation_details", "Reservation Details")}
      </SectionHeading>
      <LocationDetails />
      <TableControls />
      <TableDay />
      <SelectPreferredTime />
      <OpenPart />
    </VStack>
  );
});

const TableDay = observer(function TableDay() {
  const reservation = useReservation();
  const { reservationModel: model, appAttributes } = reservation;
  // The calendar sheet is open exactly while the field is DATE, so writing another part is what
  // closes it.
  const leave = (part: ReservationSelectedCTA) => {
    model.currentSelectedCTA = part;
  };
  // An interval that is missing or 0 allows 365 days ahead. A sheet closed by a tap outside
  // returns a party that is too large to the note about calling, not to the free times.
  return (
    <SelectDate
      closeDatePicker={() => leave(AVAILBALE_SLOTS)}
      closedDays={model.restDetails?.closedDays}
      maxDate={appAttributes?.reservationDateInterval || 365}
      onChange={(day) => inBackground(reservation.handleDateChange(day))}
      onClose={() => leave(model.isPartyTooLarge ? MAX_GUESTS : AVAILBALE_SLOTS)}
      selectedDate={model.reservationDateinTimestamp}
      showDatePicker={model.currentSelectedCTA === DATE}
    />
  );
});

/** The party sizes, the free times, or the note for large parties. */
const OpenPart = observer(function OpenPart() {
  const { currentSelectedCTA, isRestAvailableSlotsLoading, restDetails } =
    useReservation().reservationModel;
  // The popover with the party sizes covers the free times, which stay rendered.
  const isUnderList = useHasGuestsList() && currentSelectedCTA === GUESTS;
  // Without a restaurant there is no number to show, so the box falls back to the free times,
  // where SelectTime asks for a restaurant.
  const hasNobodyToCall = currentSelectedCTA === MAX_GUESTS && !restDetails;
  const part = isUnderList || hasNobodyToCall ? AVAILBALE_SLOTS : currentSelectedCTA;
  const place = usePlace("reservationTime", ReservationBoxRefs.RESERVATION_TIME_REF);
  // For a part not listed here, such as DATE, the box is empty. The minimum height keeps its
  // space, so the page below jumps less.
  return (
    <Box minH="120px" {...place}>
      {part === GUESTS && <SelectGuests />}
      {part === MAX_GUESTS && <CallTheRestaurant />}
      {part === AVAILBALE_SLOTS &&
        (isRestAvailableSlotsLoading ? (
          <Center height="120px">
            <Spinner accessibilityLabel="Looking for free tables" color="role.muted" />
          </Center>
        ) : (
          <SelectTime />
        ))}
    </Box>
  );
});
