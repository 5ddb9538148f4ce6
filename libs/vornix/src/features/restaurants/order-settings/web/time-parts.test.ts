import { expect, test } from "vitest";
import { timeParts } from "./time-parts";

test.each([
  ["Today, Mar 5th, 07:30 pm", ["Today, Mar 5th", " 07:30\u00a0pm"]],
  ["No Slots Available", ["No Slots Available"]],
  ["", []],
])("%o stands in the narrow bar as %o", (text, parts) => {
  expect(timeParts(text)).toEqual(parts);
});
