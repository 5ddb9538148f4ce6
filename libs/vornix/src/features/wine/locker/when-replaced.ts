import { reaction } from "mobx";

/** Calls `react` when a value is replaced by another one. Undefined values don't count. */
export function whenReplaced<Value>(read: () => Value | undefined, react: () => void) {
  let last = read();
  return reaction(read, (value) => {
    if (value === undefined || value === last) return;
    const isFirst = last === undefined;
    last = value;
    if (!isFirst) react();
  });
}
