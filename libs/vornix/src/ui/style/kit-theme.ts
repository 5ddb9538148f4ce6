/*
 * Supplies the values that apply where a theme sets none of its own. `completeTheme` merges other
 * themes over this one step by step, so a step removed here also disappears from themes that don't
 * define it. Shadows differ: a theme's shadow replaces the whole entry of that name. The spacing
 * steps are computed once, and both `space` and `sizes` start from them.
 */
import type { Theme } from "./theme-types";

/**
 * Sets the `shadow` properties for iOS and `elevation` for Android, which ignores the offset and
 * the radius.
 */
const shadow = (height: number, radius: number, opacity: number, elevation: number) => ({
  shadowColor: "#000000",
  shadowOffset: { width: 0, height },
  shadowOpacity: opacity,
  shadowRadius: radius,
  elevation,
});

const STEP = 4;

/**
 * Steps of the scale for paddings, margins and sizes, in units of 4 points. Other numbers are
 * points.
 */
const steps = [
  0, 0.5, 1, 1.5, 2, 2.5, 3, 3.5, 4, 5, 6, 7, 8, 9, 10, 12, 16, 20, 24, 32, 40, 48, 56, 64, 72, 80,
  96,
];
/**
 * Each step gets a negative twin: 0.5 yields "-0.5": -2 and "0.5": 2. For 0 both keys are "0",
 * because `String(-0)` has no sign, so the positive entry must come second to replace -0 with 0.
 */
const space = Object.fromEntries(
  steps.flatMap((step) => [
    [String(-step), -step * STEP],
    [String(step), step * STEP],
  ]),
);

/** The default theme, which every brand's theme extends. */
export const kitTheme = {
  colors: {
    white: "#FFFFFF",
    black: "#000000",
    red: {
      50: "#FEF2F2",
      100: "#FEE2E2",
      200: "#FECACA",
      300: "#FCA5A5",
      400: "#F87171",
      500: "#EF4444",
      600: "#DC2626",
      700: "#B91C1C",
      800: "#991B1B",
      900: "#7F1D1D",
    },
    gray: {
      50: "#FAFAFA",
      100: "#F4F4F5",
      200: "#E4E4E7",
      300: "#D4D4D8",
      400: "#A1A1AA",
      500: "#71717A",
      600: "#52525B",
      700: "#3F3F46",
      800: "#27272A",
      900: "#18181B",
    },
    // Keeps buttons distinguishable if a theme defines no colours.
    primary: { 50: "#27272A", 75: "#3F3F46", 100: "#52525B" },
    secondary: { 300: "#52525B" },
  },
  fonts: {},
  fontConfig: {},
  shadows: {
    none: {},
    0: shadow(1, 1, 0.18, 1),
    1: shadow(1, 1.4, 0.2, 2),
    2: shadow(1, 2.2, 0.22, 3),
    3: shadow(2, 2.6, 0.23, 4),
    4: shadow(2, 3.8, 0.25, 5),
    5: shadow(3, 4.6, 0.27, 6),
    6: shadow(3, 4.6, 0.29, 7),
    7: shadow(4, 4.6, 0.3, 8),
    8: shadow(4, 5.4, 0.32, 9),
    9: shadow(5, 6.2, 0.34, 10),
  },
  space: { ...space, "2xs": 2, xs: 4, sm: 8, md: 12, lg: 16, xl: 20, "2xl": 24 },
  sizes: { ...space, full: "100%" },
  fontSizes: {
    "2xs": 10,
    xxs: 10,
    xs: 12,
    sm: 14,
    md: 16,
    lg: 18,
    xl: 20,
    "2xl": 24,
    "3xl": 32,
    "4xl": 48,
  },
  fontWeights: {
    hairline: 100,
    thin: 200,
    light: 300,
    normal: 400,
    medium: 500,
    semibold: 600,
    bold: 700,
    extrabold: 800,
    black: 900,
  },
  letterSpacings: { xs: -0.1 },
  lineHeights: {},
  radii: { none: 0, sm: 4, md: 8, lg: 12, xl: 16, full: 9999 },
  breakpoints: { base: 0, sm: 480, md: 768, lg: 992, xl: 1280 },
} satisfies Theme;
