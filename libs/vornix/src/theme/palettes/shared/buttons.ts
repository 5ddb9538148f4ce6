/*
 * Holds the button variants that palettes start from, and builds the two button sizes for a brand.
 * `sharedComponents` spreads `buttons` into its own variants, while each palette calls
 * `buttonSizes` with its label style and, if needed, its own padding.
 */
import type { StyleRecord } from "vornix/ui/style/style-types";
import { onPhones } from "../../on-phones";
import type { Slots } from "../../shared/slots";
import { steps } from "./kit-texts";

const capitals = { textAlign: "center", textTransform: "uppercase" } satisfies StyleRecord;
const bare = { bg: "transparent" } satisfies StyleRecord;

/**
 * Keeps border and label in one colour, so that the states of `outline` can't drift apart. The
 * type admits only steps of the primary scale.
 */
const outlined = (color: `primary.${number}`) =>
  ({ bg: "light.200", borderColor: color, _text: { color } }) satisfies StyleRecord;

/**
 * `opacity: 1` on disabled buttons means that the paler "primary.150" alone marks the state.
 */
export const buttons = {
  solid: {
    bg: "primary.100",
    _disabled: { bg: "primary.150", opacity: 1 },
    _hover: { bg: "primary.75" },
    _pressed: { bg: "primary.50" },
    _text: { color: "light.200", textAlign: "center" },
  },
  outline: {
    ...outlined("primary.100"),
    borderWidth: 1,
    _disabled: { ...outlined("primary.150"), opacity: 1 },
    _hover: outlined("primary.75"),
    _pressed: outlined("primary.50"),
  },
  ghost: { _hover: { bg: "background.100" }, _pressed: bare },
  link: {
    _pressed: bare,
    _text: {
      ...capitals,
      color: "primary.100",
      fontFamily: "heading",
      fontSize: "md",
      letterSpacing: -0.3,
      lineHeight: 6,
    },
  },
  changeLocationLink: {
    mt: 0.5,
    p: 0,
    _hover: { _text: { textDecoration: "underline" } },
    _pressed: bare,
    _text: { ...capitals, fontSize: "xs", fontWeight: 400, letterSpacing: -0.3, lineHeight: 6 },
  },
  cartItemActionButton: {
    _text: {
      color: "cartItemActionBtn",
      fontSize: 13,
      fontWeight: 600,
      lineHeight: 5,
      textTransform: "uppercase",
      ...onPhones({ fontWeight: 400 }),
    },
  },
  cartItemRemoveBtn: {
    bg: "secondary.300",
    borderColor: "secondary.300",
    borderWidth: 1,
    _text: {
      color: "white",
      fontSize: "xs",
      fontWeight: 400,
      lineHeight: 4,
      textTransform: "uppercase",
    },
  },
  addMoreItemsButton: { py: 4, width: "100%", _web: { py: 2 } },
  locationTextBtn: { ...bare, m: 0, mb: 1.5, p: 0, _focus: bare, _hover: bare, _pressed: bare },
} satisfies Slots;

const evenPadding = { sm: { py: "10px" }, lg: { py: [15, 15, 14, 14] } } satisfies Record<
  string,
  StyleRecord
>;

/**
 * `label` is spread after the default size and line height, so it can replace them. In `sm` the
 * spacing "md" comes last and wins: a label with "sm" spacing gets it only in `lg`. A given
 * `padding` replaces the default as a whole, and a size it lacks gets no vertical padding.
 */
export const buttonSizes = (
  label: StyleRecord,
  padding: Record<string, StyleRecord> = evenPadding,
) => ({
  sm: {
    ...padding.sm,
    px: 10,
    _text: {
      fontSize: steps("sm", "md"),
      lineHeight: steps("xs", "md"),
      ...label,
      letterSpacing: "md",
    },
  },
  lg: {
    ...padding.lg,
    px: 10,
    _text: { fontSize: steps("md", "lg"), lineHeight: steps("sm", "lg"), ...label },
  },
});
