import type { SlotProps } from "vornix/ui/style/theme-types";
import { cartTexts } from "../shared/text/cart";
import { buttons } from "../wj/buttons";
import { fontConfig, fonts } from "../wj/fonts";
import { palette } from "../wj/palette";
import { createPalette } from "./create-palette";
import { buttonSizes } from "./shared/buttons";
import { itemProperty } from "./shared/cart-texts";
import { headerLinks } from "./shared/header-links";
import { kitTexts, steps } from "./shared/kit-texts";
import { mapSearch, roundedChoices } from "./shared/optional-slots";
import { pictures } from "./shared/pictures";

const texts = kitTexts({
  heading: "normal",
  title: "medium",
  subTitle: "medium",
  text: "light",
  link: "medium",
  button: "medium",
});

const title = { fontFamily: "heading" };
const strong = { fontFamily: "bodyBold", fontWeight: 600 };
const red = { color: "primary.100" } as const;
const filled = { bg: "primary.100", _text: { color: "white", fontFamily: "bodyBold" } } as const;
const padding = { sm: { py: "12px" }, lg: { py: "15px" } };

export const theme = createPalette({
  scales: palette.scales,
  fonts: { ...fonts, bodyBold: "Terfens", youMightLikeText: "Terfens" },
  fontConfig,
  surfaces: {
    background: { OptionTileSelected: "secondary.125" },
    separator: { activeLineStroke: "secondary.50" },
  },
  colors: {
    globalBannerBg: "info.50",
    headerBackground: "#FFE100",
    emptyCartHeaderBgColor: "#D7D2CB",
    menuItemNameColor: "light.50",
    outletLocationItemIconText: "#FFFFFF",
    preferredLocationModalContentColor: "#FFFFFF",
    searchThisAreaBg: "primary.100",

    cartHeaderOrderType: "black",
    cartItemOption: "#6D6D6D",
    cartItemQuantityColor: "primary.100",
  },
  slots: [
    mapSearch,
    roundedChoices,
    pictures,
    headerLinks({ color: "#222222", fontFamily: "Terfens-Medium", fontSize: "14px" }),
    {
      Box: { variants: { minimalLocationListSelectBox: { borderBottomColor: "#D5D5D5" } } },
      Button: {
        baseStyle: { _text: { fontWeight: "normal" } },
        sizes: buttonSizes({ letterSpacing: "sm" }, padding),
        variants: {
          cartItemActionButton: { _text: { fontWeight: 400 } },
          cartItemRemoveBtn: { bg: "primary.100", borderColor: "primary.100" },
          cart_explore_menu_btn: filled,
          changeLocationLink: {
            mt: 2,
            _text: { ...red, fontSize: "xs", fontWeight: 500, textDecoration: "underline" },
          },
          dateTimePickupConfirmBtn: filled,
          link: {
            _text: {
              color: "#222222",
              fontFamily: "Terfens-Medium",
              fontWeight: 500,
              letterSpacing: 0,
              lineHeight: 7,
            },
          },
          locationTextBtn: { mb: 1 },
          wjHeaderButton: buttons.Button.variants.wjHeaderButton,
        },
      },
      Image: {
        variants: {
          mobileHamburger_close_icon: {
            height: { base: 10, lg: "32px" },
            width: { base: 10, lg: "32px" },
            _web: { mt: { base: -5, lg: 0 } },
          },
          mobileHeader_cart_icon: { _web: { height: 10, width: 10 } },
          mobileHeader_location_icon: { _web: { height: 10, width: 10 } },
        },
      },
      Input: { baseStyle: { fontFamily: "Terfens-Regular" } },
      ModalBody: { variants: { errorDialogModalBody: { fontFamily: "bodyBold" } } },
      Pressable: { variants: { minimalLocationListSelectBtn: { bg: "primary.100" } } },
      Text: {
        variants: {
          ...texts,
          heading1: { ...texts.heading1, ...title },
          heading2: { ...texts.heading2, fontWeight: "medium" },
          heading3: {
            ...texts.heading3,
            ...title,
            letterSpacing: steps("xs", "sm"),
            lineHeight: "lg",
          },
          buttonL: { ...texts.buttonL, lineHeight: steps("sm", "2xl") },
          headerText: { fontWeight: 700 },
          locationText: { textDecoration: "none" },
          phoneNumberText: { fontFamily: "body", fontSize: "xs", fontWeight: 500 },
          addMoreItemsText: { ...strong, ...red },
          cartHeaderLocationName: {
            ...cartTexts.cartHeaderLocationName,
            ...strong,
            ...red,
            textDecorationColor: "primary.100",
          },
          cartHeaderOrderType: { ...cartTexts.cartHeaderOrderType, ...strong },
          cartItemCancelText: { ...strong, color: "#000000" },
          cartItemRemoveText: strong,
          cartItemMenuName: (props: SlotProps) => ({
            ...cartTexts.cartItemMenuName(props),
            fontFamily: "bodyBold",
          }),
          cartItemMenuPropertyName: ({ inOrderDetails }: SlotProps) => ({
            ...itemProperty,
            ...strong,
            fontSize: inOrderDetails ? 12 : 15,
          }),
          cartItemPrice: strong,
          cartItemPropertyPrice: red,
          cartPhoneText: { fontFamily: "bodyBold" },
          cartTogoThresholdText: { ...strong, color: "#000000" },
          cart_view_cart_txt: red,
          checkoutText: strong,
          numberOfCartItems: { fontWeight: 400 },
          searchThisAreaText: { lineHeight: 4, mt: -0.5 },
        },
      },
    },
  ],
});
