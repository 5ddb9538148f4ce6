import { fontConfig, fonts } from "../iw/fonts";
import { palette } from "../iw/palette";
import { createPalette } from "./create-palette";
import { buttonSizes } from "./shared/buttons";
import { onDarkHeader, tintedPages } from "./shared/colors";
import { headerLinks } from "./shared/header-links";
import { kitTexts, steps } from "./shared/kit-texts";
import { locationPicker, restaurantRow } from "./shared/location-picker";

const texts = kitTexts({
  heading: "extrabold",
  title: "normal",
  subTitle: "medium",
  text: "normal",
  link: "normal",
  button: "normal",
});

const stampFont = { fontFamily: "vendeur", fontWeight: "normal" };
const headline = { lineHeight: steps("xl", "3xl") };
const hint = { fontSize: steps("sm", "lg") };
const brown = "#3B3734";

export const theme = createPalette({
  scales: palette.scales,
  fonts: { ...fonts, vendeur: "VendeurStamp" },
  fontConfig,
  fontSizes: { "4xl": 42 },
  fontWeights: { light: 200, regular: 300 },
  corners: "square",
  surfaces: tintedPages,
  colors: {
    ...onDarkHeader,
    brandColorHeaderBackground: "background.100",
    footerLinks: "#E2DBCD",
    globalBannerBg: "#953E2A",
    headerBackground: "#3B3834",
    themeSectionSeparator: "#A89F8D",
    locationDropdownBg: "#F5F0E6",
    modalLightBg: "#F5F0E6",
    modalTextColor: "#3B3834",
    preferredLocationCloseButtonBg: "transparent",
    preferredLocationCloseButtonHover: "transparent",
    preferredLocationCloseButtonIconColor: "#FFFFFF",
    preferredLocationModalContentColor: "background.100",
    reservationLocationModalDeskHeaderBg: "#141414",
    reservationLocationModalLogo: "#FFFFFF",
    reservationLocationModalMobHeaderBg: "#141414",

    itemIsForName: brown,
    cartNoOfItemsText: "#963E2A",
    cartPhoneNumber: brown,

    paymentOptionsAddEditCCModalHeaderBackgroundColor: "background.100",
  },
  slots: [
    headerLinks({ color: "#CEC1AA", fontSize: "sm", fontWeight: 400 }),
    locationPicker({ ground: "secondary.100", title: "#FFFFFF" }),
    {
      Box: {
        variants: {
          reservationLocationDropdownBox: {
            height: { base: "72px", md: "82px" },
            px: undefined,
            py: undefined,
          },
        },
      },
      Button: {
        baseStyle: { _text: { fontWeight: "regular" } },
        sizes: buttonSizes({ fontWeight: "regular", letterSpacing: "sm" }),
        variants: {
          cartItemActionButton: { _text: { _web: { fontSize: "18px" } } },
          changeLocationLink: { _text: { lineHeight: 8 } },
          ghost: { _hover: { bg: "transparent" } },
          link: {
            _hover: { _text: { color: "primary.75", shadow: 16 } },
            _text: { fontWeight: "normal", letterSpacing: "0.8px" },
          },
          solid: { _text: { fontWeight: "medium" } },
        },
      },
      HStack: { variants: { reservationLocationItemHStack: restaurantRow(0, "#BDB7AB") } },
      Input: { baseStyle: { borderRadius: 0, fontFamily: "Lato-Light" } },
      Text: {
        variants: {
          ...texts,
          heading1: { ...texts.heading1, ...headline, ...stampFont, fontSize: steps("2xl", "4xl") },
          heading2: { ...texts.heading2, ...headline },
          heading3: { ...texts.heading3, ...stampFont, textTransform: "uppercase" },
          textM_Dark: { ...texts.textM_Dark, fontWeight: "light" },
          textM_Light: { ...texts.textM_Light, fontWeight: "light" },
          tooltip: { ...texts.tooltip, ...hint },
          error: { ...texts.error, ...hint },
          headerText: { color: "black" },
          cartItemMenuName: { color: brown, fontSize: 17, fontWeight: 500 },
          cartItemMenuPropertyName: { color: brown, fontSize: 14 },
          checkoutNoOfItems: { fontSize: "sm", pt: 2, _web: { pt: "6px" } },
          checkoutPriceText: { fontSize: 22 },
          reservtionPredferedLocationCardAddress: { color: "#303030", fontWeight: 400 },
        },
      },
    },
  ],
});
