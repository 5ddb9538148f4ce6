import { type RefObject, useLayoutEffect, useRef } from "react";

/**
 * Returns a ref to the value of the last render, for events, gestures and animation callbacks.
 * React's effect events keep their first values inside an `observer`.
 */
export function useLatest<Value>(value: Value): RefObject<Value> {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
