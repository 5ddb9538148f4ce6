import type { StyleRecord } from "vornix/ui/style/style-types";
import type { OwnSlots } from "../../layer-components";

/** The titles of screens, sheets, dialogs and sections: where a brand's display face speaks. */
const titleSlots = [
  // Screens
  ...["title", "headerTitle", "CheckOutHeaderText", "LoginHeaderText", "mobileAuthHeaderText"],
  ...["myAccount_mobileHeader_text", "myAccountContainerTitle", "myAccountConfirmationHeadTitle"],
  ...["myAccount_ChangeField_title", "myAccount_order_history_title", "addEditCCTitle"],
  ...["myAccount_paymentOptions_title", "myAccount_preferred_loc_title", "mpCheckHeaderText"],
  ...["allLocationsSelectHeading", "locationTitleHeader"],
  ...["confirmationThankYouTitle", "orderStatusTrackingTitle", "reservationListHeaderUpcoming"],
  ...["joinWaitlist_Header_Title", "jwcTitleText", "remoteCheckinTitle"],
  ...["waitlistErrorTitle", "waitlistCheckbackSoonTitle"],
  ...["deliveryAddressStartText", "deliveryDetailsTitle"],

  // Sheets and dialogs
  ...["errorDialogBoxTitle", "successDialogTitleText", "modalWrapper_headerText"],
  "sheetTitle",
  ...["myAccount_edit_fileds_sheet_title", "myAccount_paymentOptions_showCC_BS_title"],
  ...["myAccount_order_history_order_details_modal_header_title"],
  ...["myAccount_paymentOptions_gc_bottomSheet_titleLabel", "dateTimePickerModalTitle"],
  ...["myAccount_editFieldsConfirmationModalHeaderText", "reservationCancelSuccessHeader"],
  ...["reservationLocationModalHeaderText", "confirmPickupDetailsHeaderText"],
  ...["checkinErrorModalHeaderText", "checkinSuccessModalHeaderText"],
  ...["deliveryUnavailableModalSubHeading", "deliveryShowQuoteText"],

  // Sections
  ...["categoryFontSize", "subCategoryFontSize", "sectionHeaderText", "recommendationsHeading"],
  ...["restaurantDetails_Amenities_TitleText", "restaurantDetails_RestAbout_TitleText"],
  ...["restaurantDetails_RestInfo_TitleText", "restaurantDetails_RestTimings_TitleText"],
  ...["restDetailsHoursTitle", "restInfoTitle", "menuItemInfoName"],
  ...["RecommendedPairingText", "confirmationAccountHeader", "confirmationChangesHeader"],
  ...["confirmationEclubHeader", "confirmationMarketingTitle", "confirmationPickupDetailsHeader"],
  ...["confirmationPickupMyOrderHeader", "confirmationSurveyHeader", "orderStatusDeatilsTitle"],
  ...["mobileOrderDetailsHeader", "emailReceiptText", "checkSummaryTitle"],
  "joinWaitlist_Form_Title",
];

/** One way of writing for all titles. */
export const writeTitles = (style: StyleRecord): OwnSlots =>
  Object.fromEntries(titleSlots.map((name) => [name, style]));
