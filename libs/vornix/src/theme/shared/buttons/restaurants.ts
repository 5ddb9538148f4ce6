import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { Slots } from "../slots";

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

const orderOnlineLabel = {
  color: "white",
  fontFamily: "body",
  fontWeight: 400,
  textTransform: "uppercase",
  _web: { fontSize: "xs" },
} satisfies StyleRecord;

export const restaurantButtons = {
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
    _text: { color: "white" },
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
    _text: orderOnlineLabel,
  },
  orderOnlineBtnExternalLink: {
    bg: "secondary.300",
    borderColor: "secondary.300",
    borderWidth: 1,
    _hover: { bg: "secondary.300" },
    _pressed: { bg: "secondary.300" },
    _text: orderOnlineLabel,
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
    variant: "outline" as const,
    _text: { color: "amenitiesActionButtonsColor" },
  },
  viewMenuBtn: { ...outlined, borderRadius: 6, p: 0, _text: menuLinkLabel },
  viewMenuBtnExternalLink: ({ isLocationSearch, fromAllLocations }: SlotProps) => {
    const isFilled = !(isLocationSearch && fromAllLocations);
    return {
      bg: isFilled ? "secondary.300" : "transparent",
      borderColor: "secondary.300",
      borderRadius: 6,
      borderWidth: 1,
      p: 0,
      _hover: { bg: "secondary.300", _text: { color: "white" } },
      _pressed: { bg: "secondary.300", _text: { color: "white" } },
      _text: { ...menuLinkLabel, color: isFilled ? "white" : "secondary.300" },
    };
  },
} satisfies Slots;
