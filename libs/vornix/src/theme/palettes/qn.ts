/*
 * Builds one brand's palette, with square corners and tinted pages, and passes it to
 * `createPalette`. Colours that differ on the web stand a second time in the `web` section: the
 * close icon of the preferred location is white in general, but "primary.100" there. Text variants
 * start from `kitTexts`, and small records such as `headline` and `hint` are spread over them. The
 * order of these spreads decides which value remains.
 */
import type { SlotProps } from "vornix/ui/style/theme-types";
import { fontConfig, fonts } from "../qn/fonts";
import { palette } from "../qn/palette";
import { web } from "../qn/web";
import { createPalette } from "./create-palette";
import { buttonSizes } from "./shared/buttons";
import { itemName, itemProperty } from "./shared/cart-texts";
import { tintedPages } from "./shared/colors";
import { headerLinks } from "./shared/header-links";
import { kitTexts, steps } from "./shared/kit-texts";
import { locationPicker, restaurantRow } from "./shared/location-picker";

/**
 * "extrabold" reaches only `heading2` in the end, since `displayFont` resets the weight of
 * `heading1` and `heading3`.
 */
const texts = kitTexts({
  heading: "extrabold",
  title: "normal",
  subTitle: "medium",
  text: "normal",
  link: "normal",
  button: "normal",
});

/**
 * Must be spread after the kit's headings, or their "extrabold" would replace this "normal"
 * weight.
 */
const displayFont = { fontFamily: "sortsMillGoudy", fontWeight: "normal" };
/**
 * Tightens narrow windows only: the kit's line height goes from "2xl" to "xl" there, and stays
 * "3xl" in wide ones.
 */
const headline = { lineHeight: steps("xl", "3xl") };
/**
 * Makes tooltips and errors larger in wide windows, "lg" instead of the kit's "md". Narrow ones
 * keep "sm".
 */
const hint = { fontSize: steps("sm", "lg") };
/**
 * The weight holds for both button sizes, but the spacing only for `lg`, because `buttonSizes`
 * sets the spacing of `sm` itself.
 */
const label = { fontWeight: "normal", letterSpacing: "xs" };

/**
 * The names in `fontWeights` give meaning to weights used further down, so "regular" on a button's
 * label is 300. The row `reservationLocationItemHStack` is built again with `restaurantRow(0)`,
 * the same base that `locationPicker` uses, in order to add a background: white in narrow windows
 * and "background.200" from `md` on.
 */
export const theme = createPalette({
  scales: palette.scales,
  fonts,
  fontConfig,
  web: {
    colors: {
      preferredLocationCloseButtonIconColor: "primary.100",
      reservationLocationModalMobHeaderBg: "background.200",
      themeSectionSeparator: "#D6D6D6",
    },
    fontConfig: web.fontConfig,
  },
  fontWeights: { thin: 100, extralight: 200, regular: 300 },
  corners: "square",
  surfaces: tintedPages,
  colors: {
    globalBannerBg: "#131313",
    themeSectionSeparator: "#C7C0AA",
    emptyCartHeaderBgColor: "#DED4C6",
    errorModalHeaderBg: "#EEE4C7",
    hamburgerMenuBgColor: "secondary.75",
    locationDropdownBg: "#DED4C6",
    preferredLocationCloseButtonBg: "transparent",
    preferredLocationCloseButtonHover: "transparent",
    preferredLocationCloseButtonIconColor: "#FFFFFF",
    preferredLocationModalContentColor: "#FFFFFF",
    reservationLocationModalDeskHeaderBg: "background.200",
    reservationLocationModalMobHeaderBg: "#000000",
    selectedOrderTypeBorderColor: "primary.400",

    cartItemActionBtn: "#867148",
    outletLocationRestText: "primary.100",
    cartItemTitle: "#3B3734",
    cartItemQuantityColor: "#54301A",
    cartQuantityTextColor: "#54301A",
    cartCheckoutButtonLinearGradientStart: "transparent",
    cartCheckoutButtonLinearGradientEnd: "transparent",
    itemAddToCartPopupBackgroundMobile: "background.200",
  },
  slots: [
    headerLinks({ color: "primary.100" }),
    locationPicker({ ground: "background.200", title: "#FFFFFF" }),
    {
      Button: {
        baseStyle: { _text: { fontWeight: "regular" } },
        sizes: buttonSizes(label),
        variants: {
          cartItemActionButton: { _text: { _web: { fontSize: "18px" } } },
          changeLocationLink: { _text: { lineHeight: 7 } },
          ghost: { _hover: { bg: "transparent" } },
          link: { _text: { fontSize: "lg", fontWeight: 400, lineHeight: 7 } },
          solid: { _text: { fontWeight: "normal" } },
        },
      },
      HStack: {
        variants: {
          reservationLocationItemHStack: {
            ...restaurantRow(0),
            bg: { base: "#FFFFFF", md: "background.200" },
          },
        },
      },
      Input: { baseStyle: { borderRadius: 0, fontFamily: "Lato-Regular" } },
      Text: {
        variants: {
          ...texts,
          heading1: { ...texts.heading1, ...headline, ...displayFont },
          heading2: { ...texts.heading2, ...headline },
          heading3: { ...texts.heading3, ...displayFont, textTransform: "uppercase" },
          tooltip: { ...texts.tooltip, ...hint },
          error: { ...texts.error, ...hint },
          cartItemCancelText: { fontSize: 13 },
          cartItemRemoveText: { fontSize: 13 },
          // A function, because `itemName` needs the flag for the width on the web: "100%" in the
          // order details, otherwise "164px". The colour, size and weight are the same in both
          // places.
          cartItemMenuName: ({ inOrderDetails }: SlotProps) => ({
            ...itemName(inOrderDetails),
            color: "#000000",
            fontSize: 17,
            fontWeight: 700,
          }),
          cartItemMenuPropertyName: { ...itemProperty, color: "#3B3734" },
          cartMessageText: { fontWeight: 200 },
          checkoutNoOfItems: { fontSize: "xs", _web: { pt: 2 } },
          checkoutPriceText: { fontSize: 22 },
          emptyCartText: { fontWeight: 200 },
          reservationLocationModalHeaderText: { _web: { color: "#000000" } },
          reservtionPredferedLocationCardAddress: { color: "#303030", fontWeight: 400 },
        },
      },
    },
  ],
});
