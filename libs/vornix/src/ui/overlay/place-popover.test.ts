import { expect, test } from "vitest";
import { type Placement, placePopover } from "./place-popover";

const area = { x: 8, y: 8, width: 304, height: 552 };
const middle = { x: 150, y: 250, width: 20, height: 20 };
const nearTop = { x: 150, y: 20, width: 20, height: 20 };
const atRightEdge = { x: 290, y: 250, width: 20, height: 20 };

test.each<[string, typeof middle, Placement, object]>([
  ["below, centred", middle, "bottom", { side: "bottom", x: 100, y: 278, arrow: 60 }],
  ["above", middle, "top", { side: "top", x: 100, y: 192, arrow: 60 }],
  ["lined up with the left edge", middle, "bottom left", { x: 150, y: 278, arrow: 12 }],
  ["lined up with the right edge", middle, "bottom right", { x: 50, arrow: 108 }],
  [
    "on the opposite side if the wanted one is too narrow",
    nearTop,
    "top",
    { side: "bottom", y: 48 },
  ],
  ["within the screen, with its arrow at the anchor", atRightEdge, "top", { x: 192, arrow: 108 }],
  ["on the right", middle, "right", { side: "right", x: 178, y: 235, arrow: 25 }],
  ["on the left if the right edge is too close", atRightEdge, "right", { side: "left", x: 162 }],
])("a bubble is placed %s", (_name, anchor, placement, expected) => {
  const place = placePopover({
    anchor,
    size: { width: 120, height: 50 },
    area,
    placement,
    offset: 8,
    crossOffset: 0,
    arrowInset: 12,
  });
  expect(place).toMatchObject(expected);
});

test("a bubble larger than the screen starts at its edge", () => {
  const place = placePopover({
    anchor: middle,
    size: { width: 400, height: 900 },
    area,
    placement: "bottom",
    offset: 0,
    crossOffset: 0,
    arrowInset: 12,
  });
  expect(place).toMatchObject({ x: 8, y: 8 });
});
