import type { SlotProps } from "vornix/ui/style/theme-types";
import { borderRadiusValue } from "./slot-radii";
import type { Slots } from "./slots";

/** Cards, panels and rows: the kinds that hold other elements. */
export const boxes = {
  borderRadiusValue,
  appMessagesSuccessDialogBorderRadius: 8,
  brandLogoMobileDimensions: { height: 12, width: 40 },
  categoryActiveBorder: { borderBottomWidth: 3 },
  emptyCartModalRadius: 8,
  giftCardContainer_Box: ({ radiusValue }: SlotProps) => ({
    bg: {
      linearGradient: {
        colors: ["mobileGiftCardGradientFirst", "mobileGiftCardGradientSecond"],
        start: [0, 0],
        end: [1, 0],
      },
    },
    borderBottomRadius: radiusValue,
    borderRadius: radiusValue,
    borderTopRadius: radiusValue,
    pt: 1,
  }),
  locationCard: ({ isFromLocationSearchPage }: SlotProps) => ({
    bg: "locationCardBg",
    borderBottomWidth: 1,
    borderColor: "allLocationsItemBoxBorderColor",
    borderRadius: { base: 0, md: 8 },
    borderWidth: { base: 0, md: 1 },
    mr: { base: 0, md: isFromLocationSearchPage ? "2%" : 8 },
    mt: { base: 0, md: 4 },
    p: { base: 0, md: 1 },
    width: { base: "100%", md: isFromLocationSearchPage ? "48%" : "40%" },
  }),
  locationDropdownRadius: 6,
  minimalLocationListSelectBox: { borderBottomColor: "background.300" },
  myAccount_fallBackPictureBackground_Box: {
    alignItems: "center",
    bg: "displayImageFallbackBackground",
    borderRadius: "full",
    justifyContent: "center",
  },
  reservationDropdownRadius: 6,
  reservationLocationDropdownBox: {
    alignItems: "center",
    bg: "background.100",
    justifyContent: "center",
    px: { base: 6, md: 16 },
    py: 4,
  },
  reservationLocationDropdownSelectBox: {
    borderColor: "role.line",
    borderRadius: 6,
    borderWidth: 1,
    width: { base: "100%", md: "400px" },
  },
  restaurantDetails_ActionButtons_ViewMenu_Box: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    px: 4,
  },
  successConfirmationModalCTAWidth: { width: "100%" },
  tabLocationsTopWidth: 0,
  tempDescriptionBox: ({ isChild }: SlotProps) => ({
    bg: "white",
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: { base: 0, md: isChild ? 0 : 10 },
    borderTopLeftRadius: 10,
    borderTopRightRadius: { base: 0, md: isChild ? 0 : 10 },
    px: { base: 3, md: isChild ? 3 : 5 },
    py: 5,
    shadow: 11,
    width: { base: "177px", md: isChild ? "177px" : "325px" },
  }),
} satisfies Slots;

export const views = {
  borderRadiusValue,
  confirmationCardLayout: { borderRadius: 12 },
  myAccountConfirmationHeadContainer: {
    bg: "role.panel",
    borderRadius: 12,
    mb: { base: 4, md: 2 },
    mt: { md: 5 },
    mx: { base: "auto", md: "67px" },
    p: 7,
  },
  myAccountConfirmationViewContainer: ({ isMobile }: SlotProps) => ({
    bg: "role.card",
    borderRadius: { base: 0, md: 12 },
    my: 8,
    py: 5,
    shadow: isMobile ? undefined : 2,
  }),
  myAccount_orderHistoryCard_container: {
    bg: "role.card",
    borderRadius: 16,
    flex: 1,
    mb: 3,
    mt: 2,
    mx: 2,
    shadow: 4,
  },
  myAccount_paymentOptions_giftCards_iconWarpper: { mr: 5, py: 2 },
} satisfies Slots;

export const rows = {
  borderRadiusValue,
  checkoutBtn: {
    alignItems: "center",
    borderRadius: 8,
    justifyContent: "space-around",
    px: 5,
    py: 3,
  },
  menuDetailIsUnavailable: {
    bg: "role.lineSoft",
    borderColor: "themeSectionSeparator",
    borderRadius: 12,
    overflow: "hidden",
    shadow: 5,
  },
  orderTrackingCallHelpHStack: { alignItems: "center", justifyContent: "center" },
  reservationLocationItemHStack: {
    alignItems: "flex-start",
    borderBottomWidth: 1,
    borderColor: "role.line",
    justifyContent: "space-between",
    m: { base: 0, md: 4 },
    px: { base: 0, md: 4 },
    py: { base: 6, md: 4 },
  },
} satisfies Slots;

export const stacks = {
  borderRadiusValue,
  restaurantDetails_CurrentStatusAndWaitlist_AvailabilityStack: {
    direction: { base: "row", lg: "column" },
    justifyContent: "space-between",
    mt: 3,
    space: 4,
  },
  restaurantDetails_CurrentStatusAndWaitlist_WaitTimeStack: {
    alignItems: "center",
    direction: { base: "column", lg: "row" },
    mr: 4,
    space: { lg: 3 },
  },
  restaurantDetails_RestInfo_AddressLink_Stack: { direction: { base: "column", lg: "row" } },
  skuSelectorItem: { borderRadius: 12 },
} satisfies Slots;

export const dividers = {
  jwcFooterBlockDivider: {
    bg: "role.faint",
    height: 4,
    mx: 6,
    orientation: "vertical",
    width: 0.4,
  },
  restaurantDetails_RestInfo_Divider: { mx: 5 },
  restaurantDetails_RestTimings_Divider: { bg: "restaurantTimingsDividerColor", mb: 4 },
} satisfies Slots;
