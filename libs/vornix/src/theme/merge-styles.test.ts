import { expect, test } from "vitest";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { mergeStyles } from "./merge-styles";

test.each<[rule: string, lower: StyleRecord, upper: StyleRecord, result: StyleRecord]>([
  [
    "keeps properties that the upper record doesn't set",
    { fontSize: 12, mb: 2 },
    { fontSize: 14 },
    { fontSize: 14, mb: 2 },
  ],
  [
    "replaces a property that has another name for the same style",
    { marginBottom: 2 },
    { mb: 4 },
    { mb: 4 },
  ],
  ["replaces single sides by a property for all sides", { px: 2, pt: 1 }, { p: 0 }, { p: 0 }],
  ["keeps a property for all sides if one side is set", { p: 2 }, { pt: 0 }, { p: 2, pt: 0 }],
  [
    "removes a property that is set to undefined",
    { color: "white", mb: 1 },
    { color: undefined },
    { mb: 1 },
  ],
  [
    "replaces a platform's value by a value for all platforms",
    { fontSize: 12, _web: { fontSize: 10, mt: 1 } },
    { fontSize: 14 },
    { fontSize: 14, _web: { mt: 1 } },
  ],
  [
    "keeps the styles of states, and merges those of labels",
    { bg: "white", _pressed: { bg: "black" }, _text: { color: "black", fontSize: 12 } },
    { bg: "transparent", _text: { color: "white" } },
    { bg: "transparent", _pressed: { bg: "black" }, _text: { color: "white", fontSize: 12 } },
  ],
])("mergeStyles %s", (_rule, lower, upper, result) => {
  expect(mergeStyles(lower, upper)).toEqual(result);
});
