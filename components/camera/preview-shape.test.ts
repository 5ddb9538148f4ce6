import { expect, test } from "vitest";
import { fitPreview } from "./preview-shape";

test.each([
  ["the ratio with the smallest margin", ["4:3", "16:9"], 400, 800, { ratio: "16:9", margin: 44 }],
  [
    "a ratio that fits, even if a taller one comes first",
    ["16:9", "4:3"],
    400,
    600,
    { ratio: "4:3", margin: 33 },
  ],
  ["the first ratio if none fits", ["16:9", "4:3"], 400, 400, { ratio: "16:9", margin: 0 }],
  ["no ratio if the camera has none", [], 400, 800, null],
])("the preview takes %s", (_what, ratios, width, height, shape) => {
  expect(fitPreview(ratios, width, height)).toEqual(shape);
});
