import { observer } from "mobx-react-lite";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { ReservationSelectedCTA } from "../../form/form-parts";
import { useReservation } from "../../use-reservation";
import { shortDay } from "./short-day";

const { AVAILBALE_SLOTS, DATE, GUESTS, PREFFERED_TIME } = ReservationSelectedCTA;

/** Day, party and time, each with a way to another. */
export const TableControls = observer(function TableControls() {
  const reservation = useReservation();
  const { reservationModel: model } = reservation;
  const open = (part: ReservationSelectedCTA) => () => {
    model.errObj = null;
    model.currentSelectedCTA = part;
    if (part === PREFFERED_TIME) model.showTimePicker = true;
    reservation.dispatchReservationFormStartEvent();
  };
  const { currentSelectedCTA: part, disableReservation: isDisabled } = model;
  const wrongPart = model.errObj?.errKey;
  return (
    <HStack px={2.5}>
      <Control
        iconName="calendar"
        isDisabled={isDisabled}
        isInError={wrongPart === DATE}
        isSelected={part === DATE}
        label={t("reservation_text_picker.label.date", "Date")}
        onPress={open(DATE)}
        value={shortDay(model.reservationDateinTimestamp)}
      />
      <Control
        iconName="join-waitlist"
        isInError={wrongPart === GUESTS}
        isSelected={part === GUESTS}
        label={t("reservation_text_picker.label.party_size", "Party Size")}
        onPress={open(GUESTS)}
        value={`${model.noOfGuests} Guests`}
      />
      <Control
        iconName="clock-outline"
        isDisabled={isDisabled}
        isInError={wrongPart === PREFFERED_TIME}
        isSelected={part === PREFFERED_TIME || part === AVAILBALE_SLOTS}
        label={t("reservation_text_picker.label.preferred_time", "Preferred Time")}
        onPress={open(PREFFERED_TIME)}
        value={model.preferredTime?.replace(/^0/, "") || "Time"}
      />
    </HStack>
  );
});

interface ControlProps {
  label: string;
  value: string;
  iconName: string;
  isSelected: boolean;
  isInError: boolean;
  isDisabled?: boolean;
  onPress: () => void;
}

function Control(props: ControlProps) {
  const { label, value, iconName, isSelected, isInError, isDisabled = false, onPress } = props;
  const isFilled = isSelected && !isInError && !isDisabled;
  const ink = isFilled ? ({ color: "role.onAccent" } as const) : {};
  const border = isSelected ? "reservationSelectedCTABorderColor" : undefined;
  return (
    <Pressable
      _disabled={{ opacity: 0.4 }}
      _pressed={{ opacity: 0.7 }}
      accessibilityLabel={`${label}, ${value}`}
      aria-selected={isSelected}
      bg={
        isDisabled
          ? "themeDisableButton"
          : isFilled
            ? "reservationSelectedCTABGColor"
            : "reservationUnSelectedCTABGColor"
      }
      borderColor={
        isInError ? "reservationInputErrorColor" : (border ?? "reservationUnSelectedCTABorderColor")
      }
      borderWidth={isInError ? 2 : 1}
      gap={1.5}
      isDisabled={isDisabled}
      onPress={onPress}
      role="button"
      variant="reservationPickerBtn"
    >
      <Text variant="reservationPickerTopLabelText" {...ink}>
        {label}
      </Text>
      <BrandIcon
        alt=""
        fill={isFilled ? "role.onAccent" : "role.body"}
        height={20}
        iconName={iconName}
        width={20}
      />
      <Text adjustsFontSizeToFit variant="reservationPickerLabelText" {...ink}>
        {value}
      </Text>
    </Pressable>
  );
}
