// @vitest-environment jsdom
import { expect, it } from "vitest";
import { enlargeHeading } from "./enlarge-heading";

it("the first two nodes of a heading are enlarged if they are elements, and keep their style", () => {
  expect(enlargeHeading('<h1 style="color:red">A</h1><p>B</p><p>C</p>', ["34px", "40px"])).toBe(
    '<h1 style="color:red; font-size: 34px;">A</h1><p style="font-size: 40px;">B</p><p>C</p>',
  );
  expect(enlargeHeading("words <b>B</b>", ["34px", "40px"])).toBe(
    'words <b style="font-size: 40px;">B</b>',
  );
});
