import type { StyleRecord } from "vornix/ui/style/style-types";
import type { OwnSlots } from "../../merge-brand";

const red = { color: "primary.100" } satisfies StyleRecord;

export const visitTexts = {
  locationListItemButtonText: { mt: 1.5 },
  locationSearchHeading: { fontSize: 24 },
  locationTitleHeader: { fontFamily: undefined, textTransform: undefined },
  restaurantDetails_ActionButtons_CTAButtonLabelText: {
    fontFamily: "Terfens-Medium",
    _web: undefined,
  },
  restaurantDetails_Amenities_Description: { color: "role.muted" },
  restaurantDetails_Amenities_TitleText: { fontSize: { base: 20, lg: 30 } },
  restaurantDetails_OrderButton_LabelText: {
    fontFamily: "Terfens-Medium",
    _web: { textTransform: undefined },
  },
  restaurantDetails_RestAbout_TitleText: { fontSize: { base: 20, lg: 30 } },
  restaurantDetails_RestInfo_AddressText: {
    fontSize: 15,
    _web: { fontSize: { base: 14, lg: 16 } },
  },
  restaurantDetails_RestInfo_PhoneNumberText: { ml: 1, _web: { mx: null } },
  restaurantDetails_RestInfo_TitleText: {
    fontFamily: "heading",
    fontSize: { base: 28, lg: 32 },
    fontWeight: 400,
  },
  restaurantDetails_RestTimings_SpecialHoursText: { color: "#6D6D6D" },
  restaurantDetails_RestTimings_TitleText: { color: "#000000", fontSize: { base: 20, lg: 30 } },
  restaurantDetails_RestWaitlist_JoinWaitlistText: {
    fontFamily: "Terfens-Medium",
    _web: undefined,
  },
  restaurantDetails_RestWaitlist_WaitlistAvailabilityRestName: red,
  savedLocationSearchEntryText: red,
  searchThisAreaText: { mt: -0.5 },

  howItWorksActionButton: { fontWeight: 600, my: 4.5 },
  joinWaitlist_CTA_Cancel_Button_Text: {
    color: "role.heading",
    fontFamily: "bodyBold",
    fontWeight: 600,
  },
  joinWaitlist_CTA_JW_Button_Text: { fontFamily: "bodyBold", fontWeight: 600 },
  joinWaitlist_EstTime_Available_Text: { color: "role.heading" },
  joinWaitlist_EstTime_Available_Time: { fontFamily: "LondrinaSolid-Regular", fontSize: 38 },
  joinWaitlist_EstTime_Title: {
    color: "role.heading",
    fontFamily: "bodyBold",
    fontSize: 16,
    fontWeight: 500,
  },
  joinWaitlist_Form_Checkbox: { _web: { userSelect: "none" } },
  joinWaitlist_Form_Filled_Status: { color: "#993324" },
  joinWaitlist_Form_Mobile_Number_Info_Text: { color: "#7E7E7E" },
  joinWaitlist_Form_Title: {
    color: undefined,
    fontFamily: "bodyBold",
    fontSize: { base: 16, lg: 20 },
    fontWeight: 600,
  },
  joinWaitlist_Guests_Note: { letterSpacing: -0.3 },
  joinWaitlist_Guests_Note_Wrapper: { mb: 2, px: 4 },
  joinWaitlist_Guests_Number: {
    fontFamily: "bodyBold",
    fontSize: { base: 14, lg: 16 },
    fontWeight: 500,
    lineHeight: 6,
    textAlign: "center",
  },
  joinWaitlist_Guests_PhoneNumber: {
    fontSize: 10,
    _web: { flexDirection: "row", whiteSpace: "nowrap" },
  },
  joinWaitlist_Guests_Title: { fontFamily: "bodyBold", fontSize: { base: 14, lg: 16 } },
  joinWaitlist_Header_Logout: red,
  joinWaitlist_Header_MyAcc: red,
  joinWaitlist_Header_MyAcc_Mobile: red,
  joinWaitlist_StaticMap_ChangeLocation_Mobile: { _web: { fontSize: 14, textTransform: null } },
  joinWaitlist_StaticMap_ChangeLocation_Web: {
    fontFamily: "bodyBold",
    fontSize: 12,
    fontWeight: 500,
    mt: 3,
  },
  joinWaitlist_StaticMap_RestAddress: { fontSize: 12 },
  joinWaitlist_StaticMap_RestName: {
    color: "role.heading",
    fontFamily: "bodyBold",
    fontSize: { base: 12, md: 16 },
    fontWeight: 500,
    mb: 2,
  },
  joinWaitlist_WaitTimeInfo_Text: { fontSize: { base: 12, lg: 13 } },
  joinWaitlist_WineWhileYouWait_Msg: red,
  waitlist_leave_the_line_link: red,
  waitlistDisclaimer: { fontWeight: 200 },
  waitlistLocationName: { color: "role.heading" },
  waitlistLocationShare: red,
  waitlistOrder: red,
} satisfies OwnSlots;
