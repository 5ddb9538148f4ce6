/*
 * Runs the sheet in which the guest picks a preferred time. The model's showTimePicker opens it,
 * TimeForm holds the pick until it is confirmed, and TimeField shows it with the picker that suits
 * the platform. Confirming stores the time and searches for free tables, but only if the party
 * size is known; otherwise the form moves to the party sizes. Closing the sheet in another way
 * leaves the preferred time as it was.
 */
import { observer } from "mobx-react-lite";
import { use, useRef, useState } from "react";
import type { ScrollView as NativeScrollView } from "react-native";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Text } from "vornix/ui/elements/text";
import { Actionsheet, ActionsheetContent } from "vornix/ui/overlay/actionsheet";
import { KitContext } from "vornix/ui/style/kit-context";
import type { ValuePickerHandle } from "vornix/widgets/dates/value-picker";
import { ActionSheetViewHeader } from "vornix/widgets/sheets/action-sheet-view-header";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { ReservationSelectedCTA } from "../../form/form-parts";
import { timeNear } from "../../form/preferred-times";
import { useReservation } from "../../use-reservation";
import { ConfirmButton } from "./confirm-button";
import { PreferredTimeNativePicker } from "./preferred-time-native-picker";
import { narrow } from "./select-date";

const { AVAILBALE_SLOTS, GUESTS } = ReservationSelectedCTA;

/** The sheet for the preferred time. */
export const SelectPreferredTime = observer(function SelectPreferredTime() {
  const { reservationModel: model } = useReservation();
  /** Closes the sheet and shows the free times below it. */
  function leave() {
    // Both fields are needed: the flag closes the sheet, and the part decides what the form shows
    // under it.
    model.showTimePicker = false;
    model.currentSelectedCTA = AVAILBALE_SLOTS;
  }
  return (
    <Actionsheet isOpen={model.showTimePicker} onClose={leave}>
      <ActionsheetContent _web={narrow} hasHandle={false} p={0}>
        <ActionSheetViewHeader
          onClose={leave}
          textVariant="sheetTitle"
          titleText={t("reservation_text_select.date.time", "Select date and time")}
        />
        <TimeForm />
      </ActionsheetContent>
    </Actionsheet>
  );
});

/**
 * The sheet's content. It remounts each time the sheet opens, and starts near the preferred time.
 */
const TimeForm = observer(function TimeForm() {
  // Confirming starts a request, so the button is disabled while the network is busy.
  const { isBusy } = useStore().network;
  const reservation = useReservation();
  const { reservationModel: model } = reservation;
  // Undefined until the guest picks a time. An unconfirmed pick lives only here and is lost when
  // the sheet closes.
  const [chosenTime, setChosenTime] = useState<string>();
  const [isWheelOpen, setIsWheelOpen] = useState(false);
  const scroller = useRef<NativeScrollView>(null);
  // Until there is a pick, the time is derived on each render, so it follows the model if the
  // available times change while the sheet is open.
  const time = chosenTime ?? timeNear(model.availableSlots, model.preferredTime);

  function confirm() {
    model.showTimePicker = false;
    if (model.noOfGuests) {
      // The time must be in the model before the search below starts, as the search gets no
      // arguments.
      model.preferredTime = time;
      model.currentSelectedCTA = AVAILBALE_SLOTS;
      inBackground(reservation.getRestaurantAvailableSlots());
    } else {
      model.currentSelectedCTA = GUESTS;
      // SelectGuests shows its title in the error color for this key, which tells the guest what
      // is missing.
      model.errObj = { errKey: GUESTS, errMsg: "Select number of guests" };
    }
  }
  return (
    <ScrollView
      contentContainerStyle={spaced}
      flexGrow={0}
      // Keeps the button visible when the wheel opens.
      onContentSizeChange={() => scroller.current?.scrollToEnd()}
      ref={scroller}
    >
      <TimeField
        isWheelOpen={isWheelOpen}
        openWheel={() => setIsWheelOpen(true)}
        setTime={setChosenTime}
        time={time}
      />
      <ConfirmButton isDisabled={!time || isBusy} onPress={confirm} />
    </ScrollView>
  );
});

const spaced = { gap: 20, paddingBottom: 16, paddingTop: 20 } as const;

interface TimeFieldProps {
  time: string;
  setTime: (time: string) => void;
  isWheelOpen: boolean;
  openWheel: () => void;
}

/** The field with the time. On Android it opens a dialog, elsewhere a wheel replaces it. */
function TimeField({ time, setTime, isWheelOpen, openWheel }: TimeFieldProps) {
  // Filled by the picker when it mounts; used to open the dialog on Android.
  const picker = useRef<ValuePickerHandle>(null);
  const hasDialog = use(KitContext).setting.platform === "android";
  // One element with two uses: elsewhere it takes the field's place, and on Android it stands next
  // to the field.
  const wheel = (
    <PreferredTimeNativePicker
      tempTimeValue={time}
      timePickerRef={picker}
      timePickerValueChange={setTime}
    />
  );
  // Nothing sets isWheelOpen back to false, so the wheel stays until the sheet closes.
  if (isWheelOpen && !hasDialog) return wheel;
  // On Android the picker is rendered along with the field, since focus() on its ref can open the
  // dialog only while it is mounted. Without a time the field is disabled and says that there are
  // no slots.
  return (
    <>
      <Pressable
        _pressed={{ opacity: 0.6 }}
        accessibilityLabel={`Preferred Time, ${time}`}
        alignItems="center"
        borderColor="reservationBorderColor"
        borderWidth={1}
        direction="row"
        gap={3}
        isDisabled={!time}
        minH="48px"
        mx={4}
        onPress={() => (hasDialog ? picker.current?.focus() : openWheel())}
        px={4}
        radiusValue={8}
        role="button"
        variant="borderRadiusValue"
      >
        <BrandIcon alt="" height={20} iconName="mobile-clock-green" width={20} />
        <Text color="role.text" flex={1} fontSize={16}>
          {time || t("reservation_text_noslotsavailable", "No Slots Available")}
        </Text>
        <BrandIcon alt="" height={16} iconName="down-arrow" width={16} />
      </Pressable>
      {hasDialog ? wheel : null}
    </>
  );
}
