import moment from "moment";
import { t } from "vornix/foundation/texts";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { clampToRange, type DayRange, isInRange } from "../../dates/calendar-days";
import { CalendarTitle } from "../../dates/calendar-header";
import { KVText } from "../kv-text";

export type CalendarView = "days" | "months" | "years";

const yearsPerPage = 12;

/** Returns the twelve years that are shown together with a year. */
export const yearsFrom = (year: number): number[] =>
  Array.from({ length: yearsPerPage }, (_, index) => year - (year % yearsPerPage) + index);

interface HeaderProps {
  /** The month that the calendar shows. */
  shown: Date;
  view: CalendarView;
  range: DayRange;
  onTurn: (to: Date) => void;
  onShow: (view: CalendarView) => void;
  textKeys?: string;
}

export function Header(props: HeaderProps) {
  const { shown, view, range, onTurn, onShow, textKeys = "reservation_cta_calendar" } = props;
  /** Returns the press handler for one direction, or undefined at the end of the range. */
  function turnHandler(direction: 1 | -1) {
    if (view !== "years") {
      const month = moment(shown).date(1).add(direction, "month").toDate();
      return isInRange(month, range, "month") ? () => onTurn(month) : undefined;
    }
    const years = yearsFrom(shown.getFullYear());
    const next = moment(shown).year(direction > 0 ? years[yearsPerPage - 1] + 1 : years[0] - 1);
    const isThere = isInRange(next.toDate(), range, "year");
    const far = moment(shown).add(direction * yearsPerPage, "years");
    return isThere ? () => onTurn(clampToRange(far.toDate(), range)) : undefined;
  }
  const title = (name: CalendarView, pattern: string) => (
    <CalendarTitle
      onPress={() => onShow(view === name ? "days" : name)}
      text={moment(shown).format(pattern)}
      titleStyle={{
        _text: { color: "primary.100", fontSize: 14 },
        bg: "light.200",
        borderColor: "primary.100",
        px: 3,
        py: 2,
      }}
    />
  );
  return (
    <HStack alignItems="center" justifyContent="space-between" minH="44px">
      <Turn
        alignItems="flex-start"
        name={t(`${textKeys}.previous`, "Previous")}
        onPress={turnHandler(-1)}
      />
      <HStack space={2}>
        {title("months", "MMM")}
        {title("years", "YYYY")}
      </HStack>
      <Turn alignItems="flex-end" name={t(`${textKeys}.next`, "Next")} onPress={turnHandler(1)} />
    </HStack>
  );
}

interface TurnProps {
  name: string;
  alignItems: "flex-start" | "flex-end";
  onPress?: () => void;
}

const Turn = ({ name, alignItems, onPress }: TurnProps) => (
  <Pressable
    alignItems={alignItems}
    flex={1}
    isDisabled={!onPress}
    justifyContent="center"
    minH="44px"
    onPress={onPress}
    px={2}
    role="button"
  >
    <KVText.Caption
      color={onPress ? "light.75" : "transparent"}
      fontWeight={500}
      textTransform="capitalize"
    >
      {name}
    </KVText.Caption>
  </Pressable>
);
