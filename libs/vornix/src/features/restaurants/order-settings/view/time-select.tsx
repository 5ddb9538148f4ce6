import { observer } from "mobx-react-lite";
import type { TimeModel } from "vornix/features/cart/times/time-model";
import { Select } from "vornix/ui/form/select";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { TimeField } from "./time-field";

const noSlots = [{ label: "No Slots Available", value: "", isDisabled: true }];

export interface TimeSelectProps {
  timeModel: TimeModel;
  /** The selected time, such as "5:15 PM". */
  time: string | undefined;
  onTime: (time: string) => void;
}

/** A select field with the free times of the chosen day. */
export const TimeSelect = observer(function TimeSelect({
  timeModel,
  time,
  onTime,
}: TimeSelectProps) {
  const times = timeModel.availableSlots.map(({ startTime }) => ({
    label: startTime,
    value: startTime,
  }));
  return (
    <TimeField for="time">
      <Select
        _text={{ color: "timeDropdownColor", fontSize: "sm" }}
        accessibilityLabel="Time"
        flex={1}
        icon={<BrandIcon height={12} iconName="down-arrow" width={12} />}
        minH="44px"
        onChange={onTime}
        options={times.length ? times : noSlots}
        placeholder={times.length ? "Select Time" : "No Slots Available"}
        value={times.length ? time : null}
        variant="unstyled"
      />
    </TimeField>
  );
});
