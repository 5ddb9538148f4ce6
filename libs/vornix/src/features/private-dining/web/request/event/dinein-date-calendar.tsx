import { observer } from "mobx-react-lite";
import moment from "moment";
import { useState } from "react";
import { SelectDate } from "vornix/features/reservations/view/table/select-date";
import { t } from "vornix/foundation/texts";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { usePrivateDining } from "../../use-private-dining";
import { Explanation } from "../fields/explanation";
import { Field } from "../fields/field";
import { PressBox } from "../fields/press-box";

interface DineinDateCalendarProps {
  errorMessage: string;
  markDirty: () => void;
  onChange: (day: Date) => void;
}

/** The field for the event's day. */
export const DineinDateCalendar = observer(function DineinDateCalendar(
  props: DineinDateCalendarProps,
) {
  const { errorMessage, markDirty, onChange } = props;
  const { privateDiningModel: model } = usePrivateDining();
  const [isOpen, setIsOpen] = useState(false);
  const day = model.selectedDineInDate || undefined;
  const title = t(
    "label.private_dining.request_flow.event_details_form.date",
    "Date you wish to dine",
  );
  function close() {
    if (!day) markDirty();
    setIsOpen(false);
  }
  return (
    <Field
      errorMessage={errorMessage}
      hint={<ShortNotice days={model.privateDineDateInterval} />}
      name="selectedDineInDate"
      title={title}
    >
      <PressBox
        errorMessage={errorMessage}
        icon={<BrandIcon alt="" height={20} iconName="calendar" width={20} />}
        isOpen={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        placeholder="mm/dd/yyyy"
        title={title}
        value={day && moment(day).format("MM/DD/YYYY")}
      />
      <SelectDate
        closeDatePicker={close}
        closedDays={model.restClosedDays}
        maxDate={365}
        minDate={model.minPrivateDiningDate}
        onChange={onChange}
        onClose={close}
        selectedDate={day}
        showDatePicker={isOpen}
      />
    </Field>
  );
});

/** Explains what to do for an event that is sooner than the calendar allows. */
function ShortNotice({ days }: { days?: number }) {
  if (!days) return null;
  const hint = t(
    "text.private_dining.request.event_form.wishToDineinDay_message",
    `Wish to dine in next ${days} days?`,
    [days],
  );
  const explanation = t(
    "text.private_dining.request.event_form.wishToDineinDay_tooltip_text",
    `If you would like to schedule an event in the next ${days} days, please call the restaurant directly for availability.`,
    [days],
  );
  return (
    <HStack alignItems="center" mt={2} space={2}>
      <Text variant="pd_request_eventDetails_dineInDate_subMessage">{hint}</Text>
      <Explanation iconName="pd-date-info" variant="pd_request_eventDetails_dineInDate_tooltip">
        {explanation}
      </Explanation>
    </HStack>
  );
}
