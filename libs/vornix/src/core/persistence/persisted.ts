/** For each kind of model: its persisted fields, and how its record names them. */
const recordNames = new WeakMap<object, Map<string, string>>();

/**
 * Marks a field of a model that is kept on the phone: `@persisted @observable accessor _email = ""`.
 * The field is saved under its own name, underscore included, because stored records outlive
 * versions of the app.
 */
export function persisted<This extends object, Value>(
  target: ClassAccessorDecoratorTarget<This, Value>,
  context: ClassAccessorDecoratorContext<This, Value>,
): ClassAccessorDecoratorResult<This, Value> {
  return persistedAs(String(context.name))(target, context);
}

/** The same for a field whose records have another name for it: `@persistedAs("_email")`. */
export const persistedAs =
  (recordName: string) =>
  <This extends object, Value>(
    target: ClassAccessorDecoratorTarget<This, Value>,
    context: ClassAccessorDecoratorContext<This, Value>,
  ): ClassAccessorDecoratorResult<This, Value> => {
    context.addInitializer(function (this: This) {
      const names = recordNames.get(this.constructor) ?? new Map();
      recordNames.set(this.constructor, names.set(String(context.name), recordName));
    });
    return target;
  };

/** A model's persisted fields, each with its name in the record. */
export const persistedFieldsOf = (model: object): [field: string, recordName: string][] => [
  ...(recordNames.get(model.constructor) ?? []),
];
