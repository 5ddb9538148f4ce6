import { runInAction } from "mobx";

interface KnowsTouchedFields {
  markFieldAsDirty(field: string): void;
}

/** Decorates a form's field. Any assignment marks the field as touched. */
export function touched<This extends KnowsTouchedFields, Value>(
  target: (this: This, value: Value) => void,
  context: ClassSetterDecoratorContext<This, Value>,
): (this: This, value: Value) => void;
export function touched<This extends KnowsTouchedFields, Value>(
  target: ClassAccessorDecoratorTarget<This, Value>,
  context: ClassAccessorDecoratorContext<This, Value>,
): ClassAccessorDecoratorResult<This, Value>;
export function touched<This extends KnowsTouchedFields, Value>(
  target: ((this: This, value: Value) => void) | ClassAccessorDecoratorTarget<This, Value>,
  { name }: { name: string | symbol },
): unknown {
  const write = typeof target === "function" ? target : target.set;
  function set(this: This, value: Value) {
    runInAction(() => {
      this.markFieldAsDirty(String(name));
      write.call(this, value);
    });
  }
  return typeof target === "function" ? set : { get: target.get, set };
}
