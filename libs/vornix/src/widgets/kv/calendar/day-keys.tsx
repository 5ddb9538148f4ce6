import moment from "moment";
import { type ReactNode, useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { keyPresses } from "vornix/ui/overlay/key-presses";
import { type DayRange, dayAt, isInRange, isSame } from "../../dates/calendar-days";

const moves: Readonly<Record<string, [amount: number, unit: "day" | "week" | "month"]>> = {
  ArrowLeft: [-1, "day"],
  ArrowRight: [1, "day"],
  ArrowUp: [-1, "week"],
  ArrowDown: [1, "week"],
  PageUp: [-1, "month"],
  PageDown: [1, "month"],
};

/** Returns the buttons of a month's days, in order. */
const daysOf = (grid: View | null) =>
  Array.from(
    (grid as unknown as HTMLElement | null)?.querySelectorAll<HTMLElement>('[role="button"]') ?? [],
  );

interface DayKeysProps {
  month: Date;
  range: DayRange;
  onTurn: (to: Date) => void;
  /** The day that is focused at first. */
  focusedDay?: Date;
  children: ReactNode;
}

/** Lets the arrow and page keys move the focus between days, also into other months. */
export function DayKeys({ month, range, onTurn, focusedDay, children }: DayKeysProps) {
  const grid = useRef<View>(null);
  const [target, setTarget] = useState(focusedDay);
  useEffect(() => {
    if (target && isSame(target, month, "month"))
      daysOf(grid.current)[target.getDate() - 1]?.focus();
  }, [month, target]);

  const keys = keyPresses((key) => {
    const day = daysOf(grid.current).indexOf(document.activeElement as HTMLElement) + 1;
    if (!moves[key] || !day) return false;
    const next = moment(dayAt(month.getFullYear(), month.getMonth(), day)).add(...moves[key]);
    if (!isInRange(next.toDate(), range, "day")) return true;
    setTarget(next.toDate());
    if (!isSame(month, next.toDate(), "month")) onTurn(next.toDate());
    return true;
  });
  return (
    <View ref={grid} {...keys}>
      {children}
    </View>
  );
}
