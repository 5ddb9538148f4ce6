import { expect, test } from "vitest";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { layRecord } from "./lay-record";

test.each<[rule: string, lower: StyleRecord, upper: StyleRecord, result: StyleRecord]>([
  [
    "what the upper one doesn't say stays",
    { fontSize: 12, mb: 2 },
    { fontSize: 14 },
    { fontSize: 14, mb: 2 },
  ],
  ["another name for the same is the same", { marginBottom: 2 }, { mb: 4 }, { mb: 4 }],
  ["all sides replace one", { px: 2, pt: 1 }, { p: 0 }, { p: 0 }],
  ["one side leaves the others", { p: 2 }, { pt: 0 }, { p: 2, pt: 0 }],
  ["undefined takes away", { color: "white", mb: 1 }, { color: undefined }, { mb: 1 }],
  [
    "a plain value holds against the platforms beneath",
    { fontSize: 12, _web: { fontSize: 10, mt: 1 } },
    { fontSize: 14 },
    { fontSize: 14, _web: { mt: 1 } },
  ],
  [
    "but leaves states and labels alone",
    { bg: "white", _pressed: { bg: "black" }, _text: { color: "black", fontSize: 12 } },
    { bg: "transparent", _text: { color: "white" } },
    { bg: "transparent", _pressed: { bg: "black" }, _text: { color: "white", fontSize: 12 } },
  ],
])("%s", (_rule, lower, upper, result) => {
  expect(layRecord(lower, upper)).toEqual(result);
});
