import { useCallback, useEffect, useLayoutEffect, useRef, useState } from "react";
import type { ScrollView } from "react-native";

export const rowHeight = 40;
/** In milliseconds. A wheel that hasn't moved for this time has stopped. */
const stopDelay = 80;

/**
 * Scrolls a wheel to the row `wanted`, and reports the row on which the guest stops the wheel.
 * Returns that row as `chosen`, so that the wheel highlights only what has been reported.
 */
export function useWheel(wanted: number, count: number, onChange: (row: number) => void) {
  const scroller = useRef<ScrollView>(null);
  const [chosen, setChosen] = useState(wanted);
  const latest = useRef({ row: wanted, chosen: wanted, count, onChange, isTurningItself: false });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    Object.assign(latest.current, { count, onChange });
  });

  const turnTo = useCallback((next: number, animated = true) => {
    const last = latest.current.count - 1;
    const y = Math.max(Math.min(next, last), 0) * rowHeight;
    scroller.current?.scrollTo({ y, animated });
  }, []);
  const turnBy = useCallback((rows: number) => turnTo(latest.current.row + rows), [turnTo]);

  const stop = useCallback(() => {
    const state = latest.current;
    state.isTurningItself = false;
    // The rows may have changed since the wheel moved.
    if (state.row === state.chosen || state.row >= state.count) return;
    state.chosen = state.row;
    setChosen(state.row);
    state.onChange(state.row);
  }, []);

  const followScroll = useCallback(
    (position: number) => {
      const state = latest.current;
      state.row = Math.max(Math.min(Math.round(position / rowHeight), state.count - 1), 0);
      clearTimeout(timer.current);
      // On a slow phone, the next press may come before any timer.
      const isOnRow = Math.abs(position - state.row * rowHeight) < 1;
      if (isOnRow && !state.isTurningItself) stop();
      else timer.current = setTimeout(stop, stopDelay);
    },
    [stop],
  );

  // Sets the first position, because browsers ignore the scroller's `contentOffset`.
  useLayoutEffect(() => {
    turnTo(latest.current.row, false);
    return () => clearTimeout(timer.current);
  }, [turnTo]);
  useEffect(() => {
    const state = latest.current;
    // The wheel itself has reported this row, and may have turned on since.
    if (state.chosen === wanted) return;
    state.chosen = wanted;
    setChosen(wanted);
    if (state.row === wanted) return;
    state.isTurningItself = true;
    turnTo(wanted);
  }, [wanted, turnTo]);

  return { scroller, chosen, turnTo, turnBy, followScroll };
}
