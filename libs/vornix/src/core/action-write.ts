import { runInAction } from "mobx";

/**
 * Makes a setter that writes several fields one action, so that nobody sees half of it:
 * `@actionWrite set title(text) {…}`.
 */
export function actionWrite<This, Value>(write: (this: This, value: Value) => void) {
  return function set(this: This, value: Value) {
    runInAction(() => write.call(this, value));
  };
}
