/*
 * Shows a calendar by itself and two birthday pickers that share one date. A choice in either
 * picker sets that date, which goes back to both as `initialValue` and appears on the button.
 */
import { useState } from "react";
import { Box } from "vornix/ui/elements/box";
import { WebStage } from "../../../../../gallery/web-stage";
import { DatePickerComponent } from "../dates/date-picker-component";
import { KVButton } from "./kv-button";
import { KVCalendar } from "./kv-calendar";

export function InPlace() {
  // Both the selected day and the last one allowed.
  const today = new Date();
  return (
    <WebStage>
      <Box width={335}>
        <KVCalendar maxDate={today} onChange={() => {}} selectedDate={today} />
      </Box>
    </WebStage>
  );
}

/** A birthday calendar, once above its button and once within the page. */
export function Birthday() {
  // Undefined until the first choice, so the button starts with "Date of birth".
  const [date, setDate] = useState<Date>();
  // Concerns only the modal picker, which the button toggles and which can close itself through
  // `setShowDatePicker`.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <WebStage>
      <Box mt="420px">
        <KVButton.Outline onPress={() => setIsOpen(!isOpen)}>
          {date?.toDateString() ?? "Date of birth"}
        </KVButton.Outline>
        <DatePickerComponent
          initialValue={date}
          isDob
          isModal
          setShowDatePicker={setIsOpen}
          setValue={setDate}
          showDatePicker={isOpen}
        />
      </Box>
      <DatePickerComponent initialValue={date} isDob isModal={false} setValue={setDate} />
    </WebStage>
  );
}
