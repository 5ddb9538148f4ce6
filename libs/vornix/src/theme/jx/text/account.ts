import type { StyleRecord } from "vornix/ui/style/style-types";
import type { OwnSlots } from "../../merge-brand";

const link = {
  fontWeight: 500,
  letterSpacing: -0.3,
  textTransform: "uppercase",
} satisfies StyleRecord;
const smallTitle = {
  color: "role.faint",
  fontWeight: 200,
  letterSpacing: 0.3,
  lineHeight: 3,
} satisfies StyleRecord;

export const accountTexts = {
  addEditCreditCard_add_pressable_text: { fontSize: 20, fontWeight: 500, letterSpacing: -0.3 },
  createAccountSelectPrefLocationText: { lineHeight: 6, ml: 1, mr: 8 },
  headerTitle: { fontSize: 16, lineHeight: 5 },
  myAccountChangeLocationChangeText: { fontWeight: 500, letterSpacing: -0.3 },
  myAccountConfirmationHeadSubText: { my: 0, pt: 0 },
  myAccountConfirmationHeadTitle: { my: 2 },
  myAccountContainerTitle: { color: "#2A2C25" },
  myAccount_ChangeField_title: { pb: 3 },
  myAccount_MenuListItem_cardText_subText: {
    color: "role.faint",
    fontSize: 12,
    letterSpacing: -0.3,
    lineHeight: 3,
  },
  myAccount_MenuListItem_cardText_subTitle: {
    fontWeight: 500,
    letterSpacing: -0.4,
    lineHeight: 3,
  },
  myAccount_button_editConfirmation_text: link,
  myAccount_fallBackPictureText: { color: "role.body" },
  myAccount_orderHistoryItem_orderPrice: { color: "primary.100", fontWeight: 500 },
  myAccount_orderHistoryItem_pickpDate: {
    _web: { color: "role.muted", fontSize: { base: 12, md: 13 }, fontWeight: 200 },
  },
  myAccount_paymentOptions_AddGC_AS_AddText: {
    mb: 4,
    _web: { fontWeight: 500, letterSpacing: -0.3, mt: 4 },
  },
  myAccount_paymentOptions_giftCards_addLimitMessage: { letterSpacing: -0.3, maxWidth: 40 },
  myAccount_paymentOptions_noSavedCards_message: {
    _web: {
      mt: { base: 32, md: 8 },
      pl: { base: 0, md: 5 },
      textAlign: { base: "center", md: "left" },
    },
  },
  myAccount_paymentOptions_gcl_number: { fontSize: 16 },
  myAccount_paymentOptions_noSavedCreditCards_message: { color: "role.muted" },
  myAccount_paymentOptions_noSavedGiftCards_message: { color: "role.muted" },
  myAccount_paymentOptions_showCC_BS_title: { color: "white" },
  myAccount_profileInfo_infoList_changeOperation: { color: { base: "themeGrey", md: "#8E774D" } },
  myAccount_profileInfo_infoList_emailChange: { ...link, fontSize: 14 },
  myLocationsLoginText: { fontWeight: 700 },
  noPrefLocationScreen_btn_text: link,
  OnboardingScreenTitleTextColor: { color: "#222828" },
  orderHistory_reorderText: { _web: { letterSpacing: -0.2 } },
  order_history_details_order_from_text: smallTitle,
  order_history_details_order_number_text: {
    color: "primary.100",
    letterSpacing: -0.3,
    lineHeight: 6,
  },
  order_history_details_pickup_time_text: smallTitle,
  order_history_details_text: { fontSize: 14, letterSpacing: -0.3 },
  successDialogTitleText: { lineHeight: 4 },
} satisfies OwnSlots;
