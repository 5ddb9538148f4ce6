import { type RefObject, useLayoutEffect, useRef } from "react";

/**
 * Refers to a value as it was last drawn, for what runs later: an event, a gesture, the end of a
 * movement. React's own effect events keep their first values inside an `observer`.
 */
export function useLatest<Value>(value: Value): RefObject<Value> {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
