/*
 * Assembles the component styles that palettes have in common, from the records of the shared
 * theme files and from the buttons and cart texts beside it. A function does this instead of a
 * constant, and `buttons` and `cartTexts` are spread into new `variants` objects, so a variant
 * replaced for one brand doesn't show up in the next. Where a record gets a `_web` part here, that
 * part replaces any `_web` of the spread record as a whole, because spreads aren't deep.
 */
import type { StyleRecord } from "vornix/ui/style/style-types";
import { accordionBase, accordionSummaryBase } from "../../shared/accordions";
import { boxes } from "../../shared/boxes";
import { rows } from "../../shared/containers";
import { tooltipBase } from "../../shared/overlays";
import { orderingPressables } from "../../shared/pressables/ordering";
import { borderRadiusValue } from "../../shared/slot-radii";
import { buttons } from "./buttons";
import { cartTexts } from "./cart-texts";

/**
 * Gives the phone number and the location the same size. `headerLinks` has entries for both of
 * these variants, so a brand's link style reaches them together.
 */
const headerLink = { fontSize: "xs" } satisfies StyleRecord;

/**
 * Returns the styles that all palettes share. Each call returns a new object, because `mergeBrand`
 * changes it for a brand.
 */
export const sharedComponents = () => ({
  Accordion: { baseStyle: accordionBase, variants: {} },
  AccordionSummary: { baseStyle: accordionSummaryBase, variants: {} },
  Box: {
    variants: {
      brandLogoMobileDimensions: {
        ...boxes.brandLogoMobileDimensions,
        _web: { height: "50px", width: "166px" },
      },
      minimalLocationListSelectBox: boxes.minimalLocationListSelectBox,
    },
  },
  Button: {
    baseStyle: {
      alignItems: "center",
      borderRadius: "md",
      flexDirection: "row",
      justifyContent: "center",
      _focusVisible: { boxShadow: "none" },
    },
    variants: { ...buttons },
  },
  HStack: {
    variants: {
      brandHeaderDesktop: { _web: { position: "static" } },
      cartItemButtonsContainer: rows.cartItemButtonsContainer,
      checkoutBtn: { ...rows.checkoutBtn, borderRadius: "md", _web: { height: "60px" } },
    },
  },
  Image: {
    variants: {
      cartItemImage: { borderRadius: "md", height: 70, width: 100, _web: { height: "71px" } },
    },
  },
  Input: { sizes: { md: { fontSize: { base: "sm", lg: "md" } } }, variants: {} },
  ModalHeader: { variants: { errorDialogModalHeader: { borderTopRadius: "md" } } },
  Pressable: {
    variants: {
      borderRadiusValue,
      minimalLocationListSelectBtn: orderingPressables.minimalLocationListSelectBtn,
    },
  },
  Text: {
    variants: {
      ...cartTexts,
      btnText: { fontWeight: 400 },
      locationText: { ...headerLink, textDecoration: "underline" },
      phoneNumberText: headerLink,
    },
  },
  Tooltip: { baseStyle: tooltipBase, variants: {} },
});
