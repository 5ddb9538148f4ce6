import { expect, test } from "vitest";
import { ThemeRegistry } from "../theme-registry";
import type { ColorToken } from "./color-tokens";

/** All but the one whose orange buttons only web pages draw. */
const { base: _base, themeWJ: _themeWJ, ...themes } = ThemeRegistry;

/** Follows a colour's name to the literal behind it. */
function literal(colors: object, value: string): string {
  const found = value
    .split(".")
    .reduce<unknown>((at, key) => (at as Record<string, unknown> | undefined)?.[key], colors);
  return typeof found === "string" ? literal(colors, found) : value;
}

function luminance(hex: string) {
  const digits = hex.length === 4 ? hex.replace(/[^#]/g, "$&$&") : hex;
  const [red, green, blue] = [1, 3, 5].map((at) => {
    const part = Number.parseInt(digits.slice(at, at + 2), 16) / 255;
    return part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function contrast(one: string, other: string) {
  const [light, dark] = [luminance(one), luminance(other)].sort((a, b) => b - a);
  return (light + 0.05) / (dark + 0.05);
}

const textOnGround: [text: ColorToken, ground: ColorToken, atLeast: number][] = [
  ["themeTextColor", "mobileAppAuthBg", 4.5],
  ["themeTextColor", "podBackground", 4.5],
  ["themeGrey", "mobileAppAuthBg", 4.5],
  ["themeGrey", "podBackground", 4.5],
  ["themeGrey", "background.100", 3.5],
  ["moreHeaderTitleTextColor", "customMobileHeaderBG", 4.5],
  ["tooltipTextColor", "menuListTooltipBg", 4.5],
  ["locationInfographicModalActionButtonTextColor", "secondary.300", 3],
  ["onboardingButtonTextColor", "primary.100", 3],
  ["secondary.300", "mobileAppAuthBg", 3],
  ["secondary.300", "podBackground", 3],
  ["menuDetailAccordionTextColor", "nonExpandedAccordionBackground", 4],
  ["categoriesText", "menuLinearGradientStartColor", 4],
  ["inActiveCategoriesText", "menuLinearGradientStartColor", 3.5],
];

test.each(Object.entries(themes))("%s: text can be read on its ground", (_name, theme) => {
  const weak = textOnGround
    .map(([text, ground, atLeast]) => ({
      pair: `${text} on ${ground}`,
      atLeast,
      is: contrast(literal(theme.colors, text), literal(theme.colors, ground)),
    }))
    .filter(({ is, atLeast }) => !(is >= atLeast));
  expect(weak).toEqual([]);
});
