// @vitest-environment jsdom
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { PlatformType } from "vornix/foundation/platform-type";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import { renderWidget } from "../testing/render-widget";
import { HtmlComp } from "./html-comp";
import { PlatformImage } from "./platform-image";
import { type RemoteImageProps, RemoteImageViewContext } from "./remote-image-view";
import { type MapView, staticMapAddress } from "./static-map-address";
import { clampOffset, fitInside } from "./zoom-geometry";

/**
 * The empty label leaves nothing between the pin's size and its colour: "pin-l+9C3A24".
 */
const pin = { label: "", color: "9C3A24" };

// In a narrow window the width is fixed, so the given 640 is ignored and 768 is expected. The
// height of 180 is kept.
test("the address of a phone's map has the pin, place, zoom and size", () => {
  const view = { latitude: 40.759333, longitude: -73.984667, zoom: 15, height: 180, width: 640 };
  const address = staticMapAddress(
    { ...view, mapApiUrlPrefix: "https://maps/", mapboxApiAccessToken: "key" },
    { isNarrow: true, marker: pin },
  );
  expect(address).toBe(
    "https://maps/pin-l+9C3A24(-73.984667,40.759333)/-73.984667,40.759333,15,0,10/768x180@2x?access_token=key",
  );
});

// The rows cover the fallbacks. A zoom of 0 counts as missing and becomes 13.5, and a height of
// 101.5 is rounded up to 102. Without sizes, a narrow window gets 768x300 and a wide one 375x200.
test.each<[string, MapView, boolean, string]>([
  ["no place", {}, true, "(-73.98466700,40.75933300)/-73.98466700,40.75933300,13.5,0,10/768x300"],
  ["a broken height", { zoom: 0, height: 101.5 }, true, ",13.5,0,10/768x102@2x"],
  ["a wide window", {}, false, "/375x200@2x"],
  ["a wide window with sizes", { width: 640, height: 90 }, false, "/640x90@2x"],
])("the map's address for %s (%j, narrow: %j) contains %s", (_name, view, isNarrow, part) => {
  // A marker given as a string is taken as a picture's address, so "url-" must come before it and
  // the position right after it.
  const marker = "https://a.com/pin.png";
  const address = staticMapAddress(view, { isNarrow, marker });
  expect(address).toContain("url-https://a.com/pin.png(");
  expect(address).toContain(part);
});

test("a `source` prop replaces the address, the priority and the headers", () => {
  // The mock takes the place of the component that renders remote pictures, so each call records
  // the props that reach it. It returns null, as nothing needs to be drawn.
  const draw = vi.fn((_image: RemoteImageProps) => null);
  render(
    <RemoteImageViewContext value={draw}>
      <PlatformImage headers={{ Referer: "a" }} imageUri="wine.png" />
      <PlatformImage headers={{ Referer: "a" }} imageUri="a.png" source={{ uri: "wine.png" }} />
    </RemoteImageViewContext>,
  );
  // The second picture's headers would only go into the source that PlatformImage builds itself.
  // The given source replaces that object as a whole, so neither the headers nor the high priority
  // remain.
  expect(draw.mock.calls.map(([{ source }]) => source)).toEqual([
    { uri: "wine.png", priority: "high", headers: { Referer: "a" } },
    { uri: "wine.png", priority: "normal" },
  ]);
});

// At ratio 2 the picture fills the width of 400 and is 200 high. Scaled by 2.5 it is 1000 wide,
// 600 more than the frame, so it can move 300 to either side. Its height of 500 still fits into
// 800, so it can't move vertically.
test("a zoomed picture can't be moved beyond its edges", () => {
  const picture = fitInside(2, { width: 400, height: 800 });
  expect(picture).toEqual({ width: 400, height: 200 });
  expect(clampOffset(999, 2.5, picture.width, 400)).toBe(300);
  expect(clampOffset(-999, 2.5, picture.height, 800)).toBe(0);
});

/**
 * Finds text elements by their dir attribute and keeps only the outermost ones. Nested texts are
 * already part of their parent's textContent and would otherwise be listed twice.
 */
const textOf = (innerHtml: string) => {
  const { container } = renderWidget(<HtmlComp innerHtml={innerHtml} />);
  return [...container.querySelectorAll("[dir=auto]")]
    .filter((line) => !line.parentElement?.closest("[dir=auto]"))
    .map((line) => line.textContent);
};

// Covers white space and line splitting. A space at the start of a nested element is dropped if
// the text before it ends with one. Breaks count only between visible content, so the outer ones
// vanish and the two in the middle stay. White space between blocks gives no line, and a paragraph
// inside bold text ends the line before it.
test.each([
  ["Soup  &amp;\n <b> salad</b> ", ["Soup & salad "]],
  ["<br>Soup<br><br>Salad<br>", ["Soup\n\nSalad"]],
  ["Menu <p>Soup</p> <div><p>Salad</p></div>", ["Menu ", "Soup", "Salad"]],
  ["<b>Menu<p>Soup</p></b><script>alert(1)</script>", ["Menu", "Soup"]],
  ["<ol><li>Soup</li> <li>Salad</li></ol>", ["1.", "Soup", "2.", "Salad"]],
  ["", []],
])("the HTML %j is rendered as the lines %j", (html, lines) => {
  expect(textOf(html)).toEqual(lines);
});

// The first known name wins, whatever its case or quotes. "Arial, Now" stops at the system's font,
// which leaves the element without a font family here, while an unknown name alone leaves the
// inherited body font "Now".
test.each([
  ["Grit", "Grit"],
  ["'comic sans ms', now", "Now"],
  ["Arial, Now", ""],
  ["Comic Sans MS", "Now"],
])("a text with the font %s is rendered in the brand's or the system's font", (named, drawn) => {
  const theme = { colors: {}, fonts: { body: "Now", heading: "Grit", headingSecondary: "Grit" } };
  renderWidget(
    <ThemeProvider platform="ios" theme={theme}>
      <HtmlComp innerHtml={`<p style="font-family: ${named}">Soup</p>`} />
    </ThemeProvider>,
  );
  expect(screen.getByText("Soup").style.fontFamily).toBe(drawn);
});

// Both links are clicked, but exactly one call is expected: for the script address HtmlLink
// returns the bare words without a press handler.
test("the app opens links outside, and ignores a script in a link", () => {
  const openLink = vi.fn(async () => true);
  const html = '<a href="https://a.com">Site</a> <a href="javascript:x()">No</a>';
  renderWidget(<HtmlComp innerHtml={html} />, { openLink });
  fireEvent.click(screen.getByText("Site"));
  fireEvent.click(screen.getByText("No"));
  expect(openLink.mock.calls).toEqual([["https://a.com"]]);
});

// The path "/help" stays as it is in the link; the base domain is added only when openLink is
// called. The refused link must leave no anchor at all, so the list has one entry.
test("the web site renders normal links, and a script in a link as text", () => {
  const html = '<a href="/help">Help</a> <a href="javascript:x()">No</a>';
  const { container } = renderWidget(<HtmlComp innerHtml={html} />, {
    PLATFORM_TYPE: PlatformType.WEB,
  });
  const links = [...container.querySelectorAll("a")].map((link) => link.getAttribute("href"));
  expect(links).toEqual(["/help"]);
});
