import { expect, it } from "vitest";
import { mustUpdate } from "./forced-update";

it.each([
  ["4.2.0", { forceVersions: "4.1.0,4.2.0" }, true],
  ["4.2.0", { forceVersions: "4.1.0, 4.2.0" }, false],
  ["4.9.9", { minVersion: "4.10" }, true],
  ["4.10.0", { minVersion: "4.10" }, false],
  ["5", { minVersion: "4.10" }, false],
  [undefined, { minVersion: "4.10" }, true],
  [undefined, {}, false],
])("version %s under %j must update: %s", (version, ios, expected) => {
  expect(mustUpdate(version, "iOS", { ios, android: {} })).toBe(expected);
});
