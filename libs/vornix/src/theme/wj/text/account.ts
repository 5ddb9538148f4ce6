import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnSlots } from "../../merge-brand";

const bold = { fontFamily: "bodyBold" } satisfies StyleRecord;
const boldRed = { color: "primary.100", fontFamily: "bodyBold" } satisfies StyleRecord;

export const accountTexts = {
  addCreditCard_securityBanner_titleText: bold,
  ca_confirmationView_details_heading: {
    color: "myAccountTextColor",
    fontFamily: "heading",
    fontSize: 32,
  },
  ca_confirmationView_prefLocationName: bold,
  ca_confirmationView_prefLocdetails_heading: {
    color: "myAccountTextColor",
    fontFamily: "heading",
    fontSize: 32,
  },
  ca_confirmationView_skipCta: bold,
  editProfileFullBottomButtonText: { fontSize: 20 },
  empty_screen_description: { fontSize: 18, _web: { color: "role.faint" } },
  gc_refreshBalance_cta_text: bold,
  myAccount_add_gift_card_action_sheet_check_balance_text: {
    color: "role.heading",
    fontFamily: "bodyBold",
    my: undefined,
  },
  myAccount_editFieldsConfirmationModalHeaderText: { fontFamily: "heading", fontSize: 32 },
  myAccount_fallBackPictureText: { color: "#A80000", fontFamily: "heading", fontSize: 36 },
  myAccount_MenuListItem_cardText_subText: { lineHeight: undefined },
  myAccount_MenuListItem_cardText_title: { fontSize: 18 },
  myAccount_mobileHeader_text: { color: "role.text" },
  myAccount_order_history_order_details_modal_header_title: { color: "role.text", fontWeight: 300 },
  myAccount_order_history_title: { color: "myAccountTextColor", fontFamily: "bodyBold" },
  myAccount_orderHistoryItem_orderNumber: { color: "role.body" },
  myAccount_orderHistoryItem_orderPrice: bold,
  myAccount_paymentOptions_AddGC_AS_AddText: { fontFamily: "bodyBold", fontSize: 16 },
  myAccount_paymentOptions_gcl_bal: { lineHeight: 8 },
  myAccount_paymentOptions_giftCards_addLimitMessage: { lineHeight: 5 },
  myAccount_paymentOptions_giftCards_addNew: {
    color: "primary.100",
    fontFamily: "bodyBold",
    fontSize: 12,
  },
  myAccount_paymentOptions_noSavedCards_title: {
    fontFamily: "body",
    fontSize: 18,
    fontWeight: 400,
  },
  myAccount_paymentOptions_noSavedCreditCards_message: { textAlign: "center" },
  myAccount_paymentOptions_noSavedGiftCards_message: { textAlign: "center" },
  myAccount_paymentOptions_savedCreditCards_title: bold,
  myAccount_paymentOptions_savedGiftCards_title: bold,
  myAccount_paymentOptions_title: { fontFamily: "bodyBold", fontSize: 18, fontWeight: undefined },
  myAccount_preferred_loc_title: {
    color: "myAccountTextColor",
    fontFamily: "bodyBold",
    fontSize: 18,
  },
  myAccount_profileInfo_infoCard_subtext: { fontSize: 16 },
  myAccount_profileInfo_infoCard_terms2: { ...boldRed, fontSize: 12 },
  myAccount_profileInfo_infoCard_title: {
    color: "myAccountTextColor",
    fontFamily: "bodyBold",
    fontSize: 18,
  },
  myAccount_profileInfo_infoList_changeOperation: { color: { base: "themeGrey", md: "#E50019" } },
  myAccount_profileInfo_infoList_emailChange: boldRed,
  myAccount_updateQuestions_asterisk: { fontSize: 18 },
  myAccount_updateQuestions_selectedText: { fontSize: 18 },
  myAccountChangeLocationChangeText: boldRed,
  myAccountConfirmationHeadSubText: { color: "role.faint" },
  myAccountConfirmationHeadTitle: {
    color: undefined,
    fontFamily: "heading",
    fontSize: 32,
    fontWeight: 400,
  },
  myAccountContainerTitle: { fontFamily: "heading", fontSize: 32, fontWeight: 400 },
  myAccountDOBNextText: ({ nextMonthButtonDisabled }: SlotProps) => ({
    color: nextMonthButtonDisabled ? "transparent" : "role.heading",
  }),
  myAccountDOBPrevText: ({ prevMonthButtonDisabled }: SlotProps) => ({
    color: prevMonthButtonDisabled ? "transparent" : "role.heading",
  }),
  myAccountLocationCardHeader: bold,
  noPrefLocationScreen_btn_text: { fontFamily: "bodyBold", textTransform: "uppercase" },
  noPrefLocationScreen_description: { color: "role.faint" },
  order_history_details_order_from_text: { lineHeight: 3, mb: undefined },
  order_history_details_order_number_text: { color: "secondary200Mobile", fontFamily: "bodyBold" },
  order_history_details_pickup_time_desc: {
    color: "myAccountTextColor",
    fontFamily: "bodyBold",
    fontSize: 12,
  },
  order_history_details_pickup_time_text: { lineHeight: 3 },
  order_history_details_restaurant_address_text: { fontSize: 12, lineHeight: 4 },
  order_history_details_restaurant_name_text: { fontFamily: "bodyBold", fontSize: 12 },
  order_history_details_text: bold,
  orderHistory_reorderText: { color: "primary.100", fontWeight: 400 },
  passwordFooter_activeText: bold,
} satisfies OwnSlots;
