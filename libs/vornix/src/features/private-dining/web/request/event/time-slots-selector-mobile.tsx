import { useRef, useState } from "react";
import type { ScrollView as NativeScrollView } from "react-native";
import { t } from "vornix/foundation/texts";
import { Button } from "vornix/ui/elements/button";
import { ScrollView } from "vornix/ui/elements/scroll-view";
import { Actionsheet, ActionsheetContent } from "vornix/ui/overlay/actionsheet";
import { useToken } from "vornix/ui/style/use-token";
import { Wheel } from "vornix/widgets/dates/wheel";
import { ActionSheetViewHeader } from "vornix/widgets/sheets/action-sheet-view-header";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { PressBox } from "../fields/press-box";

interface TimeChoice {
  availableSlots: readonly string[];
  selectedSlot: string;
  onTimeSlotSelect: (slot: string) => void;
}

interface TimeSlotsSelectorMobileProps extends TimeChoice {
  isOpen: boolean;
  onClose: () => void;
}

const title = () =>
  t("title.private_dining.request_flow.event_details_form.selectTime", "Select time");

/** The times of the chosen day, in a sheet. */
export function TimeSlotsSelectorMobile(props: TimeSlotsSelectorMobileProps) {
  const { isOpen, onClose, ...choice } = props;
  const radius = useToken<number>("components.Box.variants", "pd_actionSheetBorderRadius");
  return (
    <Actionsheet isOpen={isOpen} onClose={onClose}>
      <ActionsheetContent
        bg="pdActionSheetBody"
        hasHandle={false}
        p={0}
        roundedTop={`${radius ?? 0}px`}
      >
        <ActionSheetViewHeader
          iconName="overlay-header-close"
          onClose={onClose}
          textVariant="sheetTitle"
          titleText={title()}
        />
        <Times {...choice} />
      </ActionsheetContent>
    </Actionsheet>
  );
}

/** The time on the wheel is chosen only by a press on "CONFIRM". */
function Times({ availableSlots: slots, selectedSlot, onTimeSlotSelect }: TimeChoice) {
  const [turnedTo, turnTo] = useState(selectedSlot);
  // The day's hours may load while the sheet is open.
  const slot = slots.includes(turnedTo) ? turnedTo : (slots[0] ?? "");
  const [isWheelOpen, setIsWheelOpen] = useState(false);
  const scroller = useRef<NativeScrollView>(null);
  return (
    <ScrollView
      flexGrow={0}
      // Keeps the button in view when the wheel opens.
      onContentSizeChange={() => scroller.current?.scrollToEnd()}
      pt={5}
      ref={scroller}
    >
      {isWheelOpen ? (
        <Wheel
          accessibilityLabel={title()}
          items={slots.map((time) => ({ label: time, value: time }))}
          onChange={turnTo}
          value={slot}
        />
      ) : (
        <PressBox
          icon={<BrandIcon alt="" height={20} iconName="mobile-clock-green" width={20} />}
          isOpen={false}
          onPress={slots.length ? () => setIsWheelOpen(true) : undefined}
          placeholder="No Slots Available"
          title={title()}
          value={slot}
          variant="pd_request_eventDetails_selectTime_container"
        />
      )}
      <Button onPress={() => onTimeSlotSelect(slot)} variant="pd_request_eventDetails_confirmCTA">
        CONFIRM
      </Button>
    </ScrollView>
  );
}
