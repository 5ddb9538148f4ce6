import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { Slots } from "../slots";

const filled = {
  bg: "secondary.300",
  _hover: { bg: "secondary.300" },
  _pressed: { opacity: 0.8 },
  _text: { color: "white" },
} satisfies StyleRecord;
const outlined = {
  bg: "white",
  borderColor: "secondary.300",
  borderWidth: 1,
} satisfies StyleRecord;

export const orderingButtons = {
  addBtnPadding: { pb: 2 },
  addMoreItemsButton: { py: 4, width: "100%" },
  addToCartSolidButton: ({ isUnavailable }: SlotProps) => {
    const fill = { bg: isUnavailable ? "role.disabled" : "primary.100" } satisfies StyleRecord;
    return { ...fill, _hover: fill, _pressed: fill, _text: { color: "white", fontWeight: 700 } };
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
  cart_explore_menu_btn: filled,
  confirmAndAddToCartButton: { ...filled, borderRadius: 8 },
  confirmationGradientButton: {
    borderRadius: 8,
    mt: 3,
    px: 5,
    _text: { color: "white", fontWeight: 400, my: 4 },
    _web: { width: { base: "100%", lg: "fit-content" } },
  },
  defaultBannerBtn: {
    bg: "primary.100",
    borderColor: "white",
    borderWidth: 1,
    mt: 0.5,
    px: 2,
    py: 2,
    _text: { color: "white" },
  },
  emptyRecommExploreBtn: filled,
  exploreCreateAccountBtn: filled,
  exploreMenuButton: { ...outlined, _text: { color: "secondary.300" } },
  menuButton: ({ isActive, isMobile, isLongText }: SlotProps) => ({
    bg: isActive ? "menuButtonBackgroundColor" : "transparent",
    borderRadius: "full",
    height: { base: 8, md: 9 },
    ml: isLongText && isMobile ? 5 : undefined,
    px: isMobile ? 6 : 9,
    py: 0,
    width: isMobile ? undefined : isLongText ? "100%" : 32,
    _text: {
      color: isActive ? "white" : "menuButtonBackgroundColor",
      fontFamily: "heading",
      fontSize: isMobile ? "xs" : "sm",
      fontWeight: 500,
      lineHeight: isMobile ? 4 : 6,
      textTransform: "uppercase",
      _web: { lineHeight: isMobile ? "14.63px" : "24px" },
    },
    _web: { width: isMobile ? null : isLongText ? "100%" : "117px" },
  }),
  menuSearchModalCloseButtonContainer: {},
  pillButton: ({ isActive }: SlotProps) => ({
    bg: isActive ? "secondary.100" : "transparent",
    borderRadius: 5,
    height: 6,
    py: 0,
    _text: { color: "role.heading" },
  }),
  previousOrderItemAddCta: { ...outlined, _text: { color: "secondary.300" } },
  viewNutritionalVariant: { mb: 2, py: 1 },

  dateTimePickupConfirmBtn: filled,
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
  orderSettingsDateTimeChoiceSolidButton: {
    bg: "orderSettingsDateTimeChoiceColor",
    _text: { color: "white" },
  },
  paymentButton: { ...filled, mt: 2, mx: 5, py: "18px" },
} satisfies Slots;
