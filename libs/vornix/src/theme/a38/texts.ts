import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnSlots } from "../merge-brand";
import { onPhones } from "../on-phones";

const green = { color: "confirmationPrimary" } satisfies StyleRecord;
const warmGrey = { color: "role.muted" } satisfies StyleRecord;
const strong = { color: "role.body", fontWeight: 600 } satisfies StyleRecord;

const sectionTitle = { fontFamily: "A38-Bold", fontSize: 24 };
const callToAction = { fontFamily: "A38-Regular", fontSize: 20 };
const choiceHeading = { fontWeight: 500, _web: { fontSize: { base: "md", md: "2xl" } } };

const light = { fontFamily: "A38-Light", fontSize: { base: 18, lg: 22 }, letterSpacing: -0.5 };
const bold = { ...light, fontFamily: "A38-Bold" };
const total =
  (color: "role.body" | "black") =>
  ({ fromOrderHistory }: SlotProps) => ({
    ...(fromOrderHistory
      ? { ...warmGrey, fontFamily: "Barlow-Regular", fontSize: { base: 18, lg: 22 } }
      : { color, fontFamily: "A38-Bold", fontSize: { base: 23, lg: 27 } }),
    letterSpacing: { base: -0.5, lg: -1 },
  });

export const texts = {
  addBtnText: ({ addButtonText }: SlotProps) => {
    const isLong = (addButtonText?.length ?? 0) > 8;
    return { fontSize: isLong ? 10 : 18 };
  },
  addToCardButtonPriceText: { fontSize: { base: "sm", md: "xl" } },
  addToCardButtonText: { fontSize: { base: "sm", md: "xl" } },
  backToMenu: { fontSize: "xl" },
  categoryFontSize: {
    fontFamily: "A38-Regular",
    fontSize: { base: 26, md: 36 },
    _web: { fontSize: { base: 36, md: 60 } },
  },
  listDescriptionText: { _web: { fontWeight: 300 } },
  menuDetailPropertyAccordionDescription: ({ isDefaultExpanded }: SlotProps) => ({
    color: isDefaultExpanded ? "white" : "role.muted",
    fontWeight: 400,
  }),
  menuItemCalorieText: { fontSize: { base: 12, md: 16 }, fontWeight: 300 },
  menuItemDetailsIsRequiredMark: { color: "white" },
  menuItemDetailsPropertyAccordionHeading: choiceHeading,
  menuItemInfoName: {
    fontFamily: "body",
    fontSize: { base: "xl", md: 24 },
    fontWeight: 300,
    mb: 2,
  },
  menuItemNameWeight: { fontWeight: 300 },
  menuItemPrice: { fontSize: { base: 12, lg: 16 } },
  menuListTextCTA: { fontSize: { base: 10, md: 14, lg: 16 }, fontWeight: 300 },
  noThanksText: { _web: { fontSize: 28, mt: 5 } },
  pdfMenuButtonText: { my: 1, _web: { mt: 0 } },
  reorderAddButtonText: { fontWeight: 600 },
  sectionHeaderText: strong,
  skuMenuItemDetailsPropertyAccordionHeading: choiceHeading,
  subCategoryFontSize: {
    fontFamily: "A38-Regular",
    fontSize: { base: 18, md: 28 },
    _web: { fontSize: { base: 26, md: 46 } },
  },
  subSectionHeaderText: strong,
  subSubCategoryFontSize: {
    fontSize: { base: 16, md: 24 },
    _web: { fontSize: { base: 16, md: 28 } },
  },
  temperatureSelectLabel: { color: "#B0B0B0" },

  cartHeaderOrderType: warmGrey,
  cartItemMenuName: ({ inOrderDetails }: SlotProps) => ({
    color: inOrderDetails ? "role.muted" : "menuItemNameColor",
    fontSize: 17,
    fontWeight: 500,
    letterSpacing: undefined,
    lineHeight: undefined,
    width: undefined,
  }),
  cartItemMenuPropertyName: {
    ...warmGrey,
    fontSize: undefined,
    letterSpacing: undefined,
    lineHeight: undefined,
    noOfLines: undefined,
    width: undefined,
  },
  checkoutPriceText: { fontSize: 22 },
  confirmationAccountHeader: { color: "role.muted", fontWeight: 600 },
  confirmationCardChargeInfo: light,
  confirmationChangesHeader: green,
  confirmationDeliveryTrackingLink: { _web: { lineHeight: 3 } },
  confirmationEclubHeader: green,
  confirmationMarketingTitle: green,
  confirmationOrderNumber: {
    color: undefined,
    fontFamily: "A38-Regular",
    fontSize: { base: 18, lg: 20 },
    letterSpacing: -0.5,
  },
  confirmationOrderTotal: total("role.body"),
  confirmationOrderTotalItem: ({ fromOrderHistory }: SlotProps) => ({
    color: fromOrderHistory ? "role.muted" : "#000000",
    fontFamily: fromOrderHistory ? "Barlow-Regular" : "A38-Light",
    fontSize: fromOrderHistory ? { base: 16, lg: 18 } : { base: 19, lg: 22 },
    letterSpacing: -0.5,
  }),
  confirmationOrderTotalLabel: total("black"),
  confirmationPaymentDetailsTitle: ({ fromOrderHistory }: SlotProps) => ({
    color: fromOrderHistory ? "role.muted" : "confirmationPrimary",
    fontFamily: fromOrderHistory ? "Barlow-Medium" : "A38-Regular",
    fontSize: fromOrderHistory ? { base: 14, lg: 16 } : { base: 21, lg: 24 },
    letterSpacing: -0.5,
  }),
  confirmationPickupDateTimeTitle: { mb: undefined, py: 0 },
  confirmationPickupDetailsHeader: { color: "confirmationPrimary", fontSize: { base: 16, lg: 20 } },
  confirmationPickupMyOrderHeader: green,
  confirmationSpecialInstructionSubTitle: light,
  confirmationSpecialInstructionTitle: bold,
  confirmationSurveyHeader: green,
  confirmationThankYouDetailTitle: {
    ...light,
    color: "#494949",
    fontSize: 18,
    letterSpacing: { base: -0.5, lg: -2 },
  },
  confirmationThankYouMail: { ...bold, color: "role.text" },
  confirmationThankYouMailText: { ...light, color: "#494949" },
  confirmationThankYouTitle: {
    ...warmGrey,
    fontFamily: "heading",
    fontSize: { base: 24, lg: 42 },
    fontWeight: 600,
    letterSpacing: { base: -0.5, lg: -2 },
    ...onPhones({ color: "primary.100", fontSize: 18, textTransform: "capitalize" }),
  },
  confirmPickupDetailsHeaderText: {
    color: "#72994C",
    fontFamily: "headingSecondary",
    fontSize: 16,
    lineHeight: undefined,
  },
  confirmPickupDetailsRestaurant: warmGrey,
  confirmPickupDetailsText: { fontSize: 12, _web: { letterSpacing: 2 } },
  deliveryErrorText: { color: "#721C24" },
  mobileOrderDetailsHeader: { fontSize: 18 },
  mobileOrderDetailsInput: { fontSize: 16 },
  mobileOrderDetailsStatic: { fontSize: 12 },
  notificationsPopupText: strong,
  orderStatusDeatilsTitle: { color: "#4D2C42" },

  allLocationsLengthText: { color: "#606060" },
  allLocationsSelectHeading: { color: "role.muted", fontSize: 28 },
  allLocationsSelectText: { color: "role.muted", fontSize: { base: 16, md: 20 }, fontWeight: 600 },
  allLocationsText: ({ isLocationSearchPage }: SlotProps) => ({
    color: isLocationSearchPage ? "#2A2C25" : "#739849",
  }),
  btnText: warmGrey,
  headerText: { fontSize: 32, fontWeight: 300 },
  locationListRestaurantDetails: ({ isFromLocationSearch }: SlotProps) => ({
    lineHeight: 14,
    _web: { lineHeight: "18px", width: isFromLocationSearch ? "100%" : "70%" },
  }),
  locationListRestaurantName: ({ isFromLocationSearch }: SlotProps) => ({
    color: "role.muted",
    fontFamily: isFromLocationSearch ? "A38-Regular" : "Barlow-Medium",
    fontSize: isFromLocationSearch ? 24 : "sm",
    lineHeight: 18,
  }),
  locationText: warmGrey,
  phoneNumberText: { color: "role.muted", fontSize: "sm", fontWeight: undefined },
  restaurantDetails_ActionButtons_CTAButtonLabelText: {
    ...callToAction,
    color: "orderFromHereButtonTextColor",
    textTransform: "uppercase",
  },
  restaurantDetails_Amenities_TitleText: sectionTitle,
  restaurantDetails_HolidayMsg_Text: { color: "#8F2B6D" },
  restaurantDetails_OrderButton_LabelText: { ...callToAction, textTransform: "uppercase" },
  restaurantDetails_RestAbout_TitleText: sectionTitle,
  restaurantDetails_RestInfo_AddressText: { _web: { lineHeight: { base: 5, lg: 7 } } },
  restaurantDetails_RestInfo_AddToFavoritesText: { pt: "1px" },
  restaurantDetails_RestInfo_DistanceText: { color: "#C16436" },
  restaurantDetails_RestInfo_PhoneNumberText: { fontSize: { base: 14, lg: 18 }, ml: 1 },
  restaurantDetails_RestInfo_TitleText: {
    fontFamily: "A38-Bold",
    fontSize: { base: 24, lg: 42 },
    textTransform: "uppercase",
  },
  restaurantDetails_RestTimings_SpecialHoursText: { color: "role.heading" },
  restaurantDetails_RestTimings_TitleText: sectionTitle,
  restaurantDetails_RestWaitlist_JoinWaitlistText: callToAction,
  restaurantDetails_RestWaitlist_WaitlistAvailabilityDescText: {
    color: { base: "#404040", lg: "#303030" },
    fontSize: { base: 14, lg: 16 },
  },

  remoteCheckinRefreshBtn: { mx: 5, my: 11 },
  remoteCheckinWaitTimeThankYou: { fontSize: 24, fontWeight: 600 },
  waitlistBannerText: { pl: 8 },
  waitlistErrorBody: { color: "#606060", letterSpacing: -1 },
  waitlistLocationShare: { color: "#B31900" },
  waitlistOrder: { fontWeight: 500 },
  waitlistTableHeaderText: { fontSize: { base: 10, md: 12, lg: 14 }, fontWeight: 400 },
  waitlistTableNotUserName: { fontSize: undefined },
  waitlistTableText: { fontSize: { base: 12, md: 12, lg: 14 }, fontWeight: 300 },

  myAccount_paymentOptions_deleteGiftCard_modalBodyText: warmGrey,
  myLocationsLoginText: { fontWeight: 700 },
} satisfies OwnSlots;
