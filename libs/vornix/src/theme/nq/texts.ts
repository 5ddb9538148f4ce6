import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnSlots } from "../merge-brand";

const teal = { color: "role.highlight" } satisfies StyleRecord;
const purple = { color: "primary.100" } satisfies StyleRecord;
const brown = { color: "#54301A" } satisfies StyleRecord;
const tan = { color: "#80603D" } satisfies StyleRecord;
const rust = { color: "#A2402A" } satisfies StyleRecord;
const grey = { color: "#606060" } satisfies StyleRecord;
const light = { fontWeight: 200 } satisfies StyleRecord;
const tight = { letterSpacing: -1 } satisfies StyleRecord;
const bold = { fontFamily: "headingSecondary" };
const plainTitle = { fontFamily: "body" };
const cartAction = { fontSize: 14, letterSpacing: -0.5, lineHeight: 5 };
const addToCart = {
  fontSize: 14,
  letterSpacing: -1,
  _web: { fontSize: { base: "sm", md: "xl" } },
} satisfies StyleRecord;
const greyWhenUnavailable = ({ isUnavailable }: SlotProps) =>
  ({ color: isUnavailable ? "#606060" : "role.muted" }) satisfies StyleRecord;
const calendarStep = ({ disabled }: SlotProps) =>
  ({ color: disabled ? "transparent" : "role.body" }) satisfies StyleRecord;

export const texts = {
  addBtnText: ({ addButtonText }: SlotProps) => {
    const isLong = (addButtonText?.length ?? 0) > 8;
    return {
      fontFamily: "headingSecondary",
      fontSize: isLong ? { base: 12, lg: 14 } : { base: 18, lg: 20 },
      letterSpacing: -1,
      lineHeight: isLong ? 14 : 22,
      maxWidth: { base: "70px", md: "110px" },
      mb: undefined,
      mt: 0.5,
    };
  },
  addToCardButtonPriceText: { ...addToCart, mt: 0.5 },
  addToCardButtonText: addToCart,
  backToMenu: tight,
  categoryFontSize: tight,
  categoryText: ({ isActive }: SlotProps) => ({ fontWeight: isActive ? 600 : 200 }),
  legalDisclaimerText: { fontSize: undefined, lineHeight: 5 },
  menuItemDetailsPropertyAccordionHeading: {
    fontSize: 15,
    letterSpacing: undefined,
    textTransform: "uppercase",
  },
  menuItemInfoName: { fontSize: "xl", mb: 2 },
  noThanksText: { fontSize: 22, letterSpacing: -1, mt: 2 },
  nutritinalInfo: { fontSize: { base: "sm", md: "lg" }, fontWeight: 500 },
  pdfMenuButtonText: { my: 1 },
  quantityNumber: { py: 1 },
  reorderAddButtonText: { fontSize: { base: 18, lg: 20 }, mb: 1 },
  skuMenuItemDetailsPropertyAccordionHeading: {
    fontSize: 15,
    letterSpacing: -1.3,
    textTransform: "uppercase",
  },
  skuSelectorItemName: (props: SlotProps) => ({
    ...greyWhenUnavailable(props),
    fontSize: { base: 15, md: 18 },
  }),
  skuSelectorItemPriceText: greyWhenUnavailable,
  subCategoryFontSize: { fontSize: { base: 19, md: 25 }, letterSpacing: -1 },
  subSubCategoryFontSize: { fontSize: { base: 18, md: 28 } },
  temperatureSelectLabel: {
    color: "black",
    fontSize: "md",
    letterSpacing: -1,
    textTransform: "uppercase",
  },
  youMayLikeText: { fontSize: "xl", letterSpacing: -1 },

  addMoreItemsText: { fontSize: 18, letterSpacing: -1, lineHeight: 6 },
  cartHeaderLocationName: { fontSize: 16 },
  cartHeaderOrderType: { fontSize: 16 },
  cartItemCancelText: cartAction,
  cartItemRemoveText: cartAction,
  checkoutPriceText: { ...bold, ...tight },
  checkoutText: { ...bold, ...tight, fontSize: 18.5 },
  confirmationThankYouDetailTitle: {
    color: "confirmationAccentDark",
    fontWeight: { base: 400, lg: 800 },
  },
  confirmPickupDetailsChangeBtnText: {
    ...tight,
    color: "primary.100",
    fontSize: 18,
    pt: { base: "5px", lg: "0px" },
  },
  confirmPickupDetailsHeaderText: {
    color: "role.highlight",
    fontSize: 20,
    letterSpacing: -1.2,
    lineHeight: 8,
  },
  emailReceiptText: { color: "#55111E" },
  errorDialogBoxTitle: { fontSize: "md", fontWeight: 500 },
  OnboardingScreenTitleTextColor: { color: "#222828" },
  orderConfirmationMobileNumberText: { lineHeight: 4 },
  orderStatusDeatilsTitle: { color: "#464838" },
  orderStatusTrackingTitle: teal,
  otCurbsideVehicleDetailsTitle: grey,
  paymentTilePrice: { color: "#55111E" },

  allLocationsSelectHeading: { color: "white", fontSize: 28 },
  allLocationsSelectText: { color: "white", fontSize: 20, fontWeight: 400 },
  allLocationsText: { color: "role.muted" },
  btnText: teal,
  headerText: { ...bold, ...teal, ...tight },
  locationListRestaurantDetails: { lineHeight: 14 },
  locationListRestaurantName: { fontSize: undefined, fontWeight: 400, lineHeight: 18 },
  locationText: { color: "role.highlight", fontSize: "xs" },
  locationTitleHeader: { fontSize: 18, fontWeight: 600 },
  phoneNumberText: teal,
  restaurantDetails_ActionButtons_CTAButtonLabelText: {
    ...bold,
    fontSize: 16,
    textTransform: "uppercase",
  },
  restaurantDetails_Amenities_Description: grey,
  restaurantDetails_Amenities_Title: grey,
  restaurantDetails_Amenities_TitleText: plainTitle,
  restaurantDetails_OrderButton_LabelText: { ...bold, textTransform: "uppercase" },
  restaurantDetails_RestAbout_DescText: { fontSize: 14 },
  restaurantDetails_RestAbout_TitleText: plainTitle,
  restaurantDetails_RestInfo_AddToFavoritesText: { pt: "3px" },
  restaurantDetails_RestInfo_TitleText: { fontWeight: 400 },
  restaurantDetails_RestTimings_FullDayItemText: { maxWidth: "45%" },
  restaurantDetails_RestTimings_FullDayTitleText: { maxWidth: "45%" },
  restaurantDetails_RestTimings_HoursItemText: { maxWidth: "55%" },
  restaurantDetails_RestTimings_HoursTitleText: { maxWidth: "55%" },
  restaurantDetails_RestTimings_SpecialHoursText: { ...grey, fontFamily: "Now-Regular" },
  restaurantDetails_RestTimings_TitleText: plainTitle,
  restaurantDetails_RestWaitlist_CurrentStatusText: { ...grey, fontSize: { base: 12, lg: 16 } },
  restaurantDetails_RestWaitlist_JoinWaitlistText: { _web: { ...bold, px: null, py: null } },
  restaurantDetails_RestWaitlist_WaitlistAvailabilityDescText: { color: "role.body" },
  restaurantDetails_RestWaitlist_WaitlistAvailabilityPartySize: brown,
  restaurantDetails_RestWaitlist_WaitlistAvailabilityRestName: brown,

  fwlvButtonText: teal,
  howItWorksActionButton: { fontWeight: 200, my: -1 },
  howItWorksBanner: { fontWeight: 100, lineHeight: 18 },
  howItWorksHeader: { color: "role.text", fontWeight: 200 },
  howItWorksSteps: { fontWeight: 100 },
  howItWorksStepsNumber: { color: "#2C2A26", fontWeight: 200, lineHeight: undefined },
  joinWaitlist_Header_Logout: purple,
  joinWaitlist_Header_MyAcc: purple,
  joinWaitlist_Header_MyAcc_Mobile: purple,
  jwcEstWaitTime: brown,
  jwcHeaderDirectionsText: rust,
  jwcOrderWhileYouWaitText: { color: { base: "white", lg: "#A2402A" } },
  jwcRestDetails: tan,
  jwcRestName: tan,
  jwcTitle: brown,
  leaveTheLineLinkText: teal,
  refreshIconText: teal,
  refreshWaitlist: { fontFamily: "NanumGothic" },
  remoteCheckinBodyOrderAheadText: { fontSize: 22 },
  remoteCheckinNoteText: light,
  remoteCheckinRefreshBtn: { fontFamily: "headingSecondary", fontSize: 16, mx: 8, my: 2 },
  reservationConfirmationText: { color: undefined, fontWeight: 200 },
  reservationPickerLabelText: {
    color: { base: "#353D4C", md: "#000" },
    fontSize: 14,
    _web: {
      alignSelf: "flex-start",
      borderBottomWidth: 1,
      // Keeps a date from being too wide on small phones.
      fontSize: "min(14px, 3.5vw)",
      mt: 1,
      pt: 0,
    },
  },
  reservationPickerTopLabelText: { fontSize: 11 },
  reservationTabsText: ({ isActive }: SlotProps) => ({
    color: isActive ? "#000000" : "white",
    opacity: undefined,
  }),
  waitlist_leave_the_line_text: grey,
  waitlistCheckbackSoonTitle: brown,
  waitlistDisclaimer: { fontFamily: "NanumGothic" },
  waitlistErrorBody: { ...grey, ...tight },
  waitlistFooterHowItWorks: { fontFamily: "Teko", fontSize: 16, textTransform: "uppercase" },
  waitlistLocationShare: teal,
  waitlistOrder: { fontFamily: "Teko", fontSize: 22, fontWeight: 300 },
  waitlistTableHeaderText: { fontFamily: "NanumGothic" },
  waitlistTableText: { fontFamily: "NanumGothic", fontWeight: 200 },
  wcacSecondaryBtnText: rust,

  myAccount_profileInfo_infoList_changeOperation: {
    color: { base: "themeGrey", md: "primary.100" },
  },
  myAccountChangeLocationChangeText: { _web: { textTransform: "uppercase" } },
  myAccountContainerTitle: { color: "#2A2C25", letterSpacing: -0.3, lineHeight: 6 },
  myAccountDOBNextText: calendarStep,
  myAccountDOBPrevText: calendarStep,
  myAccountLocationCardHeader: purple,
} satisfies OwnSlots;
