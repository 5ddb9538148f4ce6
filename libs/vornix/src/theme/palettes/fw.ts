import type { SlotProps } from "vornix/ui/style/theme-types";
import { fontConfig, fonts } from "../fw/fonts";
import { palette } from "../fw/palette";
import { createPalette } from "./create-palette";
import { buttonSizes } from "./shared/buttons";
import { itemName, itemProperty } from "./shared/cart-texts";
import { headerLinks } from "./shared/header-links";
import { kitTexts, steps } from "./shared/kit-texts";
import { mapSearch, roundedChoices } from "./shared/optional-slots";

const texts = kitTexts({
  heading: "bold",
  title: "light",
  subTitle: "bold",
  text: "light",
  link: "light",
  button: "normal",
});

export const theme = createPalette({
  scales: { ...palette.scales, light: { 50: "#2D2926" } },
  fonts,
  fontConfig,
  surfaces: { background: { DetailSection: "info.25", faqsPageFill: "secondary.75" } },
  colors: {
    globalBannerBg: "primary.100",
    cartItemOption: "#030000",
    cartItemQuantityColor: "#A0532C",
    itemIsForName: "#332C28",
    outletLocationItemIconText: "#FFFFFF",
    searchThisAreaBg: "#F1844D",
  },
  slots: [
    mapSearch,
    roundedChoices,
    headerLinks({ color: "primary.100", fontFamily: "headingSecondary", fontSize: "14px" }),
    {
      Button: {
        baseStyle: { _text: { fontWeight: "light" } },
        sizes: buttonSizes({ fontWeight: "normal", letterSpacing: "sm" }),
        variants: {
          link: { _text: { fontWeight: 600 } },
          solid: { _text: { fontWeight: "normal" } },
        },
      },
      Input: { baseStyle: { fontFamily: "Roboto-Regular" } },
      Text: {
        variants: {
          ...texts,
          heading3: { ...texts.heading3, letterSpacing: steps("xs", "sm"), lineHeight: "lg" },
          buttonL: { ...texts.buttonL, lineHeight: steps("sm", "2xl") },
          headerText: { color: "light.200" },
          phoneNumberText: {
            color: "#544940",
            fontFamily: "body",
            fontSize: "xs",
            fontWeight: 300,
          },
          cartItemMenuName: ({ inOrderDetails }: SlotProps) => ({
            ...itemName(inOrderDetails),
            color: "menuItemNameColor",
            fontSize: 17,
            fontWeight: 600,
          }),
          cartItemMenuPropertyName: itemProperty,
        },
      },
    },
  ],
});
