/** For each kind of model: its persisted fields, and how its record names them. */
const recordNames = new WeakMap<object, Map<string, string>>();

type MarkField = <This extends object, Value>(
  target: ClassAccessorDecoratorTarget<This, Value>,
  context: ClassAccessorDecoratorContext<This, Value>,
) => ClassAccessorDecoratorResult<This, Value>;

const markWith =
  (prefix: string): MarkField =>
  (target, context) => {
    const field = String(context.name);
    context.addInitializer(function () {
      const names = recordNames.get(this.constructor) ?? new Map();
      recordNames.set(this.constructor, names.set(field, prefix + field));
    });
    return target;
  };

/**
 * Marks a field of a model that is kept on the phone: `@persisted @observable accessor _email = ""`.
 * The field is saved under its own name, underscore included, because stored records outlive
 * versions of the app.
 */
export const persisted = markWith("");

/** The same for a field whose records have an underscore that its own name lacks. */
export const persistedUnderscored = markWith("_");

/** A model's persisted fields, each with its name in the record. */
export const persistedFieldsOf = (model: object): [field: string, recordName: string][] => [
  ...(recordNames.get(model.constructor) ?? []),
];
