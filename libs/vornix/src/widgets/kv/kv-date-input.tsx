/*
 * Binds a calendar in a popover to one date field of a form model. The model holds the only copy
 * of the chosen date: a chosen day is written there, and the observer then renders the new text.
 */
import { observer } from "mobx-react-lite";
import moment from "moment";
import { BrandIcon } from "../small/brand-icon";
import { type BoundToField, readField, writeField } from "./form-model";
import { KVCalendar, type KVCalendarProps } from "./kv-calendar";
import { PopoverField } from "./popover-field";

export interface KVDateInputProps
  extends Pick<KVCalendarProps, "minDate" | "maxDate" | "selectedDate"> {
  model: BoundToField["model"];
  /** The name of the model's field. */
  name: string;
  label: string;
}

/** A field that opens a calendar. By default, today is the last day that can be chosen. */
export const KVDateInput = observer(function KVDateInput(props: KVDateInputProps) {
  const { model, name, label, minDate, maxDate = new Date(), selectedDate = new Date() } = props;
  const field = { model, keyName: name };
  // An empty string or null also means that no date is chosen. `||` turns both into undefined,
  // because the `??` fallbacks below would let an empty string through to the calendar.
  const date = readField<Date | "" | null | undefined>(field) || undefined;
  return (
    <PopoverField
      icon={<BrandIcon alt="" height={24} iconName="calendar-icon" width={24} />}
      label={label}
      value={date && moment(date).format("MM/DD/YYYY")}
    >
      {(close) => (
        <KVCalendar
          maxDate={maxDate}
          minDate={minDate}
          onChange={(day) => {
            // The popover does not close by itself when a day is chosen, so each choice ends with
            // `close()`.
            writeField(field, day);
            close();
          }}
          openToDate={date ?? new Date()}
          selectedDate={date ?? selectedDate}
          takesFocus
        />
      )}
    </PopoverField>
  );
});
