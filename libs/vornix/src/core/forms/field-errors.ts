import { type ObjectSchema, ValidationError } from "yup";

/** A message for each field that fails. */
export type FieldErrors<Field extends string = string> = Partial<Record<Field, string>>;

const schemas = new WeakMap<object, unknown>();

/** A form's rules are put together when it is first checked: the app starts with many forms. */
function schemaOf<Schema>(rules: () => Schema): Schema {
  if (!schemas.has(rules)) schemas.set(rules, rules());
  return schemas.get(rules) as Schema;
}

/**
 * Checks the fields of a form model that the rules name. Every rule runs, and a field shows the
 * message of the last one that fails. A comparison with another field, written as `oneOf`, comes
 * first; when it fails, the field's other rules don't run.
 *
 * Rules reach the model's other members through "$": `when("$isPhoneAsked", …)`.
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
