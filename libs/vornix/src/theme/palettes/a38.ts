import type { SlotProps } from "vornix/ui/style/theme-types";
import { fontConfig, fonts } from "../a38/fonts";
import { palette } from "../a38/palette";
import { createPalette } from "./create-palette";
import { buttonSizes } from "./shared/buttons";
import { headerLinks } from "./shared/header-links";
import { kitTexts, steps } from "./shared/kit-texts";
import { locationPicker } from "./shared/location-picker";

const texts = kitTexts({
  heading: "bold",
  title: "regular",
  subTitle: "medium",
  text: "light",
  link: "regular",
  button: "regular",
});

const display = { fontFamily: "a38", fontWeight: "extrabold" };
const rowAction = { fontSize: 13, fontWeight: 500 };

export const theme = createPalette({
  scales: {
    ...palette.scales,
    light: { 50: "#70695C", 75: "#70695C", 100: "#70695C", 125: "#989182" },
  },
  fonts,
  fontConfig,
  fontWeights: { thin: 100, extralight: 200, regular: 400 },
  corners: "square",
  colors: {
    globalBannerBg: "background.100",
    globalBannerText: palette.roles.text,
    themeTextColor: "light.125",
    emptyCartHeaderBgColor: "#F2EFEA",
    preferredLocationCloseButtonBg: "#F3F4EA",
    preferredLocationCloseButtonHover: "#A8AD00",
    preferredLocationCloseButtonIconColor: "#040101",
    preferredLocationModalContentColor: "#FFFFFF",
    reservationLocationModalDeskHeaderBg: "#FFFFFF",
    reservationLocationModalMobHeaderBg: "#FFFFFF",
    selectedStateColor: "#2A2C25",

    itemIsForName: "#282C25",
    cartItemTitle: "light.125",
    cartItemQuantityColor: "#54301A",
    cartQuantityTextColor: "#54301A",
    cartNoOfItemsText: "#B31900",
    orderDetailsCartItemPrice: "light.100",
  },
  slots: [
    headerLinks({ color: "light.125", fontSize: "sm" }),
    locationPicker({ ground: "background.100", title: "#282C25" }),
    {
      Button: {
        baseStyle: { _text: { fontWeight: "regular" } },
        sizes: buttonSizes({ fontWeight: "regular", letterSpacing: "xs" }),
        variants: {
          cartItemActionButton: { _text: { fontWeight: 500 } },
          changeLocationLink: { _text: { fontSize: "xs" } },
          link: { _text: { fontWeight: 600 } },
          solid: { _text: { fontWeight: "medium" } },
        },
      },
      Input: { baseStyle: { borderRadius: 0, fontFamily: "Barlow-Regular" } },
      Pressable: { variants: { reservationLocationSelectionBtn: { px: 6 } } },
      Text: {
        variants: {
          ...texts,
          heading1: { ...texts.heading1, ...display, fontSize: steps("3xl", "4xl") },
          heading3: { ...texts.heading3, ...display, fontSize: 28, textTransform: "capitalize" },
          buttonL: { ...texts.buttonL, fontSize: "md" },
          headerText: { color: "primary.100", fontSize: 32, fontWeight: 300 },
          addMoreItemsText: { fontWeight: 600 },
          cartItemCancelText: rowAction,
          cartItemRemoveText: rowAction,
          cartItemMenuName: ({ inOrderDetails }: SlotProps) => ({
            color: inOrderDetails ? "light.100" : "menuItemNameColor",
            fontSize: 17,
            fontWeight: 500,
          }),
          cartItemMenuPropertyName: ({ inOrderDetails }: SlotProps) => ({
            color: inOrderDetails ? "light.100" : "light.125",
          }),
          checkoutNoOfItems: { fontSize: "xs", pt: 2, _web: { pt: "6px" } },
          checkoutPriceText: { fontSize: 22 },
          emptyCartText: { fontSize: "lg", lineHeight: 6 },
        },
      },
    },
  ],
});
