/*
 * Renders three select fields for a catering order: day, time and number of guests. Choosing a day
 * asks the delivery store to look at that day, and the time field lists whatever slots the time
 * model then holds. The time and the guest count are written to their models directly. Select
 * values are strings, so days and counts are converted on the way in and out.
 */
import { observer } from "mobx-react-lite";
import moment from "moment";
import { InfoTip } from "vornix/features/cart/view/footer/info-tip";
import { DATE_CONSIDERATIONS } from "vornix/foundation/dates";
import { inBackground } from "vornix/foundation/guards/in-background";
import { HStack, Stack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { Delivery } from "../delivery";
import { useDelivery } from "../view/use-delivery";
import { ChoiceField } from "./choice-field";

/**
 * Options, the selected value and the parsing in `chooseDay` must all use this format, or a chosen
 * day would not match its option.
 */
const { DATE_FORMAT } = DATE_CONSIDERATIONS;

/** Returns the available days. The first possible day for catering is tomorrow. */
function daysOf({ timeModel }: Delivery) {
  // "Now" is the restaurant's, not the browser's. `moment()` makes a copy, so `add` leaves
  // `restaurantNow` unchanged. If it is March 10, 15:00, March 10 is dropped, but March 11, 00:00
  // stays, because the comparison below is by whole days. It is then labelled "Tomorrow, Mar 11";
  // the brackets in the format keep the word literal.
  const tomorrow = moment(timeModel.restaurantNow).add(1, "day");
  return timeModel.calendarDates
    .map((date) => moment(date))
    .filter((day) => !day.isBefore(tomorrow, "day"))
    .map((day) => ({
      value: day.format(DATE_FORMAT),
      label: day.format(day.isSame(tomorrow, "day") ? "[Tomorrow], MMM DD" : "ddd, MMM DD"),
    }));
}

const guestsCaption = "Enter Number of Guests*";

/**
 * Builds the guest options from "1" up to the maximum, after an entry "0" that stands for no
 * choice. A maximum of 3 gives "0", "1", "2" and "3", and 2.7 is cut to 2. A negative or `NaN`
 * maximum leaves just the "0" entry instead of making `Array.from` fail.
 */
const partySizes = (most: number) => [
  { label: guestsCaption, value: "0" },
  ...Array.from({ length: Math.max(0, Math.trunc(most) || 0) }, (_, index) => {
    const size = String(index + 1);
    return { label: size, value: size };
  }),
];

/** The fields for the day, the time and the number of guests of a catering order. */
export const CateringDateAndTime = observer(function CateringDateAndTime() {
  const delivery = useDelivery();
  const { deliveryModel, timeModel } = delivery;
  const chooseDay = (value: string) => {
    // The load runs in the background, so the handler returns before the slots of the new day are
    // there.
    inBackground(delivery.lookAt(moment(value, DATE_FORMAT).toDate()));
  };
  // Either may be unset; the fields then get an empty value and show their placeholder.
  const { selectedDay: day, selectedSlot: slot } = timeModel;
  return (
    <VStack space={2}>
      <Stack direction={{ base: "column", md: "row" }} space={3}>
        <ChoiceField
          iconName="calendar"
          label="Date"
          onChoose={chooseDay}
          options={daysOf(delivery)}
          value={day ? moment(day).format(DATE_FORMAT) : ""}
        />
        <ChoiceField
          iconName="clock-outline"
          label="Time"
          onChoose={(time) => timeModel.onTimeSlotSelection(time)}
          options={timeModel.availableSlots.map(({ startTime }) => ({
            label: startTime,
            value: startTime,
          }))}
          value={slot?.startTime ?? ""}
        />
        <HStack alignItems="center" flex={{ md: 1.5 }} space={2}>
          <ChoiceField
            caption={deliveryModel.noOfGuests ? guestsCaption : undefined}
            flex={1}
            iconName="users-more"
            label="Number of Guests"
            onChoose={(size) => {
              // Choosing the "0" entry stores 0. That also removes the small caption, since the
              // field then shows the same words as its selected option.
              deliveryModel.noOfGuests = Number(size);
            }}
            options={partySizes(deliveryModel.maximumNumberOfGuestsDelivery)}
            value={String(deliveryModel.noOfGuests ?? 0)}
          />
          <InfoTip label="The number of guests that you enter will be used to calculate the estimated total per guest in your shopping bag." />
        </HStack>
      </Stack>
      <Text color="secondary.300" fontSize={12}>
        * Required Field
      </Text>
    </VStack>
  );
});
