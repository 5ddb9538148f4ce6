import moment from "moment";
import { DatePickerComponent } from "./date-picker-component";

const pattern = "MM/DD/YYYY";

interface GrownUpCalendarProps {
  /** "MM/DD/YYYY" */
  birthday: string | null | undefined;
  onChange: (birthday: string) => void;
  isOpen: boolean;
  setIsOpen: (isOpen: boolean) => void;
}

/** The calendar of a field for birthdays, which only guests from 21 on may fill in. */
export const GrownUpCalendar = (props: GrownUpCalendarProps) => (
  <DatePickerComponent
    initialValue={props.birthday ? moment(props.birthday, pattern).toDate() : undefined}
    isDob
    isModal
    maxDate={moment().subtract(21, "years").toDate()}
    setShowDatePicker={props.setIsOpen}
    setValue={(birthday) => props.onChange(moment(birthday).format(pattern))}
    showDatePicker={props.isOpen}
  />
);
