import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnSlots } from "../merge-brand";

const strong = { fontWeight: 500 };
const brown = { color: "#4E311D" } satisfies StyleRecord;
const grey = { color: "role.muted" } satisfies StyleRecord;
const display = { fontFamily: "headingSecondary" };

export const texts = {
  CheckOutHeaderText: display,
  headerTitle: { ...display, fontSize: 22 },
  sheetTitle: display,
  title: display,

  categoryFontSize: { fontSize: { base: "xl", md: 48 } },
  subCategoryFontSize: { fontSize: { base: 16, md: 40 }, fontWeight: 400 },
  subSubCategoryFontSize: {
    color: undefined,
    fontSize: { base: "md", md: 32 },
    fontWeight: undefined,
  },
  addMoreItemsText: { fontWeight: 400 },
  addToCardButtonPriceText: { _web: { fontSize: { base: 18, md: 32 } } },
  addToCardButtonText: { _web: { fontSize: { base: "sm", md: "xl" } } },
  cartItemMenuName: ({ inOrderDetails }: SlotProps) => ({
    fontFamily: inOrderDetails ? "headingSecondary" : "heading",
    fontSize: 17,
    fontWeight: 600,
  }),
  checkoutNoOfItems: { fontSize: "xxs" },
  legalDisclaimerText: { lineHeight: 5 },
  menuDetailPropertyAccordionDescription: { fontWeight: 200 },
  menuItemDetailsIsRequiredMark: { color: "white" },
  menuItemDetailsPropertyAccordionHeading: { fontFamily: "heading", fontWeight: 500 },
  menuItemInfoName: {
    fontSize: { base: "2xl", md: "4xl" },
    _web: { mb: { base: "6px", md: "8px" } },
  },
  menuItemNameWeight: { fontWeight: 600 },
  RecommendedPairingText: display,
  noThanksText: { _web: { fontSize: 24, mt: 5 } },
  skuMenuItemDetailsPropertyAccordionHeading: { fontFamily: "heading", fontWeight: 500 },

  confirmationDeliveryAddressTitle: strong,
  confirmationDeliveryDateTimeTitle: strong,
  confirmationDeliveryGuestsTitle: strong,
  confirmationDeliveryRestaurantTitle: strong,
  confirmationMarketingTitle: { color: "role.text" },
  confirmationOrderDetailsTitle: { _web: { pt: "24px", px: "17px" } },
  confirmationOrderNumber: { color: "#494949" },
  confirmationPaymentDetailsTitle: { color: "black", fontSize: { base: 16, lg: 18 } },
  confirmationPickupDateTimeTitle: strong,
  confirmationPickupDetailsHeader: { color: "role.text", fontSize: { base: 16, lg: 20 } },
  confirmationPickupRestName: {
    fontFamily: "headingSecondary",
    fontSize: { base: 12, lg: 16 },
  },
  confirmationPickupRestNameTitle: { fontFamily: "headingSecondary", lineHeight: 3 },
  confirmationPickupRestaurantTitle: strong,
  confirmationSpecialInstructionTitle: { color: "role.text", fontSize: { base: 12, md: 18 } },
  confirmationThankYouDetailTitle: { color: "#494949" },
  confirmationThankYouMail: { color: "#80603D", fontWeight: 600 },
  confirmPickupDetailsHeaderText: { color: "primary.100" },
  emailReceiptText: { color: "#55111E", fontSize: 20 },
  mobileOrderDetailsHeader: display,
  orderStatusCurbsideCheckInButtonPrimary: { textTransform: undefined },
  orderStatusCurbsideCheckInButtonSecondary: { textTransform: undefined },
  orderStatusDeatilsTitle: { color: "#4D2C42" },
  orderStatusPayNowButtonText: { ...strong, textTransform: undefined },
  orderStatusTime: { fontWeight: 300 },
  orderStatusTrackingTitle: { color: "#80603D" },

  allLocationsSelectHeading: { fontSize: 28 },
  allLocationsSelectText: { color: "#2A2C25", fontSize: 20, fontWeight: 600 },
  allLocationsText: { color: "#2A2C25" },
  btnText: { color: "primary.100", fontFamily: "headerFont", _web: { fontSize: 14 } },
  locationListRestaurantDetails: { lineHeight: 14 },
  locationListRestaurantName: { fontSize: "sm", fontWeight: 400, lineHeight: 14 },
  locationSearchHeading: { fontFamily: "headingSecondary", fontSize: 24 },
  locationText: { color: "primary.100", fontFamily: "headerFont" },
  phoneNumberText: { color: "#544940", fontFamily: "headerFont" },
  restaurantDetails_Amenities_Description: grey,
  restaurantDetails_Amenities_Title: grey,
  restaurantDetails_Amenities_TitleText: { fontSize: { base: 18, lg: 24 } },
  restaurantDetails_RestInfo_AddressText: { color: "primary.100", fontWeight: 400 },
  restaurantDetails_RestInfo_AddToFavoritesText: { ml: "6px" },
  restaurantDetails_RestInfo_PhoneNumberText: { color: "primary.100", fontWeight: 200 },
  restaurantDetails_RestInfo_TitleText: {
    color: { base: "#4E311F", lg: "restDetailsRestInfoTitleColor" },
    fontFamily: "headingSecondary",
    fontSize: { base: 20, lg: 32 },
  },
  restaurantDetails_RestTimings_TitleText: {
    color: "role.text",
    fontSize: { base: 18, lg: 24 },
  },
  restaurantDetails_RestTimings_WeekDay: { color: "#2A2C25" },
  restaurantDetails_RestWaitlist_JoinWaitlistText: ({ disabled }: SlotProps) => ({
    color: disabled ? "#BCBCBC" : "white",
  }),
  restaurantDetails_RestWaitlist_WaitlistAvailabilityPartySize: { color: "#55111E" },
  restaurantDetails_RestWaitlist_WaitlistAvailabilityRestName: { color: "#782434" },

  howItWorksBanner: { lineHeight: 14 },
  joinWaitlist_Form_Title: { fontSize: { base: 16, lg: 24 } },
  joinWaitlist_Header_Logout: { color: "#54301A" },
  joinWaitlist_Header_MyAcc: { color: "#54301A" },
  joinWaitlist_StaticMap_ChangeLocation_Mobile: {
    _web: { fontSize: { base: 12, md: 14 }, textTransform: null },
  },
  jwcOrderAheadText: { lineHeight: 48 },
  jwcTitleText: { color: "role.text", fontWeight: 600 },
  reservationsChangeLocationChangeText: { fontSize: { base: "2xs", md: "sm" } },
  waitlist_leave_the_line_link: { color: "primary.100" },
  waitlistBannerText: { fontWeight: 200 },
  waitlistLocationName: { fontSize: 14 },
  waitlistTableText: { fontWeight: 300 },

  myAccountContainerTitle: { fontWeight: 600 },
  myAccountDOBNextText: ({ disabled }: SlotProps) => ({
    color: disabled ? "transparent" : brown.color,
  }),
  myAccountDOBPrevText: ({ disabled }: SlotProps) => ({
    color: disabled ? "transparent" : brown.color,
  }),
  myAccount_mobileHeader_text: { color: "#2A2C25" },
  myAccount_paymentOptions_noSavedCards_message: { color: "role.faint" },
} satisfies OwnSlots;
