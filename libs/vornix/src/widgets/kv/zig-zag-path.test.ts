import { expect, test } from "vitest";
import { zigZagPath } from "./zig-zag-path";

test.each([
  [40, 3, 62.8125],
  [375, 19, 397.8125],
  // As many teeth as fit exactly, and one more.
  [41.875, 3, 62.8125],
])("an edge %d wide has %d teeth, up to %d", (width, count, end) => {
  const [, ...points] = zigZagPath(width).split("V")[0].split("L");
  expect(points).toHaveLength(2 * count);
  expect(points.at(-1)).toBe(`${end} 0`);
});
