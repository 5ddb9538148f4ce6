import { mixed, type Schema } from "yup";

/** Applies a rule only while the form's given member is truthy: `onlyWhile("isAsked", rule)`. */
export const onlyWhile = (member: string, rule: Schema) =>
  mixed()
    .nullable()
    .when(`$${member}`, ([isOn], anything) => (isOn ? rule : anything));
