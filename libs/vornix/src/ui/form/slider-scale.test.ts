/*
 * Checks the rounding and the limits of the slider's arithmetic.
 */
import { expect, test } from "vitest";
import { shareOfScale, snapToScale } from "./slider-scale";

// In the third row, 11 rounds to the step 12 and is then cut to 10: the maximum can be reached
// even when it isn't on a step.
test.each([
  [{ minValue: 0, maxValue: 25, step: 1 }, 12.4, 12],
  [{ minValue: 10, maxValue: 25, step: 5 }, 3, 10],
  [{ minValue: 0, maxValue: 10, step: 4 }, 11, 10],
  [{ minValue: 0, maxValue: 1, step: 0.1 }, 0.29, 0.3],
])("on the scale %o, %d snaps to %d", (scale, value, snapped) => {
  expect(snapToScale(value, scale)).toBe(snapped);
});

test("a scale of length 0 has its thumb at the start", () => {
  expect(shareOfScale(5, { minValue: 5, maxValue: 5, step: 1 })).toBe(0);
});
