import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnSlots } from "../../merge-brand";

const bold = { fontFamily: "TradeGothicLTStd-Bold" } satisfies StyleRecord;
const sectionTitle = { ...bold, fontSize: 24, textTransform: "uppercase" } satisfies StyleRecord;

const taupe = { color: "#70695C" } satisfies StyleRecord;
const brown = { color: "#54301A" } satisfies StyleRecord;
const paleBrown = { color: "#80603D" } satisfies StyleRecord;

export const visitTexts = {
  allLocationsSelectHeading: { fontSize: 28 },
  allLocationsSelectText: { color: "role.body", fontSize: { base: 16, md: 20 } },
  allLocationsText: ({ isLocationSearchPage }: SlotProps) => ({
    color: isLocationSearchPage ? "#2A2C25" : "primary.100",
    fontSize: 22,
  }),
  locationListRestaurantDetails: ({ isFromLocationSearch }: SlotProps) => ({
    lineHeight: 14,
    _web: { lineHeight: "18px", width: isFromLocationSearch ? "100%" : "70%" },
  }),
  locationListRestaurantName: ({ isFromLocationSearch }: SlotProps) => ({
    fontSize: { base: 16, md: isFromLocationSearch ? 18 : 16 },
    fontWeight: 600,
    lineHeight: 18,
  }),
  locationTitleHeader: { fontWeight: 500 },
  restaurantDetails_ActionButtons_CTAButtonLabelText: {
    ...bold,
    fontSize: 16,
    _web: { textTransform: "uppercase" },
  },
  restaurantDetails_Amenities_TitleText: sectionTitle,
  restaurantDetails_OrderButton_LabelText: { ...bold, _web: { textTransform: "uppercase" } },
  restaurantDetails_RestAbout_TitleText: sectionTitle,
  restaurantDetails_RestInfo_AddressText: {
    color: "primary.100",
    fontWeight: 500,
    textDecorationColor: "primary.100",
    _web: { lineHeight: { base: 5, lg: 7 } },
  },
  restaurantDetails_RestInfo_AddToFavoritesText: { ...bold, pt: 1 },
  restaurantDetails_RestInfo_DistanceText: { color: "#C16436" },
  restaurantDetails_RestInfo_PhoneNumberText: { color: "role.muted" },
  restaurantDetails_RestInfo_TitleText: {
    fontSize: { base: 24, lg: 42 },
    textTransform: "uppercase",
  },
  restaurantDetails_RestTimings_FullDayItemText: { fontWeight: 300 },
  restaurantDetails_RestTimings_FullDayTitleText: { maxWidth: "48%" },
  restaurantDetails_RestTimings_HoursItemText: { fontWeight: 300 },
  restaurantDetails_RestTimings_HoursTitleText: { maxWidth: "52%" },
  restaurantDetails_RestTimings_SpecialHoursText: { color: "#404040" },
  restaurantDetails_RestTimings_TitleText: sectionTitle,
  restaurantDetails_RestTimings_WeekDay: { bottom: 1, fontSize: 12 },
  restaurantDetails_RestTimings_WeekDayIconText: { pt: 1, _ios: { pl: 0.5, pt: 0.5 } },
  restaurantDetails_RestWaitlist_JoinWaitlistText: {
    ...bold,
    _web: { textTransform: "uppercase" },
  },
  restaurantDetails_RestWaitlist_WaitlistAvailabilityDescText: {
    color: { base: "#404040", lg: "role.body" },
    fontSize: { base: 14, lg: 16 },
  },

  reservationCancelSuccessBody: taupe,
  reservationCancelSuccessHeader: taupe,
  reservationPickerTopLabelText: { color: "#707070", fontSize: 11 },
  reservationConfirmModalBodyText: { fontSize: 14 },
  reservationFilterStateHeading: { color: "#2A2C25" },
  reservationListCardDirections: { fontWeight: 700, lineHeight: 12 },
  reservationPoliteDressText: { color: "role.body" },
  reservationTabsText: ({ isActive }: SlotProps) => ({
    color: isActive ? "primary.100" : "white",
    fontSize: 18,
    fontWeight: 500,
    letterSpacing: -0.3,
    opacity: 1,
    pt: 1,
  }),

  jwcEstWaitTime: brown,
  jwcEstWaitTimePrefix: brown,
  jwcLeaveTheLine: { color: "role.body" },
  jwcPartySize: brown,
  jwcPartySizeNumber: brown,
  jwcRestDetails: paleBrown,
  jwcRestName: paleBrown,
  jwcTitle: brown,
  jwcViewPdfMenu: { color: "role.body" },
  leaveWaitlistErrorModal: { color: "role.muted" },
  refreshIconText: { color: "#A2402A" },
  waitlistErrorTitle: { color: "#2A2C25" },
  joinWaitlist_Header_MyAcc: { color: "white" },
  jwcOrderAheadText: { fontSize: { base: 22, lg: 28 }, lineHeight: 32 },
  jwcOrderWhileYouWaitText: { color: { base: "white", lg: "#A2402A" } },
  jwcWaitTimeVary: { color: "#2A2C25", fontSize: 18 },
  waitlistBannerText: { pl: 8 },
  waitlistErrorBody: { letterSpacing: -1 },
  waitlistLocationShare: { color: "#B31900" },
  waitlistOrder: { fontWeight: 500 },
  waitlistTableHeaderText: { fontSize: { base: 10, md: 12, lg: 14 }, fontWeight: 400 },
  waitlistTableNotUserName: { fontSize: undefined },
  waitlistTableText: { fontSize: { base: 12, lg: 14 } },
} satisfies OwnSlots;
