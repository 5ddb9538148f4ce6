import { observer } from "mobx-react-lite";
import { useState } from "react";
import { t } from "vornix/foundation/texts";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { usePrivateDining } from "../../use-private-dining";
import { Dropdown } from "../fields/dropdown";
import { Field } from "../fields/field";
import { PressBox } from "../fields/press-box";
import { TimeSlotsSelectorMobile } from "./time-slots-selector-mobile";

const noSlots = "No Slots Available";

interface DineinTimeSelectorProps {
  selectedTime: string;
  onTimeSlotSelect: (slot: string) => void;
  errorMessage: string;
  markDirty: () => void;
}

/** The field for the event's time: a list in wide windows, a sheet with a wheel in narrow ones. */
export const DineinTimeSelector = observer(function DineinTimeSelector(
  props: DineinTimeSelectorProps,
) {
  const { selectedTime, onTimeSlotSelect, errorMessage, markDirty } = props;
  const { privateDiningTimeSlots: slots } = usePrivateDining().privateDiningModel;
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const isNarrow = useIsNarrow();
  const title = t(
    "label.private_dining.request_flow.event_details_form.time",
    "Time you wish to dine",
  );
  function leave() {
    if (!selectedTime) markDirty();
    setIsSheetOpen(false);
  }
  const select = (slot: string) => {
    onTimeSlotSelect(slot);
    leave();
  };
  const box = {
    errorMessage,
    title,
    placeholder: "hh:mm",
    icon: <BrandIcon alt="" height={20} iconName="clock-outline" width={20} />,
  };
  return (
    <Field errorMessage={errorMessage} name="selectedDineInTime" title={title}>
      {isNarrow ? (
        <>
          <PressBox
            {...box}
            isOpen={isSheetOpen}
            onPress={() => setIsSheetOpen(true)}
            value={selectedTime}
          />
          <TimeSlotsSelectorMobile
            availableSlots={slots}
            isOpen={isSheetOpen}
            onClose={leave}
            onTimeSlotSelect={select}
            selectedSlot={selectedTime}
          />
        </>
      ) : (
        <Dropdown
          {...box}
          chosen={selectedTime}
          onLeave={leave}
          onSelect={(slot) => select(slot === noSlots ? "" : slot)}
          options={slots.length ? slots : [noSlots]}
          placement="bottom left"
          share={0.5}
          variant="pd_request_eventDetails_timeDropdown"
        />
      )}
    </Field>
  );
});
