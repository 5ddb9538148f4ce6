import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnComponents, OwnSlots } from "../merge-brand";

const hovered = "#EC3F47";
const pressed = "primary.200";
const touched = { _hover: { bg: hovered }, _pressed: { bg: pressed } } satisfies StyleRecord;
const whiteAction = { bg: "white", borderColor: "secondary.300" } satisfies StyleRecord;

const cardButton = {
  ...whiteAction,
  borderWidth: 1,
  _hover: {
    bg: "locationListItemOrderHoverBg",
    _text: { color: "locationListItemOrderHoverText" },
  },
  _pressed: { bg: pressed, _text: { color: "locationListItemOrderHoverText" } },
  _text: { color: "secondary.300", fontWeight: 600, m: 2, pt: 1 },
} satisfies StyleRecord;

const kitButtons = {
  ErrorDialogOKButton: { _hover: { bg: "#BA4841" }, _pressed: { bg: pressed } },
  ghost: { _hover: { bg: "transparent" } },
  link: { _text: { color: "white", fontWeight: 600 } },
  loginPopUpBtn: { ...touched, _web: { height: null } },
  outline: touched,
  solid: touched,
} satisfies OwnSlots;

const brandButtons = {
  ...kitButtons,
  addToCartSolidButton: ({ isUnavailable }: SlotProps) => {
    const off = { bg: "#E5E5E5" } satisfies StyleRecord;
    return isUnavailable
      ? { ...off, _hover: off, _pressed: off, _text: { color: "role.muted" } }
      : touched;
  },
  camAccessBtn: { bg: "#5A783A", borderWidth: 1, width: "100%" },
  cartItemActionButton: { _text: { _web: { fontWeight: 500 } } },
  cartItemRemoveBtn: { _web: { borderWidth: null } },
  confirmAndAddToCartButton: { _pressed: { bg: pressed, opacity: 1 } },
  defaultBannerBtn: { borderColor: pressed, _web: { minWidth: 134, mt: null, px: 4 } },
  deliveryUnavailableModalSwitchToPickupBtn: {
    width: "90%",
    _text: { fontSize: "md", fontWeight: 300 },
  },
  editProfileFullBottomButton: {
    bg: "primary.100",
    _text: {
      color: "white",
      fontSize: { base: 18, md: 16 },
      letterSpacing: -0.3,
      lineHeight: { base: 5, md: 6 },
      mb: { base: 3, md: 6 },
      mt: { base: 2, md: 5 },
      textTransform: "uppercase",
    },
  },
  FullBottomButton: ({ radiusValue, topRadiusValue, bottomRadiusValue }: SlotProps) => ({
    borderBottomRadius: bottomRadiusValue,
    borderRadius: radiusValue,
    borderTopRadius: topRadiusValue,
    _text: { fontWeight: 300, letterSpacing: -0.5 },
  }),
  HomeScreenCTAjwl: { mb: 5, mt: 0 },
  HomeScreenCTAreserveNow: { bg: "primary.100", mb: 5, _text: { color: "white" } },
  HomescreenOrderOnlineCta: { borderColor: "primary.100", borderWidth: 1 },
  joinWaitlist_Header_LoginButton: {
    borderColor: "white",
    _focus: { bg: "black" },
    _text: { color: "white", pt: 1 },
    _web: { px: { base: "10px", lg: "17px" }, py: { base: "6px", lg: "10px" } },
  },
  locationListItemButton: { _text: { fontSize: { base: 13, md: 12 }, fontWeight: 600, pt: 1 } },
  menuButton: ({ isActive, isMobile }: SlotProps) => ({
    borderRadius: 0,
    px: { base: 2, md: 9 },
    _text: {
      color: isActive ? "white" : "role.body",
      fontSize: isMobile ? "xs" : 16,
      fontWeight: 600,
      pt: 1,
      _web: { fontSize: 14, lineHeight: isMobile ? "14.63px" : "24px" },
    },
  }),
  menuSearchModalCloseButtonContainer: {
    _web: {
      borderRadius: 0,
      height: "48px",
      mr: { base: "20px", md: "40px", lg: "110px" },
      mt: "26px",
      width: "48px",
    },
  },
  mpHeaderBackBtn: { _hover: { bg: "background.100" } },
  mpHeaderBtn: { _hover: { bg: "#E5EEDC" }, _pressed: { bg: "#E5EEDC" } },
  myAccount_paymentOptions_gc_bs_deleteCTA: {
    _focus: { bg: "background.300" },
    _hover: { bg: "background.300" },
  },
  orderOnlineBtn: { ...cardButton, p: 1, width: "126px" },
  orderOnlineBtnExternalLink: {
    ...cardButton,
    p: 0,
    _hover: { ...cardButton._hover, bg: hovered },
    _text: { ...cardButton._text, _web: { fontSize: 15 } },
  },
  preorderDineIn: { bg: "#00A9A1", _text: { color: "black" } },
  refreshIcon: { borderColor: "#A2402A", _web: { borderWidth: null } },
  viewMenuBtn: { _text: { fontSize: 18, fontWeight: 600, mx: 6 } },
  viewMenuBtnExternalLink: {
    ...touched,
    ml: 2,
    _text: { fontSize: 15, fontWeight: 600, mx: 6, pt: 1 },
  },
} satisfies OwnSlots;

const pressables = {
  jwcPreOrderBtn: {
    bg: { base: "#A2402A", lg: "white" },
    borderRadius: { base: 8, lg: 12 },
    _web: { my: 2 },
  },
  minimalLocationListSelectBtn: { borderRadius: 6 },
  mpPayCTA: ({ radiusValue, topRadiusValue, bottomRadiusValue }: SlotProps) => ({
    borderBottomRadius: bottomRadiusValue,
    borderRadius: radiusValue,
    borderTopRadius: topRadiusValue,
  }),
  myAccount_order_history_order_details_modal_header_close_icon: { bg: "role.panel" },
  myAccount_paymentOptions_addCard_Pressable: { px: 5, _web: { width: null } },
  myAccount_paymentOptions_addGC_actionSheet_Add: {
    bg: "primary.100",
    borderColor: "primary.100",
    borderWidth: 1.5,
    ml: 2,
  },
  orderTrackingCurbsideCheckPrimary: { borderRadius: "md" },
  orderTrackingCurbsideCheckSecondary: { borderRadius: "md" },
  qualityStoryBtnCta: { borderRadius: { base: 8, lg: 12 }, _web: { my: 2 } },
  reservationLocationSelectionBtn: { px: 6, _text: { color: "red.100" } },
  restaurantDetails_ActionButtons_ApplyNowButton: whiteAction,
  restaurantDetails_ActionButtons_ViewMenuButton: { ...whiteAction, opacity: 1, py: 4 },
  suggestedSearchPill: { bg: "#F6F6F6", borderRadius: 0 },
  trackOrderCTA: { borderRadius: 8 },
} satisfies OwnSlots;

export const buttons = {
  Button: { variants: brandButtons },
  Pressable: { variants: pressables },
} satisfies OwnComponents;
