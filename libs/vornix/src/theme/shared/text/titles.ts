import type { StyleRecord } from "vornix/ui/style/style-types";
import type { OwnSlots } from "../../layer-components";

/**
 * The titles that have a brand's display font. A placed order, a delivery, the account and a
 * restaurant's name have the body font.
 */
const titleSlots = [
  // Screens
  "title",
  "headerTitle",
  "CheckOutHeaderText",
  "locationTitleHeader",
  "reservationListHeaderUpcoming",
  "jwcTitleText",
  "remoteCheckinTitle",
  "waitlistErrorTitle",
  "waitlistCheckbackSoonTitle",

  // Sheets and dialogs
  "errorDialogBoxTitle",
  "successDialogTitleText",
  "modalWrapper_headerText",
  "sheetTitle",
  "myAccount_edit_fileds_sheet_title",
  "myAccount_editFieldsConfirmationModalHeaderText",
  "reservationCancelSuccessHeader",
  "reservationLocationModalHeaderText",
  "confirmPickupDetailsHeaderText",
  "checkinErrorModalHeaderText",
  "checkinSuccessModalHeaderText",

  // Sections
  "categoryFontSize",
  "subCategoryFontSize",
  "recommendationsHeading",
  "restaurantDetails_Amenities_TitleText",
  "restaurantDetails_RestAbout_TitleText",
  "restaurantDetails_RestTimings_TitleText",
  "menuItemInfoName",
  "RecommendedPairingText",
  "mobileOrderDetailsHeader",
  "emailReceiptText",
  "checkSummaryTitle",
  "joinWaitlist_Form_Title",
];

/** One way of writing for all titles. */
export const writeTitles = (style: StyleRecord): OwnSlots =>
  Object.fromEntries(titleSlots.map((name) => [name, style]));
