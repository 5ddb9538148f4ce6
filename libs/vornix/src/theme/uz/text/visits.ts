import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnSlots } from "../../merge-brand";

const white = { color: "white" } satisfies StyleRecord;
const nearBlack = { color: "#2A2C25" } satisfies StyleRecord;
const rust = { color: "#A2402A" } satisfies StyleRecord;
const bold = { fontWeight: 500 } satisfies StyleRecord;
const ink = { color: "#020001" } satisfies StyleRecord;

export const visitTexts = {
  allLocationsLengthText: { fontWeight: 400 },
  allLocationsSelectHeading: { fontSize: 28 },
  allLocationsSelectText: { fontSize: 20, fontWeight: 600 },
  allLocationsText: ({ isLocationSearchPage }: SlotProps) => ({
    color: isLocationSearchPage ? "#020001" : "#2A2C25",
    fontFamily: "Montserrat-Bold",
  }),
  btnText: white,
  headerText: white,
  locationListRestaurantDetails: ({ isFromLocationSearch }: SlotProps) => ({
    fontSize: isFromLocationSearch ? 14 : 12,
    fontWeight: isFromLocationSearch ? 400 : 300,
    lineHeight: 14,
    _web: { lineHeight: "18px", width: isFromLocationSearch ? "100%" : "70%" },
  }),
  locationListRestaurantName: ({ isFromLocationSearch }: SlotProps) => ({
    fontSize: isFromLocationSearch ? 18 : 16,
    lineHeight: 18,
  }),
  locationListResturantAddressSecondLine: { fontSize: 12 },
  locationText: white,
  phoneNumberText: white,
  restaurantDetails_ActionButtons_CTAButtonLabelText: {
    color: { base: "orderFromHereButtonTextColor", lg: "amenitiesActionButtonsColor" },
    fontSize: 14,
    fontWeight: 500,
    textTransform: "uppercase",
  },
  restaurantDetails_OrderButton_LabelText: {
    fontSize: 14,
    fontWeight: 500,
    textTransform: "uppercase",
  },
  restaurantDetails_RestAbout_TitleText: { fontSize: { base: 16, lg: 20 } },
  restaurantDetails_RestInfo_AddressText: {
    lineHeight: 5,
    mr: { lg: 16 },
    my: 2.5,
    _web: { lineHeight: { base: 5, lg: 7 }, my: 4 },
  },
  restaurantDetails_RestInfo_TitleText: bold,
  restaurantDetails_RestTimings_FullDayItemText: { maxWidth: "45%" },
  restaurantDetails_RestTimings_FullDayTitleText: {
    color: "restaurantTimingsTextColor",
    maxWidth: "45%",
  },
  restaurantDetails_RestTimings_HoursItemText: { maxWidth: "55%" },
  restaurantDetails_RestTimings_HoursTitleText: {
    color: "restaurantTimingsTextColor",
    maxWidth: "55%",
  },
  restaurantDetails_RestTimings_SpecialHoursText: { color: { base: "#606060", lg: "#404040" } },
  restaurantDetails_RestTimings_WeekDay: { fontSize: 12 },
  restaurantDetails_RestWaitlist_JoinWaitlistText: bold,
  restaurantDetails_RestWaitlist_WaitlistAvailabilityDescText: { color: "#404040" },

  joinWaitlist_Header_MyAcc: white,
  jwcEstWaitTime: { color: "#54301A" },
  jwcHeaderDirectionsText: rust,
  jwcLeaveTheLineModalBody: { color: { base: "#606060", lg: "#020001" } },
  jwcOrderAheadText: { fontSize: { base: 22, lg: 28 }, lineHeight: 32 },
  jwcOrderWhileYouWaitText: { color: { base: "white", lg: "#A2402A" } },
  jwcRestDetails: { color: "#80603D" },
  jwcRestName: { color: "#80603D" },
  jwcTitle: { color: "#54301A" },
  jwcWaitTimeVary: nearBlack,
  qualityStoryDescText: { fontSize: { base: 21, lg: 28 }, fontWeight: 600, lineHeight: 32 },
  refreshIconText: rust,
  reservationFilterStateHeading: { ...ink, fontWeight: 300 },
  reservationInfoValue: ink,
  reservationListCardCtaText: ink,
  reservationListCardDirections: { fontWeight: 700, lineHeight: 12 },
  reservationListHeaderUpcoming: { color: "primary.100", fontWeight: 800 },
  reservationPickerTopLabelText: { color: "#707070" },
  reservationsChangeLocationChangeText: { fontSize: { base: "2xs", md: "sm" } },
  reservationStaticLinkText: { color: "primary.100" },
  reservationTabsText: ({ isActive }: SlotProps) => ({
    color: isActive ? "#000000" : "white",
    opacity: undefined,
  }),
  waitlistErrorBody: { letterSpacing: -1 },
  waitlistErrorTitle: nearBlack,
} satisfies OwnSlots;
