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
  /** The first day on offer; today without it. */
  minDate?: Date;
  /** How many days after today are on offer. */
  maxDate: number;
  /** Without it, no day is marked. */
  selectedDate?: Date;
  /** "MM/DD/YYYY" */
  closedDays?: readonly string[];
  onChange: (day: Date) => void;
  /** By the cross, and before a confirmed day is handed over. */
  closeDatePicker: () => void;
}

interface SelectDateProps extends DayChoice {
  showDatePicker: boolean;
  /** The guest left the sheet in another way. */
  onClose: () => void;
}

/** In a wide window, what belongs together would stand far apart. */
export const narrow = { alignSelf: "center", maxWidth: "480px" } as const;

/** The calendar of the days on which a restaurant seats guests. */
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

/** A tapped day waits for the button. The sheet opens on the day that the form has. */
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
