/*
 * Builds the general text styles of a palette from six font weights. Sizes, spacing and colours
 * are the same for all brands, and the colours are names on the brand's scales. Palettes spread
 * the result into their `Text` variants and then replace single entries.
 */
import type { StyleRecord } from "vornix/ui/style/style-types";

/**
 * Without undefined, so a brand must choose each weight and none is left out unnoticed.
 */
type Weight = NonNullable<StyleRecord["fontWeight"]>;

interface Weights {
  heading: Weight;
  title: Weight;
  subTitle: Weight;
  text: Weight;
  link: Weight;
  button: Weight;
}

/** Returns one value for narrow windows, and another for wide ones. */
export const steps = (base: number | string, lg: number | string) => ({ base, lg });

const large = { fontSize: steps("md", "xl"), letterSpacing: "md", lineHeight: steps("md", "xl") };
/**
 * One step below `large`. Its "md" spacing is a default that `buttonM` replaces with "xs" after
 * the spread.
 */
const medium = { fontSize: steps("sm", "md"), letterSpacing: "md", lineHeight: steps("xs", "md") };

/** The general text styles of web pages. */
export function kitTexts({ heading, title, subTitle, text, link, button }: Weights) {
  // Shared by the first two headings, which differ only in colour. `heading3` has the same weight
  // but fixed sizes.
  const headline = {
    fontSize: steps("2xl", "3xl"),
    fontWeight: heading,
    letterSpacing: "sm",
    lineHeight: steps("2xl", "3xl"),
  };
  const body = { ...large, fontWeight: text };
  const note = { ...medium, fontWeight: text };
  // `satisfies` checks the records and still keeps the exact keys, so a palette can write
  // `texts.heading3` and a misspelt key is a type error. The weight of `display` is fixed at
  // "normal" and follows none of the arguments. `link` has no colour, unlike `hyperlink`, so a
  // palette can add one.
  return {
    heading1: { ...headline, color: "light.50" },
    heading2: { ...headline, color: "secondary.125" },
    heading3: {
      color: "light.50",
      fontSize: "xl",
      fontWeight: heading,
      letterSpacing: "sm",
      lineHeight: "2xl",
    },
    display: {
      color: "secondary.100",
      fontFamily: "heading",
      fontSize: steps("2xl", "5xl"),
      fontWeight: "normal",
      letterSpacing: "sm",
      lineHeight: steps("xl", "4xl"),
    },
    title: {
      color: "light.75",
      fontSize: steps("lg", "2xl"),
      fontWeight: title,
      letterSpacing: "md",
      lineHeight: steps("lg", "xl"),
    },
    subTitle: {
      color: "primary.100",
      fontSize: steps("md", "xl"),
      fontWeight: subTitle,
      letterSpacing: "md",
      lineHeight: steps("sm", "md"),
    },
    textL_Dark: { ...body, color: "light.75" },
    textL_Light: { ...body, color: "light.125" },
    textM_Dark: { ...note, color: "light.75" },
    textM_Light: { ...note, color: "light.125" },
    tooltip: { ...note, color: "light.200" },
    error: { ...note, color: "error.50" },
    buttonL: {
      color: "light.200",
      fontSize: steps("md", "lg"),
      fontWeight: button,
      letterSpacing: "xs",
      lineHeight: steps("sm", "lg"),
    },
    buttonM: { ...medium, color: "primary.100", fontWeight: button, letterSpacing: "xs" },
    caption: {
      color: "light.100",
      fontSize: steps("xs", "sm"),
      fontWeight: text,
      letterSpacing: "md",
      lineHeight: "xs",
    },
    link: { ...medium, fontWeight: link },
    hyperlink: { ...medium, color: "primary.100", fontWeight: link },
  } satisfies Record<string, StyleRecord>;
}
