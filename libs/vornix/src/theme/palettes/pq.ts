/*
 * Builds one brand's palette by handing its scales, fonts, colours and slot styles to
 * `createPalette`. The general texts come from `kitTexts` and are spread first, so the entries
 * after them replace single styles while keeping the rest of each record. `cartTexts` is the
 * export of `../shared/text/cart`, not the one of the same name in `./shared/cart-texts`.
 */
import type { SlotProps } from "vornix/ui/style/theme-types";
import { fontConfig, fonts } from "../pq/fonts";
import { palette } from "../pq/palette";
import { cartTexts } from "../shared/text/cart";
import { createPalette } from "./create-palette";
import { buttonSizes } from "./shared/buttons";
import { itemProperty } from "./shared/cart-texts";
import { headerLinks } from "./shared/header-links";
import { kitTexts, steps } from "./shared/kit-texts";
import { mapSearch, roundedChoices } from "./shared/optional-slots";
import { pictures } from "./shared/pictures";

/**
 * These weights are starting values: `link` is "normal" here, but the `link` variant below raises
 * it to "medium", which leaves "normal" to `hyperlink` alone.
 */
const texts = kitTexts({
  heading: "extrabold",
  title: "normal",
  subTitle: "extrabold",
  text: "light",
  link: "normal",
  button: "normal",
});

/**
 * Takes the place of the even padding in `buttonSizes`, so both sizes must be present. The label
 * sits lower than the middle: at `lg` there is 17 or 15 above it and 13 below.
 */
const padding = {
  sm: { paddingBottom: ["9px", "9px", 2, 2], paddingTop: [11, 11, "12px", "12px"] },
  lg: { paddingBottom: 13, paddingTop: [17, 17, 15, 15] },
};

export const theme = createPalette({
  scales: palette.scales,
  fonts,
  fontConfig,
  surfaces: {
    background: { OptionTileSelected: "secondary.125" },
    separator: { activeLineStroke: "secondary.50" },
  },
  colors: {
    globalBannerBg: "#532A43",
    emptyCartHeaderBgColor: "background.400",
    cartHeaderOrderType: "black",
    cartItemQuantityColor: "secondary.125",
    itemAddToCartPopupBackground: "secondary.125",
    menuItemNameColor: "light.50",
    outletLocationItemIconText: "#FFFFFF",
    searchThisAreaBg: "primary.100",
    selectedOrderTypeBorderColor: "secondary.125",
  },
  slots: [
    mapSearch,
    roundedChoices,
    pictures,
    headerLinks({ color: "secondary.200" }),
    {
      Button: {
        baseStyle: { _text: { fontWeight: "light" } },
        sizes: buttonSizes({ letterSpacing: "sm" }, padding),
        variants: {
          cartItemActionButton: { _text: { fontWeight: 400 } },
          changeLocationLink: { _text: { lineHeight: 7 } },
          link: {
            _text: { color: "secondary.200", fontSize: "lg", fontWeight: 400, lineHeight: 7 },
          },
        },
      },
      Input: { baseStyle: { fontFamily: "pq_brotherregular" } },
      ModalBody: { variants: { errorDialogModalBody: { fontFamily: "pq_brotherlight" } } },
      Text: {
        variants: {
          ...texts,
          buttonL: { ...texts.buttonL, lineHeight: steps("sm", "2xl") },
          heading3: { ...texts.heading3, letterSpacing: steps("xs", "sm"), lineHeight: "lg" },
          link: { ...texts.link, fontWeight: "medium" },
          cartHeaderOrderType: cartTexts.cartHeaderOrderType,
          cartItemMenuName: cartTexts.cartItemMenuName,
          // A function, because the size depends on where the item is shown: 12 in the order
          // details, and 15 when the flag is false or absent. `fontSize` follows the spread so
          // that it wins over a size in `itemProperty`.
          cartItemMenuPropertyName: ({ inOrderDetails }: SlotProps) => ({
            ...itemProperty,
            fontSize: inOrderDetails ? 12 : 15,
          }),
          numberOfCartItems: { fontWeight: 400, height: "60%" },
        },
      },
    },
  ],
});
