import { expect, test } from "vitest";
import { directionsLink, mapPageLink } from "./directions-link";

const point = { latitude: 40.75, longitude: -73.98 };

test.each([
  ["iOS", { name: "Times Square", ...point }, "maps:0,0?q=Times Square@40.75,-73.98"],
  ["Android", { name: "Times Square", ...point }, "geo:0,0?q=40.75,-73.98(Times Square)"],
  ["iOS", { name: "Surf & Turf #1", ...point }, "maps:0,0?q=Surf %26 Turf %231@40.75,-73.98"],
  ["Android", { name: "50% + 1", ...point }, "geo:0,0?q=40.75,-73.98(50%25 %2B 1)"],
  [
    "iOS",
    { name: "Times Square", latitude: "40.75", longitude: "-73.98" },
    "maps:0,0?q=Times Square@40.75,-73.98",
  ],
  ["Android", { name: "Times Square", latitude: "", longitude: "x" }, "geo:0,0?q=Times Square"],
  ["iOS", { name: "Times Square" }, "maps:0,0?q=Times Square"],
])("on %s: %o", (os, destination, link) => {
  expect(directionsLink(os, destination)).toBe(link);
});

test("a map's URL contains each value at its placeholder", () => {
  const template = "https://maps.example/?q={0}+{1}+{2}&z=1";
  expect(mapPageLink(template, ["Surf & Turf #1", "Surf+%26+Turf", 32839])).toBe(
    "https://maps.example/?q=Surf %26 Turf %231+Surf+%26+Turf+32839&z=1",
  );
});
