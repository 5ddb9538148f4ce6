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
import { useReservation } from "../../use-reservation";
import { ConfirmButton } from "./confirm-button";
import { PreferredTimeNativePicker } from "./preferred-time-native-picker";
import { narrow } from "./select-date";

const { AVAILBALE_SLOTS, GUESTS } = ReservationSelectedCTA;

/** The time around which free tables are looked for. */
export const SelectPreferredTime = observer(function SelectPreferredTime() {
  const { isBusy } = useStore().network;
  const reservation = useReservation();
  const { reservationModel: model } = reservation;
  const [time, setTime] = usePendingTime(model.availableSlots);
  const [isWheelOpen, setIsWheelOpen] = useState(false);
  const scroller = useRef<NativeScrollView>(null);

  function close() {
    model.showTimePicker = false;
    setIsWheelOpen(false);
  }
  /** Back to the free times that stand below. */
  function leave() {
    close();
    model.currentSelectedCTA = AVAILBALE_SLOTS;
  }
  function confirm() {
    close();
    if (model.noOfGuests) {
      model.preferredTime = time;
      model.currentSelectedCTA = AVAILBALE_SLOTS;
      inBackground(reservation.getRestaurantAvailableSlots());
    } else {
      model.currentSelectedCTA = GUESTS;
      model.errObj = { errKey: GUESTS, errMsg: "Select number of guests" };
    }
  }
  return (
    <Actionsheet isOpen={model.showTimePicker} onClose={leave}>
      <ActionsheetContent _web={narrow} hasHandle={false} p={0}>
        <ActionSheetViewHeader
          onClose={leave}
          textVariant="sheetTitle"
          titleText={t("reservation_text_select.date.time", "Select date and time")}
        />
        <ScrollView
          contentContainerStyle={spaced}
          flexGrow={0}
          // The wheel must not push the button out of sight.
          onContentSizeChange={() => scroller.current?.scrollToEnd()}
          ref={scroller}
        >
          <TimeField
            isWheelOpen={isWheelOpen}
            openWheel={() => setIsWheelOpen(true)}
            setTime={setTime}
            time={time}
          />
          <ConfirmButton isDisabled={!time || isBusy} onPress={confirm} />
        </ScrollView>
      </ActionsheetContent>
    </Actionsheet>
  );
});

const spaced = { gap: 20, paddingBottom: 16, paddingTop: 20 } as const;

/** The sheet opens on the day's first time, or on the one that the guest turned to before. */
function usePendingTime(times: string[]) {
  const [pending, setPending] = useState({ day: "", time: "" });
  const day = times.join();
  if (pending.day !== day) setPending({ day, time: times[0] ?? "" });
  return [pending.time, (time: string) => setPending({ day, time })] as const;
}

interface TimeFieldProps {
  time: string;
  setTime: (time: string) => void;
  isWheelOpen: boolean;
  openWheel: () => void;
}

/** An iPhone shows its wheel in the field's place, Android a dialog over it. */
function TimeField({ time, setTime, isWheelOpen, openWheel }: TimeFieldProps) {
  const picker = useRef<ValuePickerHandle>(null);
  const hasDialog = use(KitContext).setting.platform === "android";
  const wheel = (
    <PreferredTimeNativePicker
      tempTimeValue={time}
      timePickerRef={picker}
      timePickerValueChange={setTime}
    />
  );
  if (isWheelOpen && !hasDialog) return wheel;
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
