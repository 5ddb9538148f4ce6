import moment from "moment";
import { useState } from "react";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { VStack } from "vornix/ui/elements/stack";
import { Actionsheet, ActionsheetContent } from "vornix/ui/overlay/actionsheet";
import { MonthCalendar } from "vornix/widgets/dates/month-calendar";
import { useRadius } from "vornix/widgets/dialogs/use-radius";
import { ActionSheetViewHeader } from "vornix/widgets/sheets/action-sheet-view-header";
import { ConfirmButton } from "./confirm-button";

interface DayChoice {
  /** The first day that can be selected. Defaults to today. */
  minDate?: Date;
  /** The last day that can be selected, in days from today. */
  maxDate: number;
  /** Without a date, no day is selected. */
  selectedDate?: Date;
  /** In the format "MM/DD/YYYY". */
  closedDays?: readonly string[];
  onChange: (day: Date) => void;
  /** Called by the close button and by the confirm button. */
  closeDatePicker: () => void;
}

interface SelectDateProps extends DayChoice {
  showDatePicker: boolean;
  /** Called when the guest closes the sheet in another way, such as a tap outside. */
  onClose: () => void;
}

/** Limits the sheet's width in wide windows. */
export const narrow = { alignSelf: "center", maxWidth: "480px" } as const;

/** The sheet with the calendar. Days on which the restaurant is closed can't be selected. */
export const SelectDate = ({ showDatePicker, onClose, ...choice }: SelectDateProps) => (
  <Actionsheet isOpen={showDatePicker} onClose={onClose}>
    <ActionsheetContent _web={narrow} hasHandle={false} p={0}>
      <ActionSheetViewHeader
        onClose={choice.closeDatePicker}
        textVariant="sheetTitle"
        titleText={t("reservation_text_select.date", "Select a Date")}
      />
      <Days {...choice} />
    </ActionsheetContent>
  </Actionsheet>
);

/** The sheet's content. The selected day is applied only by the confirm button. */
function Days({ selectedDate, closedDays = [], minDate, ...choice }: DayChoice) {
  const [day, setDay] = useState(selectedDate);
  const radiusValue = useRadius("reservationCalendarCtaBorderRadius");
  const confirm = () => {
    choice.closeDatePicker();
    if (day) choice.onChange(day);
  };
  return (
    <VStack pb={4} pt={2} space={4}>
      <Box px={4}>
        <MonthCalendar
          disabledDates={closedDays.map((closed) => moment(closed, "MM/DD/YYYY").toDate())}
          initialDate={day}
          maxDate={moment().add(choice.maxDate, "days").toDate()}
          minDate={minDate ?? new Date()}
          onDayPress={setDay}
          selectedDate={day}
          showYear
          titleStyle={{ borderColor: "primary.100", radiusValue }}
        />
      </Box>
      <ConfirmButton onPress={confirm} />
    </VStack>
  );
}
