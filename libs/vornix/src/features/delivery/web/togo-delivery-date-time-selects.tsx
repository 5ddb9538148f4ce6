import { observer } from "mobx-react-lite";
import moment from "moment";
import { useEffect } from "react";
import { DATE_CONSIDERATIONS } from "vornix/foundation/dates";
import { inBackground } from "vornix/foundation/guards/in-background";
import { HStack, Stack } from "vornix/ui/elements/stack";
import { Select } from "vornix/ui/form/select";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useDelivery } from "../view/use-delivery";

const { DATE_FORMAT } = DATE_CONSIDERATIONS;
const formType = "VoZe Delivery Date Time";

/** The day and the time of a delivery that isn't made at once. */
export const TogoDeliveryDateTimeSelects = observer(function TogoDeliveryDateTimeSelects() {
  const delivery = useDelivery();
  const { deliveryModel, timeModel } = delivery;
  useEffect(() => {
    inBackground(delivery.fetchTimes(false, null, delivery.timeModel.selectedCalendarDate));
  }, [delivery]);

  const chooseDay = (value: string) => {
    const day = moment(value, DATE_FORMAT).toDate();
    timeModel.selectedCalendarDate = day;
    timeModel.selectedTimeSlotFromDD = null;
    inBackground(delivery.fetchTimes(false, null, day));
    delivery.dispatchDeliveryFormStartEvent(formType);
  };
  const chooseTime = (value: string) => {
    timeModel.onTimeSlotSelection(value);
    delivery.dispatchDeliveryFormStartEvent(formType);
  };
  const { selectedCalendarDate: day, selectedTimeSlot: slot } = timeModel;
  return (
    <Stack direction={{ base: "column", md: "row" }} space={3}>
      <Field
        iconName="calendar"
        label="Date"
        onChoose={chooseDay}
        options={deliveryModel.availableDates}
        value={day ? moment(day).format(DATE_FORMAT) : ""}
      />
      <Field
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

interface FieldProps {
  label: string;
  iconName: string;
  options: readonly { label: string; value: string }[];
  value: string;
  onChoose: (value: string) => void;
}

const none = "No Slots Available";
const noOptions = [{ label: none, value: none }];

function Field({ label, iconName, options, value, onChoose }: FieldProps) {
  const hasOptions = options.length > 0;
  return (
    <HStack
      alignItems="center"
      bg="white"
      borderColor="themeTextFieldBoundary"
      borderWidth={1}
      flex={{ md: 1 }}
      px={3}
      space={2}
    >
      <BrandIcon alt="" height={20} iconName={iconName} width={20} />
      <Select
        accessibilityLabel={label}
        flex={1}
        icon={<BrandIcon alt="" height={12} iconName="down-arrow" width={12} />}
        minH="48px"
        onChange={(chosen: string) => {
          if (hasOptions) onChoose(chosen);
        }}
        options={hasOptions ? [...options] : noOptions}
        placeholder={hasOptions ? `Select ${label}` : none}
        value={hasOptions ? value : none}
        variant="unstyled"
      />
    </HStack>
  );
}
