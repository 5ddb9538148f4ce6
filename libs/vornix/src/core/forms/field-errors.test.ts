import { expect, test } from "vitest";
import { number, object, ref, string } from "yup";
import { fieldErrors } from "./field-errors";

const rules = () =>
  object({
    name: string().required("missing").min(2, "short"),
    repeated: string()
      .required("missing")
      .oneOf([ref("name")], "different"),
    phone: string().when("$isPhoneAsked", ([isAsked], phone) =>
      isAsked ? phone.required("missing") : phone,
    ),
    tip: number()
      .transform((value) => (Number.isNaN(value) ? 0 : value))
      .max(ref("$balance"), "too much"),
  });

/** Has accessors on its class, as the models do. */
class Form {
  constructor(private readonly values: Record<string, unknown>) {}
  get name() {
    return this.values.name;
  }
  get repeated() {
    return this.values.repeated;
  }
  get phone() {
    return this.values.phone;
  }
  get tip() {
    return this.values.tip;
  }
  get isPhoneAsked() {
    return this.values.isPhoneAsked;
  }
  balance = 10;
}

test.each([
  ["nothing is wrong", { name: "Ann", repeated: "Ann", tip: "" }, {}],
  [
    "the last failing rule's message shows",
    { name: "", repeated: "" },
    { name: "short", repeated: "missing" },
  ],
  ["an undefined value only counts as missing", {}, { name: "missing", repeated: "missing" }],
  [
    "a failed comparison skips the field's other rules",
    { name: "Ann", repeated: "" },
    { repeated: "different" },
  ],
  [
    "rules can read the model's other members",
    { name: "Ann", repeated: "Ann", isPhoneAsked: true, tip: 11 },
    { phone: "missing", tip: "too much" },
  ],
])("%s", (_name, values, errors) => {
  expect(fieldErrors(rules, new Form(values))).toEqual(errors);
});
