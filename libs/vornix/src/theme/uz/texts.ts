import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnSlots } from "../layer-components";

const white = { color: "white" } satisfies StyleRecord;
const title = { color: "confirmationAccent" } satisfies StyleRecord;
const nearBlack = { color: "#2A2C25" } satisfies StyleRecord;
const rust = { color: "#A2402A" } satisfies StyleRecord;
const bold = { fontWeight: 500 } satisfies StyleRecord;
const statusButton = { fontSize: 16 } satisfies StyleRecord;

const ink = { color: "#020001" } satisfies StyleRecord;
const addToCart = {
  fontSize: { base: "sm", md: "xl" },
  fontWeight: 500,
  _web: { fontSize: { base: 14, md: 24 } },
};
const choiceHeading = {
  fontWeight: 500,
  textTransform: "uppercase",
  _web: { fontSize: { base: 16, md: 24 } },
} satisfies StyleRecord;
const dish = { fontSize: { base: 20, md: 32 }, fontWeight: 500 };
const calendarStep = (isDisabled = false) =>
  ({ color: isDisabled ? "transparent" : "#4E311D" }) satisfies StyleRecord;
const total =
  (color: "role.body" | "black") =>
  ({ fromOrderHistory }: SlotProps) =>
    (fromOrderHistory
      ? { color: "primary.100", fontSize: 18, fontWeight: 300 }
      : { color, fontSize: { base: 18, lg: 23 }, fontWeight: 600 }) satisfies StyleRecord;

/** White titles on dark sheets, slate for what can be touched. */
export const texts = {
  // Menu and dishes
  addBtnText: ({ addButtonText }: SlotProps) => {
    const isLong = (addButtonText?.length ?? 0) > 8;
    return { fontSize: isLong ? 10 : 14, maxWidth: { base: "70px", md: "110px" } };
  },
  addToCardButtonPriceText: addToCart,
  addToCardButtonText: addToCart,
  categoryFontSize: { fontWeight: 400 },
  legalDisclaimerText: { fontSize: undefined, fontWeight: undefined, lineHeight: 5 },
  listDescriptionText: { _web: { fontWeight: 300 } },
  menuDetailPropertyAccordionDescription: ({ isDefaultExpanded }: SlotProps) => ({
    color: isDefaultExpanded ? "white" : "selectedDescriptionText",
  }),
  menuItemDetailsPropertyAccordionHeading: choiceHeading,
  menuItemInfoName: dish,
  menuItemInfoPrice: dish,
  menuItemPrice: { fontSize: { base: 16, md: 18 }, fontWeight: 400 },
  pdfMenuButtonText: { my: 1 },
  quantityNumber: { fontFamily: "Montserrat-Bold", pt: undefined },
  skuMenuItemDetailsPropertyAccordionHeading: choiceHeading,
  startingAtPrice: { color: "role.text" },
  startingAtText: { color: "role.text" },
  subCategoryFontSize: { fontSize: { base: 20, md: 24 }, fontWeight: 400 },
  subSubCategoryFontSize: { color: "themeTextColor", fontWeight: undefined },
  temperatureSelectLabel: { color: "#B0B0B0" },
  youMayLikeText: { fontSize: "xl" },

  // An order and its way to the guest
  camAccessText: { color: "#737373" },
  cartItemCancelText: { fontSize: "xs" },
  cartItemMenuName: { fontSize: 17, fontWeight: 600, _web: { width: "164px" } },
  cartItemMenuPropertyName: { _web: { width: "176px" } },
  cartItemRemoveText: { fontSize: "xs" },
  checkoutNoOfItems: { _web: { pt: 2 } },
  checkoutPriceText: { fontSize: 25 },
  checkoutText: { fontWeight: 600 },
  confirmationAccountHeader: title,
  confirmationEclubHeader: title,
  confirmationOrderDetailsTitle: { _web: { pt: "24px", px: "17px" } },
  confirmationOrderTotal: total("role.body"),
  confirmationOrderTotalItem: ({ fromOrderHistory }: SlotProps) => ({
    fontSize: { base: 14, lg: fromOrderHistory ? 14 : 16 },
  }),
  confirmationOrderTotalLabel: total("black"),
  confirmationPaymentDetailsTitle: ({ fromOrderHistory }: SlotProps) => ({
    color: fromOrderHistory ? "role.body" : "black",
  }),
  confirmationPickupMyOrderHeader: title,
  confirmationSurveyHeader: title,
  confirmationThankYouMail: { color: "#FF0000" },
  confirmationThankYouTitle: { ...ink, fontWeight: 700 },
  confirmPickupDetailsChangeBtnText: bold,
  confirmPickupDetailsHeaderText: { color: "#474F61", fontSize: 20 },
  confirmPickupDetailsRestaurant: bold,
  confirmPickupDetailsText: { fontWeight: 500, _web: { letterSpacing: 2 } },
  emailReceiptText: { color: "#55111E", fontSize: 20 },
  mobilePayStepsBody: { fontSize: 11, fontWeight: 200 },
  OnboardingScreenTitleTextColor: { color: "secondary200Mobile" },
  orderStatusCurbsideCheckInButtonPrimary: statusButton,
  orderStatusCurbsideCheckInButtonSecondary: statusButton,
  orderStatusPayNowButtonText: statusButton,
  orderTypeText: { fontWeight: 300 },
  otCurbsideVehicleDetails: nearBlack,
  paymentTilePrice: { color: "#55111E" },
  successDialogTitleText: { fontSize: undefined, lineHeight: 4 },

  // Restaurants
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
  locationText: white,
  phoneNumberText: white,
  restaurantDetails_ActionButtons_CTAButtonLabelText: {
    color: { base: "orderFromHereButtonTextColor", lg: "amenitiesActionButtonsColor" },
    fontSize: 14,
    fontWeight: 500,
  },
  restaurantDetails_OrderButton_LabelText: { fontSize: 14, fontWeight: 500 },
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

  // Waitlist and reservations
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
  reservationTabsText: ({ isActive }: SlotProps) => ({
    color: isActive ? "#000000" : "white",
    opacity: undefined,
  }),
  waitlistErrorBody: { letterSpacing: -1 },
  waitlistErrorTitle: nearBlack,

  // The guest's account
  addEditCCTitle: white,
  createAccountSelectPrefLocationText: { lineHeight: 6, ml: 1, mr: 8 },
  myAccount_edit_fileds_sheet_title: white,
  myAccount_MenuListItem_cardText_subText: { color: "role.faint", fontSize: 12 },
  myAccount_order_history_order_details_modal_header_title: white,
  myAccount_paymentOptions_noSavedCreditCards_message: { color: "grey300" },
  myAccount_paymentOptions_noSavedGiftCards_message: { color: "grey300" },
  myAccount_profileInfo_infoList_changeOperation: { color: { base: "themeGrey", md: "#8E774D" } },
  myAccountConfirmationHeadSubText: { color: "role.faint" },
  myAccountConfirmationHeadTitle: { fontSize: 20, fontWeight: 400 },
  myAccountContainerTitle: nearBlack,
  myAccountDOBNextText: ({ nextMonthButtonDisabled }: SlotProps) =>
    calendarStep(nextMonthButtonDisabled),
  myAccountDOBPrevText: ({ prevMonthButtonDisabled }: SlotProps) =>
    calendarStep(prevMonthButtonDisabled),
  order_history_details_text: { fontSize: 14 },
} satisfies OwnSlots;
