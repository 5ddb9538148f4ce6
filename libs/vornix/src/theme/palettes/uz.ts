/*
 * Builds one brand's palette, with a dark header, square corners and tinted pages, and passes it
 * to `createPalette`. `onDarkHeader` is spread first among the colours, so an entry below it could
 * still replace one of its whites. The general texts work the same way: `kitTexts` gives the base,
 * and the later entries change single styles.
 */
import { fontConfig, fonts } from "../uz/fonts";
import { palette } from "../uz/palette";
import { createPalette } from "./create-palette";
import { buttonSizes } from "./shared/buttons";
import { itemName, itemProperty } from "./shared/cart-texts";
import { onDarkHeader, tintedPages } from "./shared/colors";
import { headerLinks } from "./shared/header-links";
import { kitTexts, steps } from "./shared/kit-texts";
import { locationPicker, restaurantRow } from "./shared/location-picker";

/**
 * "regular" isn't a synonym for "normal" here: `fontWeights` below sets it to 300, so body texts
 * and links are lighter than headings and buttons.
 */
const texts = kitTexts({
  heading: "normal",
  title: "normal",
  subTitle: "normal",
  text: "regular",
  link: "regular",
  button: "normal",
});

/**
 * Lowers the line height of the first two headings in narrow windows from "2xl" to "xl". The "3xl"
 * of wide windows equals the kit's value.
 */
const headline = { lineHeight: steps("xl", "3xl") };
/**
 * Used for both cancel and remove, so that the two actions in a cart row keep the same weight.
 */
const rowAction = { fontWeight: 500 };

/**
 * Some colours are aliases by default, and setting one moves those that point to it.
 * `specialInstructions` follows `itemIsForName`, while `cartItemTitle` and `cartItemOption`, which
 * would follow too, get values of their own. The row's border "#48506233" has eight digits, the
 * last two being its opacity: 33 is 51 of 255, or 20 percent. `itemName(false)` fixes the name's
 * width on the web at "164px" in the order details as well. The "sm" spacing for `buttonSizes`
 * reaches only the `lg` button.
 */
export const theme = createPalette({
  scales: palette.scales,
  fonts,
  fontConfig,
  fontWeights: { thin: 100, extralight: 200, regular: 300 },
  corners: "square",
  surfaces: tintedPages,
  colors: {
    ...onDarkHeader,
    globalBannerBg: "#202228",
    headerBackground: "#292C33",
    headerBackgroundTop: "secondary.125",
    themeSectionSeparator: "#B1B7BB",
    themeTextColor: "#212529",
    emptyCartHeaderBgColor: "#D8DCE0",
    modalLightBg: "secondary.100",
    modalTextColor: "#212529",
    preferredLocationCloseButtonBg: "primary.100",
    preferredLocationCloseButtonHover: "primary.100",
    preferredLocationCloseButtonIconColor: "#FFFFFF",
    preferredLocationModalContentColor: "background.100",
    reservationLocationModalDeskHeaderBg: "#292C32",
    reservationLocationModalLogo: "#FFFFFF",
    reservationLocationModalMobHeaderBg: "#292C32",

    cartItemOption: "secondary.200",
    cartItemTitle: "#212529",
    cartNoOfItemsText: "background.100",
    cartNumberText: "primary.100",
    cartPhoneNumber: "#212529",
    checkoutButtonBackgroundColor: "#474F61",
    itemIsForName: "#332C28",

    editProfile_modalHeaderBackgroundColor: "background.100",
    orderHistoryDetailsHeaderModalBackgroundColor: "background.100",
    paymentOptionsAddEditCCModalHeaderBackgroundColor: "background.100",
    paymentOptionsAddEditGCModalHeaderBackgroundColor: "background.100",
  },
  slots: [
    headerLinks({ color: "white", fontSize: "14px" }),
    locationPicker({ ground: "#B7BEC5", title: "#FFFFFF" }),
    {
      Button: {
        baseStyle: { _text: { fontWeight: "regular" } },
        sizes: buttonSizes({ fontWeight: "normal", letterSpacing: "sm" }),
        variants: {
          cartItemActionButton: { _text: { _web: { fontSize: "18px" } } },
          cartItemRemoveBtn: { bg: "#474F61", borderColor: "#474F61" },
          ghost: { _hover: { bg: "transparent" } },
          link: { _text: { fontWeight: 400 } },
          solid: { _text: { fontWeight: "normal" } },
        },
      },
      HStack: { variants: { reservationLocationItemHStack: restaurantRow(0, "#48506233") } },
      Input: { baseStyle: { borderRadius: 0, fontFamily: "Montserrat-Regular" } },
      Text: {
        variants: {
          ...texts,
          heading1: { ...texts.heading1, ...headline },
          heading2: { ...texts.heading2, ...headline },
          heading3: { ...texts.heading3, fontWeight: "medium" },
          display: { ...texts.display, fontSize: "5xl", lineHeight: 58 },
          phoneNumberText: { fontSize: "xs", fontWeight: 300 },
          addMoreItemsText: { fontWeight: 600 },
          cartItemCancelText: rowAction,
          cartItemRemoveText: rowAction,
          cartItemMenuName: {
            ...itemName(false),
            color: "menuItemNameColor",
            fontSize: 17,
            fontWeight: 600,
          },
          cartItemMenuPropertyName: itemProperty,
          checkoutNoOfItems: { fontSize: "xs", _web: { pt: 2 } },
          checkoutPriceText: { fontSize: 25 },
          checkoutText: { fontWeight: 600 },
          reservationFilterStateHeading: { color: "#020001", fontWeight: 300 },
        },
      },
    },
  ],
});
