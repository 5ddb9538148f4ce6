/*
 * Checks the web themes built from the palettes for values that would fail only on screen: unknown
 * colours, fonts without files, faint text and misspelt variant names. Three tests run once per
 * brand and load the finished theme by the brand's code, so they see a palette after it is merged.
 * The others compare variant names across themes, or pin down a few resolved colours and the merge
 * rule of `webTheme`. Checks that collect offenders expect an empty list, so a failure prints the
 * offending entries.
 */
import { expect, test } from "vitest";
import { literalColor } from "vornix/ui/style/colors";
import { completeTheme } from "vornix/ui/style/complete-theme";
import { chooseFont } from "vornix/ui/style/fonts";
import { onScale } from "vornix/ui/style/scale";
import type { Setting } from "vornix/ui/style/setting";
import type { StyleRecord } from "vornix/ui/style/style-types";
import type { Theme } from "vornix/ui/style/theme-types";
import { readValue } from "vornix/ui/style/values";
import { contrast } from "../colors/contrast";
import { fontFilesOf, siteFontFiles } from "../fonts";
import { propSets, unreadableStyles } from "../testing/unreadable-styles";
import { ThemeRegistry } from "../theme-registry";
import { pageSlots } from "./pages/page-slots";
import { PaletteRegistry } from "./palette-registry";
import { loadWebTheme, webTheme } from "./web-theme";

const { base: _base, ...palettes } = PaletteRegistry;
/**
 * The code is the key without its prefix, so `themePQ` gives "PQ". Only `theme38` differs, because
 * its code "A38" can't be cut from the key.
 */
const brands = Object.entries<Theme>(palettes).map(([name, palette]) => ({
  code: name === "theme38" ? "A38" : name.slice("theme".length),
  palette,
}));

test.each(brands)(
  "$code: all colours, sizes and weights that the styles name exist",
  async ({ code }) => {
    const theme = await loadWebTheme(code);
    expect(unreadableStyles(theme, "ios")).toEqual([]);
    const { colors } = completeTheme(theme, "web");
    // Values that aren't strings are skipped, since this section also holds numbers such as
    // `globalMessageBannerPadding: 1`.
    const unknown = Object.entries(colors).filter(
      ([, value]) => typeof value === "string" && !literalColor(colors, value),
    );
    expect(unknown).toEqual([]);
  },
);

/** Returns the fonts of a theme's texts. */
function fontsOf({ components, ...sections }: Theme) {
  const theme = completeTheme(sections, "web");
  // Claims that each font face exists, so the choice doesn't depend on loaded fonts. Whether a
  // file exists is left to the test below.
  const setting: Setting = { theme, platform: "web", breakpoint: "base", hasFontFace: () => true };
  const slots = Object.values(components?.Text?.variants ?? {});
  // A variant can be a function of the slot's props. It is called with each set of props, so that
  // fonts chosen in only one state are found too.
  const records = slots.flatMap((slot) =>
    typeof slot === "function" ? propSets.map(slot) : [slot as StyleRecord],
  );
  return records.map(({ fontFamily, fontWeight = 400 }) => {
    // A weight may be a name: "regular" is 300 on the scale of `qn.ts`.
    const weight = Number(onScale(theme.fontWeights, fontWeight));
    // The fallback fonts follow after a comma.
    return chooseFont(fontFamily as string, weight, false, setting).fontFamily?.split(",")[0];
  });
}

test.each(brands)("$code: every font has a file", async ({ code }) => {
  const files = siteFontFiles[code] ?? fontFilesOf(code);
  const fonts = new Set(fontsOf(await loadWebTheme(code)));
  // A text for which no font was found fails as well, through `!font`.
  expect([...fonts].filter((font) => !font || !files[font])).toEqual([]);
});

test.each(brands)("$code: texts in a pale grey get a darker one", async ({ code }) => {
  const theme = completeTheme(await loadWebTheme(code), "web");
  const setting: Setting = { theme, platform: "web", breakpoint: "base", hasFontFace: () => true };
  const greys = ["light.125", "itemIsFor", "themeTextColor", "cartItemTitle"];
  // Four greys in two uses give eight inks. The contrast is measured on what `readValue` returns,
  // so a colour exchanged during reading counts, not the one in the theme.
  const inks = greys.flatMap((grey) =>
    ["color", "placeholderTextColor"].map((use) => readValue("color", grey, setting, use)),
  );
  // WCAG AA asks for a contrast of at least 4.5 for text of normal size.
  expect(inks.filter((ink) => contrast(theme, ink, "#FFFFFF") < 4.5)).toEqual([]);
});

const slotNames = ({ components = {} }: Pick<Theme, "components">) =>
  Object.entries(components).flatMap(([kind, { variants }]) =>
    Object.keys(variants ?? {}).map((name) => `${kind}.${name}`),
  );

test("every variant's name occurs at least twice, so none is misspelt", async () => {
  const shared = slotNames({ components: pageSlots({}, false) });
  const themes = await Promise.all(brands.map(({ code }) => loadWebTheme(code)));
  // Shared names start at 1, so one theme that uses such a name brings it to 2. A name that isn't
  // shared needs two themes.
  const counts = new Map(shared.map((name) => [name, 1]));
  const own = [...themes, ...Object.values<Theme>(ThemeRegistry as never)].flatMap(slotNames);
  for (const name of own) counts.set(name, (counts.get(name) ?? 0) + 1);
  expect([...counts].filter(([, count]) => count === 1)).toEqual([]);
});

test("the colour of a surface comes from the brand's scales", () => {
  const colorOf = (palette: Theme, name: string) =>
    literalColor(completeTheme(palette, "web").colors, name);
  const selected = "surface.background.OptionTileSelected";
  expect(colorOf(palettes.themeDZ, selected)).toBe("#782434");
  expect(colorOf(palettes.themePQ, selected)).toBe("#54301A");
  // `qn.ts` has #C7C0AA in its general colours and #D6D6D6 in its `web` section. On the web the
  // latter must win.
  expect(colorOf(palettes.themeQN, "themeSectionSeparator")).toBe("#D6D6D6");
});

test("a palette's variant replaces the app's completely, and all others stay", () => {
  const components = {
    Text: { variants: { title: { color: "red.600", mt: 4 }, caption: { mt: 2 } } },
  } as const;
  const palette = { colors: {}, components: { Text: { variants: { title: { pt: 1 } } } } };
  const { Text } = webTheme({ colors: {}, components }, palette).components ?? {};
  expect(Text?.variants).toMatchObject({ caption: { mt: 2 }, title: { pt: 1 } });
  // `toMatchObject` ignores extra properties, so only this line proves that the app's `mt` is
  // gone.
  expect(Text?.variants?.title).not.toHaveProperty("mt");
});
