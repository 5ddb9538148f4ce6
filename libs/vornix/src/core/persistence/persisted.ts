import moment from "moment";

interface RecordField {
  name: string;
  /** Converts the stored value. If this returns undefined, the field isn't restored. */
  read: (kept: unknown) => unknown;
}

/** The persisted fields of each model class. */
const recordFields = new WeakMap<object, Map<string, RecordField>>();

type MarkField = <This extends object, Value>(
  target: ClassAccessorDecoratorTarget<This, Value>,
  context: ClassAccessorDecoratorContext<This, Value>,
) => ClassAccessorDecoratorResult<This, Value>;

const markWith =
  (prefix: string, read: RecordField["read"] = (kept) => kept): MarkField =>
  (target, context) => {
    const field = String(context.name);
    context.addInitializer(function () {
      const fields = recordFields.get(this.constructor) ?? new Map();
      recordFields.set(this.constructor, fields.set(field, { name: prefix + field, read }));
    });
    return target;
  };

/**
 * Marks a model's field as stored: `@persisted @observable accessor _email = ""`. Don't rename such
 * a field, because stored records outlive versions of the app.
 */
export const persisted = markWith("");

/** Like `@persisted`, but stores the field under its name with an underscore before it. */
export const persistedUnderscored = markWith("_");

function readDay(kept: unknown) {
  const day = moment(kept as string, moment.ISO_8601);
  return day.isValid() && !day.isBefore(moment(), "day") ? day.toDate() : undefined;
}

/** Like `@persisted`, for a day. A past day isn't restored. */
export const persistedDay = markWith("", readDay);

export const persistedFieldsOf = (model: object): [field: string, RecordField][] => [
  ...(recordFields.get(model.constructor) ?? []),
];
