import { expect, test } from "vitest";
import { ThemeRegistry } from "../theme-registry";
import type { ColorToken } from "./color-tokens";
import { contrast } from "./contrast";

const { base: _base, ...themes } = ThemeRegistry;

const textOnGround: [text: ColorToken, ground: ColorToken, atLeast: number][] = [
  ["themeTextColor", "mobileAppAuthBg", 4.5],
  ["themeTextColor", "podBackground", 4.5],
  ["themeGrey", "mobileAppAuthBg", 4.5],
  ["themeGrey", "podBackground", 4.5],
  ["themeGrey", "role.panel", 4.5],
  ["role.error", "role.page", 4.5],
  ["role.error", "role.card", 4.5],
  ["moreHeaderTitleTextColor", "customMobileHeaderBG", 4.5],
  ["themeErrorTextColor", "themeErrorColor", 4.5],
  ["tooltipTextColor", "menuListTooltipBg", 4.5],
  ["locationInfographicModalActionButtonTextColor", "secondary.300", 3],
  ["onboardingButtonTextColor", "primary.100", 3],
  ["secondary.300", "mobileAppAuthBg", 3],
  ["secondary.300", "podBackground", 3],
  ["menuDetailAccordionTextColor", "nonExpandedAccordionBackground", 4.5],
  ["categoriesText", "menuLinearGradientStartColor", 4.5],
  ["inActiveCategoriesText", "menuLinearGradientStartColor", 4.5],
];

test.each(Object.entries(themes))("%s: texts are readable on their backgrounds", (_name, theme) => {
  const weak = textOnGround
    .map(([text, ground, atLeast]) => ({
      pair: `${text} on ${ground}`,
      atLeast,
      is: contrast(theme, text, ground),
    }))
    .filter(({ is, atLeast }) => !(is >= atLeast));
  expect(weak).toEqual([]);
});
