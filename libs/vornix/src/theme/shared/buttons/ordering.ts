import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { Slots } from "../slots";

const filled = {
  bg: "secondary.300",
  _hover: { bg: "secondary.300" },
  _pressed: { opacity: 0.8 },
} satisfies StyleRecord;
const outlined = {
  bg: "white",
  borderColor: "secondary.300",
  borderWidth: 1,
} satisfies StyleRecord;
const menuLinkLabel = {
  color: "secondary.300",
  fontFamily: "body",
  fontSize: "sm",
  fontWeight: 400,
  letterSpacing: -0.3,
  lineHeight: 4,
  mx: 4,
  my: "11px",
} satisfies StyleRecord;

/** Buttons of restaurant cards, the menu, the cart and the checkout. */
export const orderingButtons = {
  HomeScreenCTAjwl: ({ borderRadiusValue }: SlotProps) => ({
    borderRadius: borderRadiusValue || 0,
    borderWidth: 1,
    mt: 5,
  }),
  HomeScreenCTAreserveNow: {
    bg: "bodyBg",
    borderColor: "secondary.300",
    borderRadius: 8,
    borderWidth: 1,
    _text: { color: "secondary.300" },
  },
  HomescreenOrderOnlineCta: ({ borderRadiusValue }: SlotProps) => ({
    bg: "secondary.300",
    borderRadius: borderRadiusValue || 0,
    shadow: 9,
  }),
  homeScreen_reserve_button: {
    alignItems: "center",
    bg: "bodyBg",
    borderColor: "secondary.300",
    borderRadius: 8,
    borderWidth: 1,
    justifyContent: "center",
    width: "90%",
    _pressed: { bg: "bodyBg" },
    _text: {
      color: "secondary.300",
      fontSize: 18,
      fontWeight: 400,
      lineHeight: 7,
      my: 0.5,
      _ios: { pt: 1 },
    },
  },

  locationListItemButton: { _text: { fontSize: 12, fontWeight: 500 } },
  locationListItemButtonBorderRadius: 6,
  locationListItemOrder: { borderColor: "secondary.300", borderWidth: 1 },
  locationTextBtn: { bg: "transparent", mb: 1.5, p: 0, _pressed: { bg: "transparent" } },
  locationsInfographicLoginButton: {
    bg: "secondary.300",
    borderRadius: 6,
    px: 12,
    py: 3,
    _text: {
      color: "locationInfographicModalActionButtonTextColor",
      fontSize: 20,
      fontWeight: 400,
      lineHeight: 6,
      textAlign: "center",
      textTransform: "uppercase",
    },
  },
  orderOnlineBtn: {
    bg: "locationListBtn",
    _hover: { bg: "locationListBtn" },
    _pressed: { bg: "locationListBtn" },
    _text: { color: "white", fontFamily: "body", fontWeight: 400, textTransform: "uppercase" },
  },
  orderOnlineBtnExternalLink: {
    bg: "secondary.300",
    borderColor: "secondary.300",
    borderWidth: 1,
    _hover: { bg: "secondary.300" },
    _pressed: { bg: "secondary.300" },
    _text: { color: "white", fontFamily: "body", fontWeight: 400, textTransform: "uppercase" },
  },
  restaurantDetails_RestInfo_GetDirectionsButton: {
    alignItems: "center",
    alignSelf: "flex-end",
    bg: "white",
    borderColor: "amenitiesActionButtonsColor",
    borderRadius: 8,
    borderWidth: 1,
    justifyContent: "center",
    px: 2,
    py: 2.5,
    variant: "outline",
  },
  viewMenuBtn: { ...outlined, borderRadius: 6, p: 0, _text: menuLinkLabel },
  viewMenuBtnExternalLink: ({ isLocationSearch, fromAllLocations }: SlotProps) => ({
    bg: isLocationSearch && fromAllLocations ? "transparent" : "secondary.300",
    borderColor: "secondary.300",
    borderRadius: 6,
    borderWidth: 1,
    p: 0,
    _hover: { bg: "secondary.300", _text: { color: "white" } },
    _pressed: { bg: "secondary.300", _text: { color: "white" } },
    _text: menuLinkLabel,
  }),

  addBtnPadding: { pb: 2 },
  addMoreItemsButton: { py: 4, width: "100%" },
  addToCartSolidButton: ({ isUnavailable }: SlotProps) => {
    const fill: StyleRecord = { bg: isUnavailable ? "role.disabled" : "primary.100" };
    return { ...fill, _hover: fill, _pressed: fill, _text: { fontWeight: 700 } };
  },
  cartItemActionButton: {
    _text: {
      color: "cartItemActionBtn",
      fontSize: 13,
      fontWeight: 400,
      lineHeight: 5,
      textTransform: "uppercase",
    },
  },
  cartItemRemoveBtn: {
    bg: "secondary.300",
    borderColor: "secondary.300",
    borderWidth: 1,
    _text: {
      color: "white",
      fontSize: "xs",
      fontWeight: 400,
      lineHeight: 4,
      textTransform: "uppercase",
    },
  },
  cart_explore_menu_btn: { bg: "secondary.300" },
  confirmAndAddToCartButton: { ...filled, borderRadius: 8 },
  confirmationGradientButton: {
    borderRadius: 8,
    mt: 3,
    px: 5,
    _text: { color: "white", fontWeight: 400, my: 4 },
  },
  defaultBannerBtn: {
    bg: "primary.100",
    borderColor: "white",
    borderWidth: 1,
    mt: 0.5,
    px: 2,
    py: 2,
  },
  emptyRecommExploreBtn: { bg: "secondary.300" },
  exploreCreateAccountBtn: { bg: "secondary.300" },
  exploreMenuButton: { ...outlined, _text: { color: "secondary.300" } },
  menuButton: ({ isActive, isMobile, isLongText }: SlotProps) => ({
    bg: isActive ? "menuButtonBackgroundColor" : "transparent",
    borderRadius: "full",
    height: { base: 8, md: 9 },
    ml: isLongText && isMobile ? 5 : undefined,
    px: isMobile ? 6 : 9,
    width: isMobile ? undefined : isLongText ? "100%" : 32,
    _text: {
      color: isActive ? "white" : "menuButtonBackgroundColor",
      fontFamily: "heading",
      fontSize: isMobile ? "xs" : "sm",
      fontWeight: 500,
      lineHeight: isMobile ? 4 : 6,
      textTransform: "uppercase",
    },
  }),
  menuSearchModalCloseButtonContainer: {},
  pillButton: ({ isActive }: SlotProps) => ({
    bg: isActive ? "secondary.100" : "transparent",
    borderRadius: 5,
    height: 6,
  }),
  previousOrderItemAddCta: { ...outlined, _text: { color: "secondary.300" } },
  viewNutritionalVariant: { mb: 2, py: 1 },

  dateTimePickupConfirmBtn: { bg: "secondary.300" },
  deliveryContinueBtn: filled,
  deliveryInsteadBtn: { ...outlined, _text: { color: "secondary.300" } },
  deliveryUnavailableModalSwitchToPickupBtn: ({ isMobile }: SlotProps) => ({
    bg: "secondary.300",
    mt: 2,
    pb: 2,
    width: "100%",
    _text: {
      color: "white",
      fontSize: isMobile ? "md" : "lg",
      fontWeight: 400,
      lineHeight: 6,
      textTransform: "uppercase",
    },
  }),
  orderSettingsDateTimeChoiceSolidButton: { bg: "orderSettingsDateTimeChoiceColor" },
  paymentButton: { bg: "secondary.300", mt: 2, mx: 5, py: "18px" },
} satisfies Slots;
