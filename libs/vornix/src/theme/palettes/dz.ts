import type { SlotProps } from "vornix/ui/style/theme-types";
import { fontConfig, fonts } from "../dz/fonts";
import { palette } from "../dz/palette";
import { createPalette } from "./create-palette";
import { buttonSizes } from "./shared/buttons";
import { itemName, itemProperty } from "./shared/cart-texts";
import { onDarkHeader } from "./shared/colors";
import { headerLinks } from "./shared/header-links";
import { kitTexts, steps } from "./shared/kit-texts";
import { mapSearch, roundedChoices } from "./shared/optional-slots";

const texts = kitTexts({
  heading: "semibold",
  title: "normal",
  subTitle: "light",
  text: "regular",
  link: "normal",
  button: "medium",
});

const narrow = { fontFamily: "headingSecondary", fontSize: steps("3xl", "5xl") };

export const theme = createPalette({
  scales: { ...palette.scales, light: { 50: "#2D2926" } },
  fonts,
  fontConfig,
  fontSizes: { "4xl": 36, "5xl": 38 },
  fontWeights: { light: 200, regular: 300 },
  surfaces: { background: { Header: "secondary.125", header: "secondary.125" } },
  colors: {
    ...onDarkHeader,
    globalBannerBg: "primary.100",
    headerBackground: "#212020",
    headerBackgroundTop: "#020001",
    emptyCartHeaderBgColor: "#D7D2CB",
    cartItemActionBtn: "secondary.300",
    itemAddToCartPopupBackground: "primary.100",
    itemIsFor: "#8A8A8A",
    itemIsForName: "#020001",
    disableJoinWaitlistColor: "#C6C6C6",
    outletLocationItemIconText: "#FFFFFF",
    searchThisAreaBg: "primary.100",
    searchCurrentLocation: "primary.100",
    searchResultsName: "light.75",
    locationSearchTitle: "#2A2C25",
    locationSearchSubTitle: "#2A2C25",
    locationSearchActiveTab: "primary.100",
    locationSearch3Tabs: "#E5E4E0",
    locationSearchActive3Tab: "secondary.300",
    locationSearchActive3TabTextColor: "#FFFFFF",
    locationSearchInActive3TabTextColor: "light.100",
    searchBarBackgroundForThreeTabs: "#F2F0F0",
  },
  slots: [
    mapSearch,
    roundedChoices,
    headerLinks({ color: "white" }),
    {
      Button: {
        baseStyle: { _text: { fontWeight: "regular" } },
        sizes: buttonSizes({ fontWeight: "medium", letterSpacing: "sm" }),
        variants: { link: { _text: { fontWeight: 600 } } },
      },
      Input: { baseStyle: { borderRadius: 0, fontFamily: "Montserrat-Regular" } },
      Text: {
        variants: {
          ...texts,
          heading1: { ...texts.heading1, ...narrow },
          heading2: { ...texts.heading2, ...narrow },
          heading3: {
            ...texts.heading3,
            fontFamily: "headingSecondary",
            fontSize: 28,
            letterSpacing: steps("xs", "sm"),
            lineHeight: "xl",
          },
          hyperlink: { ...texts.hyperlink, fontWeight: "medium" },
          // The shared line height is too small for this font size.
          subTitle: {
            ...texts.subTitle,
            fontFamily: "headingSecondary",
            fontSize: steps("30px", "3xl"),
            lineHeight: "2xl",
          },
          cartItemMenuName: ({ inOrderDetails }: SlotProps) => ({
            ...itemName(inOrderDetails),
            color: "menuDetailItemNameColor",
            fontSize: 14,
            fontWeight: 600,
          }),
          cartItemMenuPropertyName: {
            ...itemProperty,
            color: "menuDetailItemNameColor",
            fontSize: 13,
            fontWeight: 500,
          },
        },
      },
    },
  ],
});
