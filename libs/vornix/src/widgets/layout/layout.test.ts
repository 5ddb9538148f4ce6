/*
 * Checks the small layout helpers: padding at the screen's edges, map bounds, colours, text from
 * HTML and sharing. Most cases pass plain values to pure functions and compare the results. Only
 * sharing depends on outside state, so its test replaces `Share.share` and sets `Platform.OS`, and
 * the hook after each test puts both back.
 */
import { Platform, Share } from "react-native";
import { afterEach, expect, test, vi } from "vitest";
import { Logger } from "vornix/foundation/logger";
import { hexToRgba } from "./hex-to-rgba";
import { getBounds } from "./map-bounds";
import { getPaddiingTop, getPadiingBottom, removePaddingIfKeyboardOpen } from "./screen-edges";
import { share } from "./share";
import { getTextFromHtml, parseHTMLWithImages } from "./text-from-html";

// Restoring mocks only undoes spies. `Platform.OS` is set by plain assignment, so without the
// second line a later test would run as Android.
afterEach(() => {
  vi.restoreAllMocks();
  Platform.OS = "web";
});

test("the space at a screen's top and bottom depends on the system, safe area and keyboard", () => {
  expect(removePaddingIfKeyboardOpen(34, 0, 10)).toBe(34);
  expect(removePaddingIfKeyboardOpen(34, 300, 10)).toBe(10);
  expect(removePaddingIfKeyboardOpen(0, 0, 0)).toBe(2);
  expect(getPadiingBottom("android", 0, 300)).toBe(5);
  expect(getPadiingBottom("ios", 34, 300)).toBe(300);
  expect(getPaddiingTop("android", 20, 28)).toBe(48);
  expect(getPaddiingTop("ios", 20, 28)).toBe(28);
});

// The corners are southwest, then northeast, each with longitude first: the smallest longitude,
// -74, less 0.01 gives -74.01. An empty list throws because `reduce` has no start value.
test("a map's bounds contain all points and a margin", () => {
  const bounds = getBounds([
    { latitude: 40, longitude: -74 },
    { latitude: 42, longitude: -73 },
  ]);
  expect(bounds).toEqual([
    [-74.01, 39.99],
    [-72.99, 42.01],
  ]);
  expect(() => getBounds([])).toThrow();
});

test.each([
  ["#fff", "rgba(255, 255, 255, 0.5)"],
  ["0a141e", "rgba(10, 20, 30, 0.5)"],
  ["teal", "rgba(168, 173, 0, 0.2)"],
  ["", ""],
])("the colour %j at half opacity is %j", (color, result) => {
  expect(hexToRgba(color, 0.5)).toBe(result);
});

test.each([
  ["Fire-grilled,\n  served <b>hot</b> &amp; fresh", "Fire-grilled, served hot & fresh"],
  ["<p>One</p> <p>Two<br/>lines</p>", "One\n\nTwo\nlines"],
  ["Sides:<ul><li>Soup</li><li>Salad</li></ul>", "Sides:\n\n• Soup\n• Salad"],
  ["Spicy <img src='hot.png'> dish<style>p {}</style>", "Spicy dish"],
  [null, null],
])("the HTML %j becomes the text %j", (htmlContent, text) => {
  expect(getTextFromHtml({ htmlContent })).toBe(text);
});

// "a table for" has 11 characters, and " four" would make 16, more than the 12 allowed.
test("long lines wrap between words", () => {
  const text = getTextFromHtml({ htmlContent: "a table for four people", wordwrap: 12 });
  expect(text).toBe("a table for\nfour people");
});

// The picture is written as `{address}` between two blanks, and the text is split at blanks and
// braces. That leaves an empty piece on either side of the picture. The line break comes from the
// piece right before "{".
test("a disclaimer is split into words, line breaks and pictures", () => {
  const htmlContent = 'Raw fish <img src="https://a.com/fish.png"> may harm';
  const pieces = parseHTMLWithImages({ htmlContent });
  expect(pieces.map(({ type, content }) => `${type} ${content}`)).toEqual([
    "TEXT Raw",
    "TEXT fish",
    "TEXT ",
    "LINE_BREAK \n",
    "IMAGE https://a.com/fish.png",
    "TEXT ",
    "TEXT may",
    "TEXT harm",
  ]);
  expect(parseHTMLWithImages({ htmlContent: undefined as never })).toEqual([]);
});

test("Android's shared text contains the link, and an error is only logged", async () => {
  const open = vi.spyOn(Share, "share").mockRejectedValue(new Error("dismissed"));
  const log = vi.spyOn(Logger, "log");
  Platform.OS = "android";
  await share({ message: "Dinner at 7", url: "https://a.com/r/1", type: "general" });
  expect(open.mock.calls[0][0]).toMatchObject({ message: "Dinner at 7 https://a.com/r/1" });
  expect(log).toHaveBeenCalledWith("Error => Error: dismissed");
});
