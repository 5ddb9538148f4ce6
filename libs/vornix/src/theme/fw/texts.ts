import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnSlots } from "../merge-brand";

const accent = { color: "primary.100" } satisfies StyleRecord;
const choiceHeading = {
  textTransform: undefined,
  _web: { fontSize: { base: "lg", md: 28 }, letterSpacing: -0.3 },
} satisfies StyleRecord;
const checkAction = {
  color: "primary.100",
  fontSize: 16,
  fontWeight: 300,
  lineHeight: 5,
  _web: { mb: { base: 4, md: 3.5 }, mt: { base: 5, md: 4 } },
} satisfies StyleRecord;

export const texts = {
  headerTitle: { fontSize: 20, fontWeight: 500 },

  addBtnText: ({ addButtonText }: SlotProps) =>
    (addButtonText?.length ?? 0) > 8 ? { fontSize: 12, _web: { fontSize: 10 } } : {},
  legalDisclaimerText: { lineHeight: 3 },
  menuCartHeaderTexLineHeightForApp: null,
  menuDetailPropertyAccordionDescription: {
    fontSize: 15,
    _web: { fontSize: { base: "xs", md: "md" } },
  },
  menuItemDetailsPropertyAccordionHeading: { ...choiceHeading, letterSpacing: 0 },
  nutritinalInfo: { fontSize: { base: "md", md: "lg" }, fontWeight: 500 },
  skuMenuItemDetailsPropertyAccordionHeading: { ...choiceHeading, fontSize: 18 },

  confirmationMarketingTitle: { color: "#4D2C42" },
  confirmationPickupDateTimeTitle: { py: 0, _web: { lineHeight: 3 } },
  confirmationThankYouDetailTitle: { color: "#484238" },
  confirmationThankYouMail: { color: "#4D2C42" },
  confirmationThankYouMailText: { color: "#332C28" },
  deliveryAddressRequiredFieldText: accent,
  orderStatusDeatilsTitle: { color: "#4D2C42" },

  locationTitleHeader: { fontFamily: "body", fontWeight: 500 },
  recentLocationsText: { fontSize: 16 },
  restTimingsSplMsg: { fontWeight: 600 },
  restaurantDetails_ActionButtons_CTAButtonLabelText: { fontSize: 16 },
  restaurantDetails_Amenities_TitleText: { fontSize: 20 },
  restaurantDetails_RestAbout_DescText: { fontSize: 14, fontWeight: 300, lineHeight: 5 },
  restaurantDetails_RestAbout_TitleText: { fontFamily: "Oswald-Medium", fontSize: 16 },
  restaurantDetails_RestInfo_AddressText: {
    ...accent,
    _web: { lineHeight: { base: 6, lg: 7 } },
  },
  restaurantDetails_RestInfo_PhoneNumberText: { ...accent, fontSize: { base: 14, lg: 18 } },
  restaurantDetails_RestTimings_TitleText: { fontSize: { base: 16, lg: 20 } },
  restaurantDetails_RestTimings_WeekDay: {
    color: {
      base: "restaurantDetailsSelectedWeekDayColor",
      lg: "restaurantTimingWeekDayTextColor",
    },
  },
  restaurantDetails_RestWaitlist_WaitlistAvailabilityDescText: { color: "role.body" },
  restaurantDetails_RestWaitlist_WaitlistAvailabilityRestName: { color: "role.body" },

  howItWorksActionButton: { fontWeight: 300 },
  howItWorksBanner: { fontWeight: 300 },
  joinWaitlist_EstTime_Available_Time: { color: "#54301A" },
  joinWaitlist_EstTime_Title: { color: "#332C28" },
  joinWaitlist_Form_Filled_Status: { color: "#993324" },
  joinWaitlist_Form_Title: { color: { base: "role.body", lg: "#2C2521" }, fontWeight: 500 },
  joinWaitlist_Guests_Number: { fontSize: { base: 14, lg: 20 } },
  joinWaitlist_Guests_PhoneNumber: { _web: { flexDirection: "row", whiteSpace: "nowrap" } },
  joinWaitlist_StaticMap_ChangeLocation_Web: {
    color: "secondary.300",
    fontSize: { lg: 16 },
    textTransform: "capitalize",
    _web: { textTransform: null },
  },
  joinWaitlist_StaticMap_RestAddress: { fontSize: 12, mb: 2 },
  waitlist_leave_the_line_link: accent,
  waitlistLocationName: { fontSize: 14 },
  waitlistLocationShare: { color: "#A2402A" },

  editProfileFullBottomButtonText: { fontSize: { base: 18, md: 16 } },
  myAccountChangeLocationChangeText: { textTransform: "uppercase" },
  myAccountConfirmationHeadTitle: { fontSize: 20, fontWeight: 400 },
  myAccountDOBNextText: ({ nextMonthButtonDisabled }: SlotProps) =>
    nextMonthButtonDisabled ? {} : { color: "role.body" },
  myAccountDOBPrevText: ({ prevMonthButtonDisabled }: SlotProps) =>
    prevMonthButtonDisabled ? {} : { color: "role.body" },
  myAccountLocationCardPhoneNumber: { fontWeight: 200 },
  myAccount_ChangeField_title: { my: 4 },
  myAccount_MenuListItem_cardText_subTitle2: { color: "role.faint" },
  myAccount_fallBackPictureText: { ...accent, fontSize: 22 },
  myAccount_orderHistoryItem_orderPrice: { _web: accent },
  myAccount_orderHistoryItem_pickpDate: { _web: { color: "role.body" } },
  myAccount_profileInfo_infoCard_terms: { color: "role.faint" },
  myAccount_profileInfo_infoCard_terms2: accent,

  myAccount_add_gift_card_action_sheet_check_balance_text: checkAction,
  myAccount_paymentOptions_AddGC_AS_AddText: {
    ...checkAction,
    color: "saveCardAddButtonTextColor",
  },
  myAccount_paymentOptions_deleteGiftCard_modalBodyText: { color: "role.muted" },
  myAccount_paymentOptions_giftCards_addLimitMessage: {
    color: "role.body",
    fontWeight: 300,
    lineHeight: 5,
  },
} satisfies OwnSlots;
