import { type RefObject, useLayoutEffect, useRef } from "react";

/**
 * Returns a ref to the value of the last render, for events, gestures and animation callbacks.
 * React's `useEffectEvent` can't replace it, because its function keeps the first render's values
 * inside an `observer`.
 */
export function useLatest<Value>(value: Value): RefObject<Value> {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
