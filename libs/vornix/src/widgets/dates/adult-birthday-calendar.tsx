/*
 * Wraps the modal date picker for birthdays, converting between the caller's text and the picker's
 * dates.
 */
import moment from "moment";
import { DatePickerComponent } from "./date-picker-component";

/**
 * Used for parsing and formatting alike, so a value from `onChange` can be passed back as
 * `birthday`.
 */
const pattern = "MM/DD/YYYY";

interface AdultBirthdayCalendarProps {
  /** In the format "MM/DD/YYYY". */
  birthday: string | null | undefined;
  /**
   * Receives the chosen day as text, such as "06/15/1990".
   */
  onChange: (birthday: string) => void;
  isOpen: boolean;
  setIsOpen: (isOpen: boolean) => void;
}

/** Offers only birthdays that are at least 21 years ago. */
export const AdultBirthdayCalendar = (props: AdultBirthdayCalendarProps) => (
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
