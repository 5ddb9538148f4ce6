import { mixed, type Schema } from "yup";

const anything = mixed().nullable();

/** A rule that counts while the form's member is true or filled in: `onlyWhile("isAsked", rule)`. */
export const onlyWhile = (member: string, rule: Schema) =>
  anything.when(`$${member}`, ([isOn]) => (isOn ? rule : anything));
