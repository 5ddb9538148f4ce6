import { type ObjectSchema, ValidationError } from "yup";

/** Error messages by field. Valid fields have none. */
export type FieldErrors<Field extends string = string> = Partial<Record<Field, string>>;

const schemas = new WeakMap<object, unknown>();

/** Builds a form's schema on the first check, because the app creates many forms at its start. */
function schemaOf<Schema>(rules: () => Schema): Schema {
  if (!schemas.has(rules)) schemas.set(rules, rules());
  return schemas.get(rules) as Schema;
}

/**
 * Validates the fields of a form model that the rules name. If several rules of a field fail, the
 * last one's message counts. If `oneOf` fails, the field's other rules are skipped.
 *
 * Rules read the model's other members with "$": `when("$isPhoneAsked", …)`.
 */
export function fieldErrors<Fields extends object>(
  rules: () => ObjectSchema<Fields>,
  model: object,
): FieldErrors<Extract<keyof Fields, string>> {
  const schema = schemaOf(rules);
  const names = Object.keys(schema.fields);
  const values = Object.fromEntries(names.map((name) => [name, Reflect.get(model, name)]));
  try {
    schema.validateSync(values, { abortEarly: false, disableStackTrace: true, context: model });
    return {};
  } catch (failure) {
    if (!(failure instanceof ValidationError)) throw failure;
    const messages = failure.inner.map(({ path, message }) => [path, message]);
    return Object.fromEntries(messages);
  }
}

export const hasErrors = (errors: FieldErrors): boolean => Object.keys(errors).length > 0;
