import type { SlotProps } from "vornix/ui/style/theme-types";
import { borderRadiusValue } from "./slot-radii";
import type { Slots } from "./slots";

export const views = {
  borderRadiusValue,
  confirmationCardLayout: { borderRadius: 12 },
  myAccountConfirmationHeadContainer: {
    bg: "#F8F7F6",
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
    _web: { flex: null },
  },
  myAccount_paymentOptions_giftCards_iconWarpper: { mr: 5, py: 2 },
} satisfies Slots;

export const rows = {
  borderRadiusValue,
  cartItemButtonsContainer: { justifyContent: "space-between" },
  checkoutBtn: {
    alignItems: "center",
    borderRadius: 8,
    justifyContent: "space-around",
    px: 5,
    py: 3,
  },
  locationSearchSearchThisArea: {
    alignItems: "center",
    left: 0,
    position: "absolute",
    top: { base: 4, md: 8 },
    width: "100%",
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
  scheduledOrderForm: {
    alignItems: "center",
    bg: "timeDropDownBg",
    borderRadius: 8,
    minHeight: "48px",
    px: 3,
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
  jwcFooterBlockDivider: { bg: "#8A8585", height: 4, mx: 3.5, orientation: "vertical", width: 0.4 },
  listItemDivider: { alignSelf: "center", bg: "role.line", height: 6, orientation: "vertical" },
  restaurantDetails_RestInfo_Divider: { mx: 5 },
  restaurantDetails_RestTimings_Divider: { bg: "restaurantTimingsDividerColor", mb: 4 },
} satisfies Slots;
