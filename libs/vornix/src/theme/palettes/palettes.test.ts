import { expect, test } from "vitest";
import { literalColor } from "vornix/ui/style/colors";
import { completeTheme } from "vornix/ui/style/complete-theme";
import { chooseFont } from "vornix/ui/style/fonts";
import { onScale } from "vornix/ui/style/scale";
import type { Setting } from "vornix/ui/style/setting";
import type { StyleRecord } from "vornix/ui/style/style-types";
import type { Theme } from "vornix/ui/style/theme-types";
import { fontFilesOf, siteFontFiles } from "../fonts";
import { propSets, unreadableStyles } from "../testing/unreadable-styles";
import { ThemeRegistry } from "../theme-registry";
import { PaletteRegistry } from "./palette-registry";
import { layPalette } from "./web-theme";

const { base: _base, ...palettes } = PaletteRegistry;
const brands = Object.entries(palettes).map(([name, palette]) => {
  const theme: Theme = ThemeRegistry[name as keyof typeof palettes];
  const code = name === "theme38" ? "A38" : name.slice("theme".length);
  return { code, palette: palette as Theme, theme, webTheme: layPalette(theme, palette) };
});

const slotNames = ({ components = {} }: Theme) =>
  Object.entries(components).flatMap(([kind, { variants }]) =>
    Object.keys(variants ?? {}).map((name) => `${kind}.${name}`),
  );

test.each(brands)("$code: nothing names a colour, a size or a weight that isn't there", (brand) => {
  expect(unreadableStyles(brand.webTheme, "ios")).toEqual([]);
  const { colors } = completeTheme(brand.webTheme, "web");
  const unknown = Object.entries(colors).filter(
    ([, value]) => typeof value === "string" && !literalColor(colors, value),
  );
  expect(unknown).toEqual([]);
});

/** The faces that a palette's texts are drawn with. */
function facesOf(palette: Theme) {
  const theme = completeTheme(palette, "web");
  const setting: Setting = { theme, platform: "web", breakpoint: "base", hasFace: () => true };
  const slots = Object.values(palette.components?.Text?.variants ?? {});
  const records = slots.flatMap((slot) =>
    typeof slot === "function" ? propSets.map(slot) : [slot as StyleRecord],
  );
  return records.map(({ fontFamily, fontWeight = 400 }) => {
    const weight = Number(onScale(theme.fontWeights, fontWeight));
    return chooseFont(fontFamily as string, weight, false, setting).fontFamily;
  });
}

test.each(brands)("$code: every face has a file", ({ code, palette }) => {
  const files = siteFontFiles[code] ?? fontFilesOf(code);
  expect([...new Set(facesOf(palette))].filter((face) => !face || !files[face])).toEqual([]);
});

test("a slot that no theme and no other palette knows is misspelt", () => {
  const themes: Theme[] = brands.map(({ theme }) => theme);
  const known = [...Object.values<Theme>(palettes), ...themes].flatMap(slotNames);
  const named = new Set(Object.values<Theme>(palettes).flatMap(slotNames));
  const once = [...named].filter((name) => known.indexOf(name) === known.lastIndexOf(name));
  expect(once).toEqual([]);
});
