import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnSlots } from "../merge-brand";

const accent = { color: "primary.100" } satisfies StyleRecord;
const accentOnWeb = { _web: accent } satisfies StyleRecord;
const capitals = {
  fontFamily: "headingSecondary",
  textTransform: "uppercase",
} satisfies StyleRecord;
const choiceHeading = { ...capitals, fontSize: { base: "2xl", md: 32 } } satisfies StyleRecord;
const filledValue = { color: "role.body" } satisfies StyleRecord;

export const texts = {
  errorDialogBoxTitle: { fontSize: 24 },
  headerTitle: { fontSize: 24 },
  modalWrapper_headerText: { fontSize: 24 },
  noThanksText: { fontSize: 22 },

  addToCardButtonPriceText: { fontSize: 22 },
  addToCardButtonText: { fontSize: 22 },
  menuItemInfoName: { fontSize: { base: 32, md: 44 } },
  categoryFontSize: { fontSize: { base: 30, md: 40 } },
  subCategoryFontSize: { fontSize: { base: 22, md: 30 } },
  menuItemDetailsPropertyAccordionHeading: { ...choiceHeading, _web: { letterSpacing: -0.3 } },
  skuMenuItemDetailsPropertyAccordionHeading: choiceHeading,

  confirmationHowToText: { color: { base: "#494949", lg: "#484238" } },
  confirmationMarketingTitle: { color: "#55111E" },
  confirmationOrderTotal: accentOnWeb,
  confirmationOrderTotalLabel: accentOnWeb,
  confirmationSvgCenteredText: null,
  deliveryAddressRequiredFieldText: { color: "#821A2E" },
  orderStatusDeatilsTitle: { color: "#55111E" },

  locationSearch_search_current_location_text: {
    fontSize: { base: "sm", md: "md" },
    lineHeight: { base: 4, md: 5 },
  },
  locationTitleHeader: { ...capitals, fontSize: 24, fontWeight: 400 },
  restaurantDetails_ActionButtons_CTAButtonLabelText: { fontSize: 16 },
  restaurantDetails_RestInfo_AddressText: { fontWeight: 400, _web: { mb: 4, mt: 2 } },
  restaurantDetails_RestInfo_PhoneNumberText: { color: "#606060", fontWeight: 200, ml: 2 },
  restaurantDetails_RestTimings_TitleText: { color: "#2A2C25", fontSize: 20 },
  restaurantDetails_RestTimings_WeekDay: { color: "#2A2C25" },
  restaurantDetails_RestWaitlist_JoinWaitlistText: ({ disabled }: SlotProps) => ({
    color: disabled ? "#BCBCBC" : "white",
  }),
  restaurantDetails_RestWaitlist_WaitlistAvailabilityDescText: { maxWidth: undefined },
  restaurantDetails_RestWaitlist_WaitlistAvailabilityRestName: accent,

  waitlistDisclaimer: { fontSize: 12, lineHeight: 16 },
  joinWaitlist_EstTime_Available_Time: { color: "role.body" },
  joinWaitlist_EstTime_Title: { color: "#494949" },
  joinWaitlist_Form_Filled_Email: filledValue,
  joinWaitlist_Form_Filled_Name: filledValue,
  joinWaitlist_Form_Filled_PhoneNumber: filledValue,
  joinWaitlist_Form_Filled_Status: { ...accent, fontSize: 14 },
  joinWaitlist_Guests_Note: { fontSize: 12, fontWeight: 200, letterSpacing: -0.3 },
  joinWaitlist_Guests_PhoneNumber: { flexDirection: "row", fontSize: 12, whiteSpace: "nowrap" },
  joinWaitlist_Header_MyAcc: { color: "white" },
  joinWaitlist_StaticMap_ChangeLocation_Web: accent,
  waitlist_leave_the_line_link: accent,
  waitlist_leave_the_line_text: { fontSize: 15 },
  waitlistBannerHeaderText: null,
  waitlistLocationShare: accent,
  waitlistTableText: { lineHeight: 12 },

  myAccountChangeLocationChangeText: accent,
  myAccountConfirmationHeadTitle: { fontFamily: "headingSecondary" },
  myAccountContainerTitle: { ...accent, fontWeight: 800, letterSpacing: -0.3 },
  myAccountDOBNextText: ({ nextMonthButtonDisabled }: SlotProps) =>
    nextMonthButtonDisabled ? {} : { color: "role.body" },
  myAccountDOBPrevText: ({ prevMonthButtonDisabled }: SlotProps) =>
    prevMonthButtonDisabled ? {} : { color: "role.body" },
  myAccountLocationCardHeader: { fontFamily: "Montserrat-Medium", letterSpacing: -0.3 },
  myAccount_MenuListItem_cardText_title: { letterSpacing: -0.3, lineHeight: 4 },
  myAccount_edit_fileds_sheet_title: {
    _web: { color: "white" },
    fontSize: 20,
    lineHeight: 6,
    textAlign: "center",
  },
  myAccount_fallBackPictureText: accentOnWeb,
  myAccount_orderHistoryItem_pickpDate: {
    _web: { color: { base: "#606060", md: "#303030" }, fontSize: { base: 13, md: 14 } },
  },
  myAccount_order_history_order_details_modal_header_title: {
    color: "white",
    fontSize: 20,
    fontWeight: 500,
  },
  myAccount_profileInfo_infoCard_terms2: accentOnWeb,
  myAccount_profileInfo_infoList_emailChange: accentOnWeb,
  order_history_details_text2: null,

  myAccount_add_gift_card_action_sheet_check_balance_text: { _web: { my: { base: 3.5, md: 4 } } },
  myAccount_paymentOptions_AddGC_AS_AddText: { _web: { mb: { base: 3, md: 4 }, mt: 4 } },
  myAccount_paymentOptions_gcl_number: { fontSize: 16 },
  myAccount_paymentOptions_giftCards_AddCTAText: { fontSize: 14, fontWeight: 500 },
  myAccount_paymentOptions_noSavedCards_title: {
    fontFamily: "LeagueGothic-Regular",
    fontSize: 32,
    fontWeight: 400,
    textTransform: "uppercase",
  },
  myAccount_paymentOptions_title: {
    color: undefined,
    fontFamily: "headingSecondary",
    fontSize: 30,
    fontWeight: 500,
    letterSpacing: -0.3,
    mb: 3,
    ml: 5,
    mt: 6,
  },
} satisfies OwnSlots;
