import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnSlots } from "../merge-brand";

const small = { fontSize: 14 } satisfies StyleRecord;
const black = { color: "#000000" } satisfies StyleRecord;
const brown = { color: "#54301A" } satisfies StyleRecord;

const bronze = { color: "primary.100" } satisfies StyleRecord;
const rust = { color: "#963E2A" } satisfies StyleRecord;
const grey = { color: "#404040" } satisfies StyleRecord;
const light = { fontWeight: 200 } satisfies StyleRecord;
const choiceHeading = {
  color: "white",
  textTransform: undefined,
  _web: { fontSize: { base: 17, md: 24 } },
} satisfies StyleRecord;

export const texts = {
  addBtnText: { fontSize: 14, maxWidth: undefined },
  legalDisclaimerText: { fontSize: undefined, lineHeight: 5 },
  menuDetailPropertyAccordionDescription: { color: "white" },
  menuItemDetailsPropertyAccordionHeading: choiceHeading,
  skuMenuItemDetailsPropertyAccordionHeading: choiceHeading,

  checkAmount: { fontSize: 14, lineHeight: 4 },
  checkText: { fontSize: 14, lineHeight: 4 },
  confirmationDeliveryAddressTitle: { _web: { lineHeight: 3 } },
  confirmationDeliveryDateTimeTitle: { _web: { lineHeight: 3 } },
  confirmationOrderDetailsTitle: { _web: { pt: "24px", px: "17px" } },
  curbsideCheckInAvailableText: { fontSize: 12, lineHeight: 4 },
  orderStatusCurbsideCheckInButtonPrimary: small,
  orderStatusCurbsideCheckInButtonSecondary: small,
  orderStatusDeatilsTitle: brown,
  orderStatusPayNowButtonText: small,
  orderStatusTrackingTitle: black,
  orderTrackingCallHelpText: black,
  orderTrackingLocationTimeSectionText: black,

  restaurantDetails_ActionButtons_CTAButtonLabelText: { fontSize: 16, fontWeight: 700 },
  restaurantDetails_Amenities_Description: grey,
  restaurantDetails_Amenities_Title: { fontWeight: undefined, textTransform: undefined },
  restaurantDetails_Amenities_TitleText: { color: "role.text", fontSize: 20 },
  restaurantDetails_OrderButton_LabelText: {
    fontWeight: 700,
    _web: { textTransform: "uppercase" },
  },
  restaurantDetails_RestAbout_DescText: { color: "role.body", fontWeight: 300, lineHeight: 21 },
  restaurantDetails_RestInfo_AddressText: {
    ...rust,
    textDecorationColor: "#963E2A",
    _web: { lineHeight: { base: 6, lg: 7 } },
  },
  restaurantDetails_RestInfo_AddToFavoritesText: { ...rust, pt: undefined },
  restaurantDetails_RestInfo_DistanceText: rust,
  restaurantDetails_RestInfo_GetDirectionsText: rust,
  restaurantDetails_RestInfo_PhoneNumberText: { ...rust, ml: 1 },
  restaurantDetails_RestInfo_TitleText: { fontWeight: 1000 },
  restaurantDetails_RestTimings_FullDayItemText: { ...grey, fontWeight: 300 },
  restaurantDetails_RestTimings_FullDayTitleText: { ...bronze, fontWeight: 500 },
  restaurantDetails_RestTimings_HoursItemText: { ...grey, fontWeight: 300 },
  restaurantDetails_RestTimings_HoursTitleText: { ...bronze, fontWeight: 500 },
  restaurantDetails_RestTimings_SpecialDayTitleText: { color: "role.body" },
  restaurantDetails_RestTimings_SpecialHoursText: { fontStyle: undefined },
  restaurantDetails_RestTimings_TitleText: { color: "role.text", fontSize: { base: 20, lg: 32 } },
  restaurantDetails_RestTimings_WeekDay: { ...bronze, fontSize: 12 },
  restaurantDetails_RestWaitlist_JoinWaitlistText: { _web: undefined },
  restaurantDetails_RestWaitlist_WaitlistAvailabilityDescText: {
    ...grey,
    fontSize: { base: 14, lg: 16 },
    lineHeight: { lg: 5 },
  },
  restaurantDetails_RestWaitlist_WaitlistAvailabilityPartySize: brown,
  restaurantDetails_RestWaitlist_WaitlistAvailabilityRestName: brown,

  addEditCCTitle: { color: "white" },
  ca_confirmationView_prefLocationName: { mt: undefined },
  myAccount_fallBackPictureText: bronze,
  myAccount_mobileHeader_text: { color: "#2A2C25" },
  myAccount_order_history_title: { fontSize: 20 },
  myAccount_orderHistoryItem_orderNumber: { color: "role.body" },
  myAccount_orderHistoryItem_orderPrice: { color: "role.action" },
  myAccount_orderHistoryItem_pickpDate: {
    _web: {
      color: { base: "#606060", md: "#303030" },
      fontSize: { base: 12, md: 13 },
      fontWeight: 200,
    },
  },
  myAccount_paymentOptions_gcl_number: { fontSize: 16, lineHeight: undefined },
  myAccount_paymentOptions_giftCards_AddCTAText: { _web: { textTransform: "uppercase" } },
  myAccount_paymentOptions_noSavedCreditCards_message: { _web: undefined },
  myAccount_paymentOptions_noSavedGiftCards_message: { _web: undefined },
  myAccount_paymentOptions_savedCreditCards_title: small,
  myAccount_paymentOptions_savedGiftCards_title: small,
  myAccount_preferred_loc_card_title: { ...light, color: "themeGrey", fontSize: 12 },
  myAccount_preferred_loc_title: { ...black, fontSize: 20 },
  myAccount_profileInfo_infoList_changeOperation: {
    color: { base: "themeGrey", md: "secondary.300" },
  },
  myAccountContainerTitle: { color: "#2A2C25" },
  myAccountDOBPrevText: ({ prevMonthButtonDisabled }: SlotProps) => ({
    color: prevMonthButtonDisabled ? "transparent" : "#514B46",
  }),
  myAccountLocationCardAddress: light,
  myAccountLocationCardHeader: { fontWeight: 400 },
  order_history_details_order_from_text: light,
  order_history_details_pickup_time_desc: { color: "orderHistoryDetailsAddress" },
  order_history_details_pickup_time_text: light,
  order_history_details_restaurant_name_text: { fontSize: 12 },
} satisfies OwnSlots;
