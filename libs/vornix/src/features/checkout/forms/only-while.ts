import { mixed, type Schema } from "yup";

/** A rule that counts while the form's member is true or filled in: `onlyWhile("isAsked", rule)`. */
export const onlyWhile = (member: string, rule: Schema) =>
  mixed()
    .nullable()
    .when(`$${member}`, ([isOn], anything) => (isOn ? rule : anything));
