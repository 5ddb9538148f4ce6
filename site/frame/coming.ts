import { use } from "react";

const values = new WeakMap<Promise<unknown>, unknown>();

/** Notes what a promise brings, for `useComing`. */
export function coming<Value>(promise: Promise<Value>): Promise<Value> {
  promise.then(
    (value) => values.set(promise, value),
    () => {},
  );
  return promise;
}

/**
 * React's `use` for what may have come before the page was drawn. React alone would draw a fallback
 * all the same, and leave it there for a third of a second.
 */
export const useComing = <Value>(promise: Promise<Value>): Value =>
  values.has(promise) ? (values.get(promise) as Value) : use(promise);
