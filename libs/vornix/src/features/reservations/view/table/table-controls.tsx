import { observer } from "mobx-react-lite";
import { useState } from "react";
import { useWindowDimensions } from "react-native";
import type { IconName } from "vornix/assets/icon-names";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Popover, PopoverContent } from "vornix/ui/overlay/popover";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { ArrowIcon } from "vornix/widgets/small/arrow-icon";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { ReservationSelectedCTA } from "../../form/form-parts";
import { useReservation } from "../../use-reservation";
import { GuestsList, guestsTitle } from "./select-guests";
import { shortDay } from "./short-day";

const { AVAILBALE_SLOTS, DATE, GUESTS, MAX_GUESTS, PREFFERED_TIME } = ReservationSelectedCTA;

/** True on the site in a wide window. The party sizes then open as a list under the controls. */
export function useHasGuestsList() {
  const isNarrow = useIsNarrow();
  const isPhoneApp = useIsPhoneApp();
  return !isNarrow && !isPhoneApp;
}

/** The buttons for date, party size and preferred time. */
export const TableControls = observer(function TableControls() {
  const { reservationModel: model } = useReservation();
  const hasList = useHasGuestsList();
  const [width, setWidth] = useState(0);
  return (
    <Popover
      isOpen={hasList && model.currentSelectedCTA === GUESTS}
      offset={4}
      onClose={() => {
        model.currentSelectedCTA = model.isPartyTooLarge ? MAX_GUESTS : AVAILBALE_SLOTS;
      }}
      trigger={({ ref }) => (
        <Box mx={4} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} ref={ref}>
          <Controls />
        </Box>
      )}
    >
      <PopoverContent accessibilityLabel={guestsTitle()} maxH="234px" width={`${width}px`}>
        <GuestsList />
      </PopoverContent>
    </Popover>
  );
});

const Controls = observer(function Controls() {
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
    <HStack mx={-1.5}>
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
  iconName: IconName;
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
  const isWide = useHasGuestsList();
  // On the smallest phones, long words would touch the borders or be cut off.
  const isTight = useWindowDimensions().width < 375;
  const fill = isFilled ? "role.onAccent" : "role.body";
  const name = (
    <Text fontSize={isTight ? 10 : undefined} variant="reservationPickerTopLabelText" {...ink}>
      {label}
    </Text>
  );
  const icon = <BrandIcon alt="" fill={fill} height={20} iconName={iconName} width={20} />;
  const choice = (
    <Text
      adjustsFontSizeToFit
      fontSize={isTight ? 12 : undefined}
      variant="reservationPickerLabelText"
      {...ink}
    >
      {value}
    </Text>
  );
  return (
    <Pressable
      _disabled={{ opacity: 0.4 }}
      _pressed={{ opacity: 0.7 }}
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
      gap={isWide ? 3 : 1.5}
      isDisabled={isDisabled}
      onPress={onPress}
      role="button"
      variant="reservationPickerBtn"
      {...(isWide
        ? { alignItems: "center", direction: "row", flexBasis: 0, px: 4 }
        : { px: isTight ? 1 : 2 })}
    >
      {isWide ? (
        <>
          {icon}
          <VStack flex={1}>
            {name}
            {choice}
          </VStack>
          <ArrowIcon direction="down" height={12} stroke={fill} width={6} />
        </>
      ) : (
        <>
          {name}
          {icon}
          {choice}
        </>
      )}
    </Pressable>
  );
}
