import type { SlotProps } from "vornix/ui/style/theme-types";
import type { Slots } from "../slots";

/** Texts of the order type, time, place and delivery. */
export const orderSettingsTexts = {
  advanceOrderMessageText: { color: "#FF0000", fontSize: { base: 12, md: 14 }, fontWeight: 400 },
  asapText: { fontSize: 14, fontWeight: 500 },
  confirmAndAddToCart: { color: "white", fontWeight: 600, textTransform: "uppercase" },
  confirmPickupDetailsChangeBtnText: {
    color: "orderConfirmationTextColor",
    fontSize: 13,
    fontWeight: 600,
  },
  confirmPickupDetailsHeaderText: {
    color: "role.heading",
    fontFamily: "headingSecondary",
    fontSize: 22,
    fontWeight: 600,
    lineHeight: 6,
    textTransform: "uppercase",
  },
  confirmPickupDetailsRestaurant: {
    fontFamily: "heading",
    fontSize: 16,
    fontWeight: 600,
    lineHeight: 5,
  },
  confirmPickupDetailsText: {
    color: "orderConfirmationTextColor",
    fontSize: 14,
    fontWeight: 400,
    letterSpacing: 1,
    lineHeight: 4,
  },
  deliveryAddressRequiredFieldText: { color: "secondary.300" },
  deliveryAddressStartText: ({ platformIsMobileApp, isMobile }: SlotProps) => ({
    color: "grey300",
    fontSize: 20,
    fontWeight: platformIsMobileApp ? 500 : 400,
    pt: 4,
    _web: { pt: isMobile ? 4 : 12 },
  }),
  deliveryDetailsEditAddress: { color: "secondary.300" },
  deliveryDetailsTitle: ({ isTogo }: SlotProps) => ({
    fontFamily: "heading",
    fontSize: isTogo ? 18 : 20,
    mt: -2,
  }),
  deliveryErrorText: {
    color: "#CD3838",
    fontSize: { base: "xs", md: "sm" },
    fontWeight: 300,
    lineHeight: 4,
  },
  deliveryRequiredField: { color: "secondary.300" },
  deliveryUnavailableModalSubHeading: {
    color: "#4E311D",
    fontSize: 28,
    fontWeight: 500,
    pb: 2,
    pt: 4,
    textAlign: "center",
  },
  deliveryUnavailableModalTitle: ({ isMobile }: SlotProps) => ({
    color: "modalTextColor",
    fontSize: isMobile ? "md" : "lg",
    fontWeight: 400,
    lineHeight: 4,
    textAlign: "center",
  }),
  orderSettingsQuantityText: { fontSize: "md", px: 5, py: 2 },
  orderSettingsText: { fontSize: "sm", fontWeight: 400 },
  orderSettingsTypeText: { fontSize: "sm", fontWeight: 400 },
  orderTypeSectionPointText: { fontSize: 14, fontWeight: 300, lineHeight: 5 },
  orderTypeText: { fontSize: 14, fontWeight: 400 },
  togoDelCartLocationName: { color: "secondary.300" },
  togoDelCartTypeName: { borderBottomColor: "secondary.300", color: "secondary.300" },
} satisfies Slots;
