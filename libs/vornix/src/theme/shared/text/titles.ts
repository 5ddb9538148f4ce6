import type { StyleRecord } from "vornix/ui/style/style-types";
import type { OwnSlots } from "../../merge-brand";

/** The titles to which `createTheme` applies a brand's title style. */
const titleSlots = [
  "title",
  "headerTitle",
  "CheckOutHeaderText",
  "locationTitleHeader",
  "reservationListHeaderUpcoming",
  "jwcTitleText",
  "remoteCheckinTitle",
  "waitlistErrorTitle",
  "waitlistCheckbackSoonTitle",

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

export const styleTitles = (style: StyleRecord): OwnSlots =>
  Object.fromEntries(titleSlots.map((name) => [name, style]));
