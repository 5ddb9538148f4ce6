import { observer } from "mobx-react-lite";
import { Modal } from "vornix/ui/overlay/modal";
import { ModalBody, ModalContent } from "vornix/ui/overlay/modal-parts";
import { isOnOffer, isSame, nearestOnOffer, sameDayIn } from "./calendar-days";
import type { DatePickerProps } from "./date-picker-props";
import { latestBirthday } from "./latest-birthday";
import { MonthCalendar } from "./month-calendar";
import { useOrderTimes } from "./order-times";

/** A calendar over the screen. It only reports the chosen day to its caller. */
export const CalendarModal = observer(function CalendarModal(props: DatePickerProps) {
  const { isDob, showDatePicker = false, setShowDatePicker, setValue, initialValue } = props;
  const { isModal, fromCheckout, clearTempSelectedTime, fixedWidth, ...own } = props;
  const orderDate = useOrderTimes(fromCheckout)?.timeModel?.selectedCalendarDate;
  const lastBirthday = latestBirthday();
  const maxDate = props.maxDate ?? (isDob ? lastBirthday : new Date());
  const selectedDate = initialValue ?? (isDob ? undefined : orderDate);
  const isTooYoung = (date: Date) => !isOnOffer(date, { maxDate: lastBirthday }, "day");
  /** Nobody is born on the last day on offer for having turned the page. */
  const isNoBirthday = (date: Date) => isTooYoung(date) || !isOnOffer(date, { maxDate }, "day");
  const close = () => setShowDatePicker?.(false);

  /** The form follows the guest through the months, on the same day of each. */
  function follow(firstDay: Date) {
    const base = selectedDate ?? maxDate;
    const date = sameDayIn(firstDay, base);
    if (isSame(firstDay, base, "month") || (isDob && isNoBirthday(date))) return;
    setValue?.(nearestOnOffer(date, { minDate: props.minDate, maxDate }));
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
