/*
 * Draws one free time as a radio button and, when pressed, makes it the reservation's time.
 * Whether it is checked comes from comparing its time with the one in the shared reservation
 * model, so choosing one button unchecks the others without any state here. The seating options of
 * the time go to the model too, where the rest of the form reads them.
 */
import { observer } from "mobx-react-lite";
import moment from "moment";
import { Center } from "vornix/ui/elements/center";
import { Pressable } from "vornix/ui/elements/pressable";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { isOrdinary } from "../../form/seating";
import { useReservation } from "../../use-reservation";

interface AvailableTimeButtonProps {
  /** The time, such as "18:30:00". */
  item: string;
  seatingOptions?: string[];
}

/** The button of a free time. An icon marks times with special seating options. */
export const AvailableTimeButton = observer(function AvailableTimeButton(
  props: AvailableTimeButtonProps,
) {
  const { item, seatingOptions } = props;
  const reservation = useReservation();
  const { reservationModel: model } = reservation;
  // Compares the raw strings, so both must keep the "HH:mm:ss" form; the formatted time is for
  // display only.
  const isChosen = model.reservationTime === item;
  const hasChoice = !isOrdinary(seatingOptions);
  function choose() {
    model.reservationTime = item;
    // The options and the default replace those of the time chosen before, so no seating choice is
    // carried over from another time.
    model.seatingOptions = seatingOptions;
    model.selectedSeatingOption = reservation.getSeatingOptionForDefault(seatingOptions);
    reservation.dispatchReservationFormStartEvent();
  }
  // "18:30:00" becomes "6:30 PM". Parsing and formatting both in UTC keeps the guest's time zone
  // and its clock changes out of the result.
  const time = moment.utc(item, "HH:mm:ss").format("h:mm A");
  return (
    <Pressable
      _pressed={{ opacity: 0.7 }}
      accessibilityHint={hasChoice ? "Additional seating options available" : undefined}
      aria-checked={isChosen}
      bg={isChosen ? "primary.100" : "reservationInactiveSelectTime"}
      onPress={choose}
      role="radio"
      variant="reservationAvailableTimeSlotBtn"
    >
      <Text color={isChosen ? "white" : "reservationSelectTimeTextColor"} fontSize={14}>
        {time}
      </Text>
      {hasChoice ? (
        <Center
          bg={isChosen ? "primary.100" : "role.card"}
          bottom="-11px"
          boxSize="22px"
          position="absolute"
          rounded="full"
        >
          <BrandIcon
            alt=""
            height={14}
            iconName={isChosen ? "seating-option-selected" : "seating-option"}
            width={14}
          />
        </Center>
      ) : null}
    </Pressable>
  );
});
