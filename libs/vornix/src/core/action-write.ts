import { runInAction } from "mobx";

/**
 * Lets anyone assign a store's field, although state changes only in actions: the assignment
 * itself is one. It stands above an accessor (`@actionWrite @observable accessor orderId = ""`)
 * or a setter (`@actionWrite set title(text) {…}`).
 */
export function actionWrite<This, Value>(
  target: (this: This, value: Value) => void,
  context: ClassSetterDecoratorContext<This, Value>,
): (this: This, value: Value) => void;
export function actionWrite<This, Value>(
  target: ClassAccessorDecoratorTarget<This, Value>,
  context: ClassAccessorDecoratorContext<This, Value>,
): ClassAccessorDecoratorResult<This, Value>;
export function actionWrite<This, Value>(
  target: ((this: This, value: Value) => void) | ClassAccessorDecoratorTarget<This, Value>,
): unknown {
  const write = typeof target === "function" ? target : target.set;
  function set(this: This, value: Value) {
    runInAction(() => write.call(this, value));
  }
  return typeof target === "function" ? set : { get: target.get, set };
}
