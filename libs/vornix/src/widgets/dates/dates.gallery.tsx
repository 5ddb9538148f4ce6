import { observable, runInAction } from "mobx";
import moment from "moment";
import { useRef, useState } from "react";
import type { Root } from "vornix/core/root";
import { Button } from "vornix/ui/elements/button";
import { Text } from "vornix/ui/elements/text";
import { Stage } from "../../../../../gallery/stage";
import { DatePickerComponent } from "./date-picker-component";
import { TimePicker } from "./time-picker";
import { TwoRadioButtons } from "./two-radio-buttons";
import type { ValuePickerHandle } from "./value-picker";

const inDays = (days: number) => moment().add(days, "days").toDate();

function prepare(store: Root) {
  const timeModel = observable({
    calendarConfig: { minDate: inDays(0), maxDate: inDays(30), excludeDates: [inDays(3)] },
    selectedDay: inDays(2),
    choice: {
      lookAt(day: Date) {
        timeModel.selectedDay = day;
      },
    },
  });
  runInAction(() => Object.assign(store, { menuList: { timeModel, fetchTimes: async () => {} } }));
}

export const OrderDate = () => (
  <Stage prepare={prepare}>
    <DatePickerComponent fixedWidth={320} />
  </Stage>
);

export function Birthday() {
  const [date, setDate] = useState<Date>();
  return (
    <Stage>
      <DatePickerComponent initialValue={date} isDob setValue={setDate} showYear />
      <Text>{date ? moment(date).format("LL") : "No date yet"}</Text>
    </Stage>
  );
}

export function InModal() {
  const [date, setDate] = useState(inDays(0));
  const [isShown, setIsShown] = useState(true);
  const label = moment(date).format("LL");
  return (
    <Stage isScreen prepare={prepare}>
      <Button onPress={() => setIsShown(true)}>{label}</Button>
      <DatePickerComponent
        initialValue={date}
        isDob
        isModal
        setShowDatePicker={setIsShown}
        setValue={setDate}
        showDatePicker={isShown}
        showYear
      />
    </Stage>
  );
}

const slots = Array.from({ length: 36 }, (_, index) => {
  const start = moment({ hour: 11 }).add(index * 15, "minutes");
  return { startTime: start.format("hh:mm A"), startTimeInMs: start.valueOf() };
});

export function Time() {
  const picker = useRef<ValuePickerHandle>(null);
  const [time, setTime] = useState(String(slots[3].startTimeInMs));
  const label = moment(Number(time)).format("LT");
  return (
    <Stage isScreen>
      <Button onPress={() => picker.current?.focus()}>{label}</Button>
      <TimePicker
        availableSlots={slots}
        initialValue={time}
        setValue={(_date, value) => setTime(value)}
        timePickerRef={picker}
      />
    </Stage>
  );
}

export function Choices() {
  const [isFirst, setIsFirst] = useState<boolean>();
  const choices = {
    firstOnPress: () => setIsFirst(true),
    firstValue: isFirst === true,
    secondOnPress: () => setIsFirst(false),
    secondValue: isFirst === false,
  };
  return (
    <Stage>
      <TwoRadioButtons {...choices} firstName="Yes" secondName="No" />
      <TwoRadioButtons {...choices} firstName="Hand it to me" isTogoBag secondName="In the bag" />
      <TwoRadioButtons
        {...choices}
        firstName="Leave it at the door, and ring the bell twice when it is there"
        isSecondOnNextLine
        secondName="Meet at the door"
      />
    </Stage>
  );
}
