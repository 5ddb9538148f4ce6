import { reaction } from "mobx";

/** Runs when a value gives way to another one. A time without any doesn't count. */
export function whenReplaced<Value>(read: () => Value | undefined, react: () => void) {
  let last = read();
  return reaction(read, (value) => {
    if (value === undefined || value === last) return;
    const isFirst = last === undefined;
    last = value;
    if (!isFirst) react();
  });
}
