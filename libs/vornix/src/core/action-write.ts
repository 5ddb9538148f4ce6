import { runInAction } from "mobx";

/**
 * Runs a setter that writes several fields as one MobX action, so that observers never see a
 * partial change: `@actionWrite set title(text) {…}`.
 */
export function actionWrite<This, Value>(write: (this: This, value: Value) => void) {
  return function set(this: This, value: Value) {
    runInAction(() => write.call(this, value));
  };
}
