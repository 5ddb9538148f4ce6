import { useCallback, useEffect, useLayoutEffect, useRef, useState } from "react";
import type { ScrollView } from "react-native";

export const rowHeight = 40;
/** In milliseconds. A wheel that hasn't moved for this time has stopped. */
const stopDelay = 80;

/**
 * Scrolls a wheel to the row `wanted`, and reports the row to which the guest scrolls the wheel.
 */
export function useWheel(wanted: number, count: number, onChange: (row: number) => void) {
  const scroller = useRef<ScrollView>(null);
  const [row, setRow] = useState(wanted);
  const latest = useRef({ row, chosen: wanted, count, onChange });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    Object.assign(latest.current, { count, onChange });
  });

  const turnTo = useCallback((next: number, animated = true) => {
    const last = latest.current.count - 1;
    const y = Math.max(Math.min(next, last), 0) * rowHeight;
    scroller.current?.scrollTo({ y, animated });
  }, []);

  const followScroll = useCallback((position: number) => {
    const state = latest.current;
    state.row = Math.max(Math.min(Math.round(position / rowHeight), state.count - 1), 0);
    setRow(state.row);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      // The rows may have changed since the wheel moved.
      if (state.row === state.chosen || state.row >= state.count) return;
      state.chosen = state.row;
      state.onChange(state.row);
    }, stopDelay);
  }, []);

  // Sets the first position, because browsers ignore the scroller's `contentOffset`.
  useLayoutEffect(() => {
    turnTo(latest.current.row, false);
    return () => clearTimeout(timer.current);
  }, [turnTo]);
  useEffect(() => {
    latest.current.chosen = wanted;
    if (latest.current.row !== wanted) turnTo(wanted);
  }, [wanted, turnTo]);

  return { scroller, row, turnTo, followScroll };
}
