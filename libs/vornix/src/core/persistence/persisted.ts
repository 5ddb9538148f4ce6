import moment from "moment";

interface RecordField {
  name: string;
  /** Makes the field's value of the record's; nothing when that is out of date. */
  read: (kept: unknown) => unknown;
}

/** For each kind of model: its persisted fields, and how its record holds them. */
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
 * Marks a field of a model that is kept on the phone: `@persisted @observable accessor _email = ""`.
 * The field is saved under its own name, underscore included, because stored records outlive
 * versions of the app.
 */
export const persisted = markWith("");

/** The same for a field whose records have an underscore that its own name lacks. */
export const persistedUnderscored = markWith("_");

function readDay(kept: unknown) {
  const day = moment(kept as string, moment.ISO_8601);
  return day.isValid() && !day.isBefore(moment(), "day") ? day.toDate() : undefined;
}

/** The same for a day that the guest has chosen. Once it is over, it is forgotten. */
export const persistedDay = markWith("", readDay);

/** A model's persisted fields, and how its record holds each. */
export const persistedFieldsOf = (model: object): [field: string, RecordField][] => [
  ...(recordFields.get(model.constructor) ?? []),
];
