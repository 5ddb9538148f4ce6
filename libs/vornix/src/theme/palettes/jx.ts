import { fontConfig, fonts } from "../jx/fonts";
import { palette } from "../jx/palette";
import { createPalette } from "./create-palette";
import { buttonSizes } from "./shared/buttons";
import { onDarkHeader, tintedPages } from "./shared/colors";
import { headerLinks } from "./shared/header-links";
import { kitTexts, steps } from "./shared/kit-texts";
import { locationPicker } from "./shared/location-picker";

const texts = kitTexts({
  heading: "semibold",
  title: "medium",
  subTitle: "medium",
  text: "thin",
  link: "thin",
  button: "medium",
});

const headline = { fontSize: steps("2xl", "4xl"), lineHeight: steps("xl", "4xl") };
const hint = { fontSize: steps("sm", "lg") };
const rowAction = { fontSize: 13, fontWeight: 500 };

export const theme = createPalette({
  scales: palette.scales,
  fonts: { ...fonts, headingSecondary: "TradeGothicLTStd-ExtraBold" },
  fontConfig,
  fontSizes: { "3xl": 28, "4xl": 32 },
  corners: "square",
  surfaces: { ...tintedPages, background: { ...tintedPages.background, DetailSection: "info.25" } },
  colors: {
    ...onDarkHeader,
    globalBannerBg: "#000000",
    globalMessageBannerPadding: 2,
    headerBackground: "#000000",
    themeTextColor: "#989182",
    emptyCartHeaderBgColor: "#F2EFEA",
    errorModalHeaderBg: "#FFFFFF",
    preferredLocationCloseButtonBg: "transparent",
    preferredLocationCloseButtonHover: "#000000",
    preferredLocationCloseButtonIconColor: "#FFFFFF",
    preferredLocationModalContentColor: "#F6F6F6",
    reservationLocationModalDeskHeaderBg: "#000000",
    reservationLocationModalLogo: "#FFFFFF",
    reservationLocationModalMobHeaderBg: "#303030",
    selectedStateColor: "light.50",

    itemIsForName: "#282C25",
    cartItemTitle: "#989182",
    cartItemQuantityColor: "#54301A",
    cartQuantityTextColor: "#54301A",
    cartNoOfItemsText: "#B31900",
  },
  slots: [
    headerLinks({ color: "white", fontSize: "sm", pt: 1 }),
    locationPicker({ ground: "#FFFFFF", title: "#FFFFFF" }),
    {
      Button: {
        baseStyle: { _text: { fontWeight: "normal" } },
        sizes: buttonSizes({ fontWeight: "medium", letterSpacing: "xs" }),
        variants: {
          cartItemActionButton: { _text: { fontWeight: 500 } },
          changeLocationLink: { _text: { fontSize: "xs" } },
          link: { _text: { fontWeight: 600 } },
          solid: { _text: { fontWeight: "medium" } },
        },
      },
      Input: { baseStyle: { fontFamily: "TradeGothicLTStd-Light" } },
      ModalHeader: { variants: { errorDialogModalHeader: { borderTopRadius: 8 } } },
      Pressable: {
        variants: { reservationLocationSelectionBtn: { px: 6, _text: { color: "red.100" } } },
      },
      Text: {
        variants: {
          ...texts,
          heading1: { ...texts.heading1, ...headline },
          heading2: { ...texts.heading2, ...headline, color: "primary.100" },
          title: { ...texts.title, fontSize: steps("lg", "3xl") },
          tooltip: { ...texts.tooltip, ...hint },
          error: { ...texts.error, ...hint },
          headerText: { fontSize: 32, fontWeight: 300 },
          addMoreItemsText: { fontWeight: 600 },
          cartItemCancelText: rowAction,
          cartItemRemoveText: rowAction,
          cartItemMenuName: { color: "menuItemNameColor", fontSize: 17, fontWeight: 500 },
          cartItemMenuPropertyName: { color: "#989182" },
          checkoutNoOfItems: { fontSize: "xs", pt: 2, _web: { pt: "6px" } },
          checkoutPriceText: { fontSize: 22 },
          emptyCartText: { fontSize: "lg", lineHeight: 6 },
          errorDialogBoxTitle: { fontWeight: 600 },
          numberOfCartItems: { pt: 1 },
          reservationLocationSelectCTAText: { fontWeight: 500, pt: 1 },
        },
      },
    },
  ],
});
