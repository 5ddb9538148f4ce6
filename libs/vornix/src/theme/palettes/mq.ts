import type { SlotProps } from "vornix/ui/style/theme-types";
import { family } from "../font-weights";
import { fontConfig, fonts } from "../mq/fonts";
import { palette } from "../mq/palette";
import { createPalette } from "./create-palette";
import { buttonSizes } from "./shared/buttons";
import { itemName, itemProperty } from "./shared/cart-texts";
import { headerLinks } from "./shared/header-links";
import { kitTexts, steps } from "./shared/kit-texts";
import { restaurantRow } from "./shared/location-picker";
import { mapSearch } from "./shared/optional-slots";

const texts = kitTexts({
  heading: "semibold",
  title: "regular",
  subTitle: "medium",
  text: "light",
  link: "regular",
  button: "regular",
});

const rowAction = { fontSize: 13, fontWeight: 500 };

export const theme = createPalette({
  scales: palette.scales,
  fonts: { ...fonts, headerFont: "AvenierBlack", footerFont: "AvenierRoman" },
  fontConfig: { ...fontConfig, Avenier: family(["AvenierBlack", [100]], ["AvenierRoman", [200]]) },
  fontWeights: { thin: 100, extralight: 200, regular: 400 },
  surfaces: { background: { GreyFill: "light.200", sectionFill: "light.200" } },
  colors: {
    globalBannerBg: "#131313",
    emptyCartHeaderBgColor: "#F6F4F3",
    disableJoinWaitlistColor: "#C6C6C6",
    outletLocationItemIconText: "#FFFFFF",
    preferredLocationCloseButtonBg: "background.100",
    preferredLocationCloseButtonHover: "background.100",
    preferredLocationCloseButtonIconColor: "primary.100",
    preferredLocationModalContentColor: "#FFFFFF",
    searchCurrentLocation: "primary.100",
    searchResultsName: "light.75",
    searchThisAreaBg: "primary.100",

    itemIsForName: "#332C28",
    cartItemOption: "#030000",
    cartItemQuantityColor: "#54301A",
    cartQuantityTextColor: "#54301A",
    cartNoOfItemsText: "#B34B00",
  },
  slots: [
    mapSearch,
    headerLinks({ color: "primary.100", fontFamily: "headerFont", fontSize: "14px" }),
    {
      Button: {
        baseStyle: { _text: { fontWeight: "regular" } },
        sizes: buttonSizes({ fontWeight: "regular", letterSpacing: "xs" }),
        variants: {
          link: { _text: { fontFamily: "headerFont", fontWeight: 600 } },
          solid: { _text: { fontWeight: "medium" } },
        },
      },
      HStack: { variants: { reservationLocationItemHStack: restaurantRow(6) } },
      Input: { baseStyle: { borderRadius: 0, fontFamily: "Karla-Regular" } },
      Text: {
        variants: {
          ...texts,
          heading2: { ...texts.heading2, fontWeight: "medium" },
          heading3: { ...texts.heading3, letterSpacing: steps("sm", "xs") },
          buttonL: { ...texts.buttonL, fontSize: "md" },
          phoneNumberText: { color: "#544940", fontSize: "xs", fontWeight: 300 },
          locationSearch_search_current_location_text: {
            color: "searchCurrentLocation",
            fontSize: { base: "md", md: "sm" },
            lineHeight: { base: 5, md: 4 },
          },
          cartItemCancelText: rowAction,
          cartItemRemoveText: rowAction,
          cartItemMenuName: ({ inOrderDetails }: SlotProps) => ({
            ...itemName(inOrderDetails),
            color: "menuItemNameColor",
            fontFamily: inOrderDetails ? "headingSecondary" : "heading",
            fontSize: 17,
            fontWeight: 600,
            letterSpacing: inOrderDetails ? 0.2 : -0.3,
          }),
          cartItemMenuPropertyName: itemProperty,
        },
      },
    },
  ],
});
