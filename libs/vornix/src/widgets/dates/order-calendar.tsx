import { observer } from "mobx-react-lite";
import moment from "moment";
import type { DatePickerProps } from "./date-picker-props";
import { InlineCalendar } from "./inline-calendar";
import { useOrderTimes } from "./order-times";

/** The days for which the order can be placed. Choosing a day loads the day's times. */
export const OrderCalendar = observer(function OrderCalendar(props: DatePickerProps) {
  const { fromCheckout, setShowDatePicker, clearTempSelectedTime } = props;
  const times = useOrderTimes(fromCheckout);
  if (!times?.timeModel) return null;
  const { timeModel } = times;
  const { calendarConfig, selectedDay } = timeModel;

  const choose = (day: Date) => {
    clearTempSelectedTime?.();
    setShowDatePicker?.(false);
    timeModel.choice.lookAt(day);
    // With "user-action", the menu's store loads the times without changing the order's time.
    const midnight = moment(day).startOf("day").toDate();
    void (fromCheckout ? times.fetchTimes?.() : times.fetchTimes?.(midnight, "user-action"));
  };
  return (
    <InlineCalendar
      disabledDates={calendarConfig.excludeDates}
      fixedWidth={props.fixedWidth}
      initialDate={selectedDay}
      maxDate={calendarConfig.maxDate}
      minDate={calendarConfig.minDate}
      onDayPress={choose}
      selectedDate={selectedDay}
      showYear={props.showYear}
    />
  );
});
