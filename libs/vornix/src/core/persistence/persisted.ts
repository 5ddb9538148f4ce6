const persistedNames = new WeakMap<object, Set<string>>();

/**
 * Marks a field of a model that is kept on the phone: `@persisted @observable accessor _email = ""`.
 * The field is saved under its own name, underscore included, because stored records outlive
 * versions of the app.
 */
export function persisted<This extends object, Value>(
  target: ClassAccessorDecoratorTarget<This, Value>,
  context: ClassAccessorDecoratorContext<This, Value>,
): ClassAccessorDecoratorResult<This, Value> {
  context.addInitializer(function (this: This) {
    const names = persistedNames.get(this.constructor) ?? new Set();
    persistedNames.set(this.constructor, names.add(String(context.name)));
  });
  return target;
}

/** The names of a model's persisted fields. */
export const persistedNamesOf = (model: object): string[] => [
  ...(persistedNames.get(model.constructor) ?? []),
];
