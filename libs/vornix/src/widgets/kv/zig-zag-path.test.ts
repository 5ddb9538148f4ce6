import { expect, test } from "vitest";
import { zigZagPath } from "./zig-zag-path";

test.each([
  [40, 3, 62.8125],
  [375, 19, 397.8125],
  // Two teeth fit exactly. One more is added.
  [41.875, 3, 62.8125],
])("an edge %d wide has %d teeth and ends at %d", (width, count, end) => {
  const [, ...points] = zigZagPath(width).split("V")[0].split("L");
  expect(points).toHaveLength(2 * count);
  expect(points.at(-1)).toBe(`${end} 0`);
});
