import { observer } from "mobx-react-lite";
import moment from "moment";
import { useEffect } from "react";
import { DATE_CONSIDERATIONS } from "vornix/foundation/dates";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Stack } from "vornix/ui/elements/stack";
import { useDelivery } from "../view/use-delivery";
import { ChoiceField } from "./choice-field";

const { DATE_FORMAT } = DATE_CONSIDERATIONS;
const formType = "VoZe Delivery Date Time";

/** The fields for the day and the time of a scheduled delivery. */
export const TogoDeliveryDateTimeSelects = observer(function TogoDeliveryDateTimeSelects() {
  const delivery = useDelivery();
  const { deliveryModel, timeModel } = delivery;
  useEffect(() => {
    inBackground(delivery.fetchTimes());
  }, [delivery]);

  const chooseDay = (value: string) => {
    inBackground(delivery.lookAt(moment(value, DATE_FORMAT).toDate()));
    delivery.dispatchDeliveryFormStartEvent(formType);
  };
  const chooseTime = (value: string) => {
    timeModel.onTimeSlotSelection(value);
    delivery.dispatchDeliveryFormStartEvent(formType);
  };
  const { selectedDay: day, selectedSlot: slot } = timeModel;
  return (
    <Stack direction={{ base: "column", md: "row" }} space={3}>
      <ChoiceField
        iconName="calendar"
        label="Date"
        onChoose={chooseDay}
        options={deliveryModel.availableDates}
        value={day ? moment(day).format(DATE_FORMAT) : ""}
      />
      <ChoiceField
        iconName="clock-outline"
        label="Time"
        onChoose={chooseTime}
        options={timeModel.availableSlots.map(({ startTime }) => ({
          label: startTime,
          value: startTime,
        }))}
        value={slot?.startTime ?? ""}
      />
    </Stack>
  );
});
