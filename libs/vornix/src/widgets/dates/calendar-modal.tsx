import { observer } from "mobx-react-lite";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalBody, ModalContent } from "vornix/ui/overlay/modal-parts";
import { clampToRange, isInRange, isSame, sameDayIn } from "./calendar-days";
import type { DatePickerProps } from "./date-picker-props";
import { latestBirthday } from "./latest-birthday";
import { MonthCalendar } from "./month-calendar";
import { useOrderTimes } from "./order-times";

/** A calendar in a dialog. Reports the chosen day with `setValue`. */
export const CalendarModal = observer(function CalendarModal(props: DatePickerProps) {
  const { isDob, showDatePicker = false, setShowDatePicker, setValue, initialValue } = props;
  const { isModal, fromCheckout, clearTempSelectedTime, fixedWidth, ...own } = props;
  const orderDate = useOrderTimes(fromCheckout)?.timeModel?.selectedDay;
  const lastBirthday = latestBirthday();
  const maxDate = props.maxDate ?? (isDob ? lastBirthday : new Date());
  const selectedDate = initialValue ?? (isDob ? undefined : orderDate);
  const isTooYoung = (date: Date) => !isInRange(date, { maxDate: lastBirthday }, "day");
  const isNoBirthday = (date: Date) => isTooYoung(date) || !isInRange(date, { maxDate }, "day");
  const close = () => setShowDatePicker?.(false);

  /** Turning to another month can also change the date in the form. */
  function follow(firstDay: Date) {
    const base = selectedDate ?? maxDate;
    const date = sameDayIn(firstDay, base);
    if (isSame(firstDay, base, "month") || (isDob && isNoBirthday(date))) return;
    setValue?.(clampToRange(date, { minDate: props.minDate, maxDate }));
  }
  return (
    <Modal isOpen={showDatePicker} onClose={close} size="full">
      <ModalContent accessibilityLabel="Calendar" radiusValue={12} variant="borderRadiusValue">
        <ModalBody>
          <MonthCalendar
            initialDate={
              isDob && initialValue && isTooYoung(initialValue) ? lastBirthday : initialValue
            }
            selectedDate={selectedDate}
            {...own}
            maxDate={maxDate}
            onDayPress={(day) => {
              close();
              setValue?.(day);
            }}
            onMonthChange={follow}
          />
        </ModalBody>
      </ModalContent>
    </Modal>
  );
});
