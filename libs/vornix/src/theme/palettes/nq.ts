import { fontConfig, fonts } from "../nq/fonts";
import { palette } from "../nq/palette";
import { createPalette } from "./create-palette";
import { buttonSizes } from "./shared/buttons";
import { itemName, itemProperty } from "./shared/cart-texts";
import { headerLinks } from "./shared/header-links";
import { kitTexts, steps } from "./shared/kit-texts";
import { locationPicker } from "./shared/location-picker";

const texts = kitTexts({
  heading: "semibold",
  title: "regular",
  subTitle: "medium",
  text: "extralight",
  link: "regular",
  button: "regular",
});

const hint = { fontSize: steps("sm", "lg") };
const strong = { fontFamily: "headingSecondary" };
const rowAction = {
  ...strong,
  fontSize: 16,
  fontWeight: 300,
  _web: { mt: { lg: "2px" } },
};

const padding = {
  sm: { paddingBottom: "9px", paddingTop: 11 },
  lg: { paddingBottom: [14, 14, 13, 13], paddingTop: [4, 4, 15, 15] },
};

export const theme = createPalette({
  scales: palette.scales,
  fonts,
  fontConfig,
  fontWeights: { thin: 100, extralight: 200, regular: 400 },
  surfaces: {
    background: {
      OptionTileSelected: "secondary.50",
      sectionFill: "light.200",
      sectionFillHeader: "light.200",
    },
  },
  colors: {
    globalBannerBg: "secondary.50",
    themeGrey: "#505050",
    themeTextColor: "#505050",
    modalTextColor: "#332C28",
    preferredLocationCloseButtonBg: "secondary.50",
    preferredLocationCloseButtonHover: "secondary.50",
    preferredLocationCloseButtonIconColor: "#040101",
    preferredLocationModalContentColor: "#FFFFFF",
    reservationLocationModalDeskHeaderBg: "#FFFFFF",
    reservationLocationModalMobHeaderBg: "#FFFFFF",

    cartItemActionBtn: "secondary.50",
    cartItemPrice: "secondary.125",
    cartNoOfItemsText: "secondary.125",
    // White text on the brand's teal would be hard to read.
    itemAddToCartPopupBackground: "#00817B",
    cartItemQuantityColor: "#54301A",
    cartQuantityTextColor: "#54301A",
    cartItemTitle: "#505050",
    specialInstructions: "#505050",
    itemIsFor: "#8A8A8A",
    itemIsForName: "#020001",
    checkoutBorderColor: "light.175",
    checkoutButtonBackgroundColor: "primary.100",
  },
  slots: [
    headerLinks({ color: "secondary.50" }),
    locationPicker({ ground: "background.100", title: "#282C25", radius: 6 }),
    {
      Box: { variants: { brandLogoMobileDimensions: { _web: { height: "70px" } } } },
      Button: {
        baseStyle: { _text: { fontWeight: "regular" } },
        sizes: buttonSizes({ fontWeight: "regular", letterSpacing: "xs" }, padding),
        variants: {
          cartItemActionButton: { _text: { ...strong, fontSize: 20, _web: { fontWeight: 300 } } },
          cartItemRemoveBtn: { _text: strong },
          link: { _text: { color: "secondary.50", fontFamily: "body", fontWeight: 500 } },
          solid: { _text: { fontWeight: "medium" } },
        },
      },
      Input: {
        baseStyle: { fontFamily: "Now-Regular" },
        sizes: { md: { fontSize: steps("sm", "lg") } },
      },
      Text: {
        variants: {
          ...texts,
          heading3: { ...texts.heading3, textTransform: "capitalize" },
          display: { ...texts.display, color: "secondary.50" },
          textM_Dark: { ...texts.textM_Dark, ...hint },
          textM_Light: { ...texts.textM_Light, ...hint },
          tooltip: { ...texts.tooltip, ...hint },
          error: { ...texts.error, ...hint },
          caption: { ...texts.caption, fontWeight: "light" },
          buttonL: { ...texts.buttonL, fontSize: "md" },
          headerText: strong,
          addMoreItemsText: { ...strong, fontSize: 22, lineHeight: 6, _web: { mt: { lg: "4px" } } },
          cartItemCancelText: rowAction,
          cartItemRemoveText: rowAction,
          cartItemMenuName: {
            ...itemName(false),
            color: "menuDetailItemNameColor",
            fontSize: 18,
            fontWeight: 600,
          },
          cartItemMenuPropertyName: {
            ...itemProperty,
            color: "menuDetailItemNameColor",
            fontSize: 14,
            fontWeight: 500,
          },
          cartItemPrice: { fontSize: 16 },
          cartMessageText: { fontSize: 11, _web: { fontSize: 14 } },
          checkoutNoOfItems: { fontSize: "xs" },
          checkoutPriceText: { ...strong, fontSize: 26, lineHeight: 6, py: 1 },
          checkoutText: { ...strong, fontSize: 22, _web: { mt: { lg: "2px" } } },
          errorDialogBoxTitle: { fontSize: "md", fontWeight: 500 },
          reservationFilterStateHeading: { fontWeight: 300 },
        },
      },
      Tooltip: { baseStyle: { bg: "#1AA9A0", _text: { color: "#FFFFFF" } } },
    },
  ],
});
