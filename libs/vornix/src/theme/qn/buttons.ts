import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnComponents } from "../merge-brand";

const shine = {
  backgroundImage: "linear-gradient(125deg, rgba(176,156,121,1) 0%, rgba(134,113,77,1) 100%)",
};
const orderOnline = {
  p: 0,
  _text: { fontFamily: "Lato-Regular", m: 2 },
} satisfies StyleRecord;

export const buttons = {
  Button: {
    variants: {
      addToCartSolidButton: ({ isUnavailable }: SlotProps) =>
        isUnavailable
          ? {}
          : { _hover: { bg: "#7A502D" }, _pressed: { bg: "#7A502D" }, _web: { style: shine } },
      HomeScreenCTAreserveNow: {
        bg: "secondary.300",
        _text: { color: "homeScreenOrderNowButtonTextColor" },
        _web: { bg: "bodyBg", _text: { color: "secondary.300" } },
      },
      HomescreenOrderOnlineCta: {
        bg: "bodyBg",
        borderColor: "secondary.300",
        borderWidth: 1,
        shadow: 0,
        width: "90%",
        _pressed: { bg: "bodyBg" },
        _text: { color: "secondary.300", _web: { color: "white" } },
        _web: { bg: "secondary.300", borderWidth: null, shadow: 9 },
      },
      joinWaitlist_Header_LoginButton: {
        _web: { px: { base: "10px", lg: "17px" }, py: { base: "6px", lg: "10px" } },
      },
      menuButton: ({ isActive }: SlotProps) => ({
        borderRadius: 0,
        _text: {
          color: isActive ? "white" : "role.text",
          fontWeight: 300,
          _web: { fontSize: { base: 12, md: 14 }, lineHeight: { base: "14.63px", md: "24px" } },
        },
        _web: { style: isActive ? shine : undefined },
      }),
      orderOnlineBtn: orderOnline,
      orderOnlineBtnExternalLink: orderOnline,
    },
  },
  Pressable: {
    variants: {
      restaurantDetails_ActionButtons_ViewMenuButton: { py: 4 },
      restaurantDetails_OrderButtonSection_OrderNowButton: { _web: { bg: null } },
      restaurantDetails_RestWaitlist_JoinWaitlistButton: ({ disabled }: SlotProps) =>
        disabled ? {} : { borderWidth: 0, _web: { style: shine } },
      // The label is white.
      suggestedSearchPill: { bg: "secondary.300", borderWidth: 0 },
    },
  },
} satisfies OwnComponents;
