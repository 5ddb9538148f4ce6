import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnSlots } from "../layer-components";

const red = { color: "primary.100" } satisfies StyleRecord;
const black = { color: "#000000" } satisfies StyleRecord;
const bold = { fontFamily: "bodyBold" } satisfies StyleRecord;
const title = { fontFamily: "heading" } satisfies StyleRecord;
const boldRed = { color: "primary.100", fontFamily: "bodyBold" } satisfies StyleRecord;
const boldBlack = { color: "#000000", fontFamily: "bodyBold" } satisfies StyleRecord;

/** Menu, orders and restaurants: hand-cut titles, heavier letters for emphasis, red for links. */
export const orderingTexts = {
  // These take all from the text around them.
  addSplInstructionsText: null,
  locationSearchYouAreHereText: null,
  menuItemPriceContainerText: null,
  menuSearchHighlightText: null,
  menuSearchSuggestSearchText: null,
  orderTypeSectionPointText: null,
  quantityNumber: null,
  recommendationsHeading: null,

  // Menu and dishes
  addBtnText: ({ addButtonText }: SlotProps) => {
    const isLong = (addButtonText?.length ?? 0) > 8;
    return {
      fontFamily: "bodyBold",
      fontSize: isLong ? 13 : "md",
      fontWeight: 600,
      _web: { fontSize: isLong ? 10 : "md" },
    };
  },
  currentlyUnavailableText: { ...bold, fontWeight: 400, pt: 2 },
  legalDisclaimerText: { lineHeight: 5 },
  menuItemCarouselOptionName: title,
  menuItemCarouselPrice: title,
  menuItemDetailsPropertyAccordionHeading: {
    fontFamily: "bodyBold",
    lineHeight: { base: 5, md: 7 },
    mb: { base: 2, md: 0 },
    _web: { fontSize: { base: "lg", md: 18 } },
  },
  menuItemNameWeight: ({ isFromSmartRecsOrFrequentlyOrdered }: SlotProps) => ({
    fontFamily: "bodyBold",
    fontSize: isFromSmartRecsOrFrequentlyOrdered ? 14 : { base: 14, lg: 18 },
    mt: isFromSmartRecsOrFrequentlyOrdered ? { base: -2, md: -4 } : { base: -2, md: 0 },
  }),
  menuItemOptionName: { flex: 1, fontFamily: "heading", fontSize: 18 },
  menuItemOptionPrice: title,
  nutritionalModalItemName: title,
  previousOrderAccordionHeaderMobileText: bold,
  previousOrderItemName: boldBlack,
  previousOrderItemPrice: boldBlack,
  previousOrderItemStatus: bold,
  previousOrderItemString: boldBlack,
  reorderButtonText: { color: "primary.100", fontFamily: "bodyBold", fontWeight: undefined },
  reorderNonLoggedInText: bold,
  scrollingNavigationCarouselItemText: { fontFamily: "bodyBold", fontWeight: 600 },
  sliderTitleText: { fontWeight: 400 },

  // An order and its way to the guest
  cart_view_cart_txt: red,
  cartItemMenuName: {
    fontFamily: "bodyBold",
    letterSpacing: undefined,
    lineHeight: undefined,
    pb: 2,
  },
  cartItemMenuPropertyName: ({ inOrderDetails }: SlotProps) => ({
    fontFamily: "bodyBold",
    fontSize: inOrderDetails ? 12 : 15,
    fontWeight: 600,
    _web: { width: "176px" },
  }),
  cartItemPropertyPrice: red,
  cartPhoneText: bold,
  cartTogoThresholdText: boldBlack,
  checkAmount: { fontSize: 14, _web: { fontSize: "xs" } },
  checkText: { fontSize: 14, _web: { fontSize: "xs" } },
  confirmationChangesHeader: {
    color: "role.heading",
    fontFamily: "bodyBold",
    fontSize: { base: 16, lg: 18 },
    fontWeight: 500,
  },
  confirmationChangesPhone: red,
  confirmationChangesText: black,
  confirmationDeliveryAddressTitle: {
    fontFamily: "bodyBold",
    fontSize: { base: 14, lg: 16 },
    fontWeight: 500,
  },
  confirmationDeliveryDateTimeTitle: {
    color: "#6D6D6D",
    fontFamily: "bodyBold",
    fontSize: { base: 14, lg: 16 },
    fontWeight: 500,
  },
  confirmationDeliveryTimeEstimate: {
    fontSize: { base: 14, lg: 16 },
    letterSpacing: undefined,
    mb: undefined,
  },
  confirmationDeliveryTrackingLink: {
    borderBottomColor: "primary.100",
    color: "primary.100",
    fontFamily: "bodyBold",
    fontSize: { base: 14, lg: 16 },
    fontWeight: 500,
    letterSpacing: undefined,
    mb: undefined,
    _web: { lineHeight: undefined },
  },
  confirmationOrderTotal: { ...bold, color: "role.heading" },
  confirmationOrderTotalLabel: { ...bold, color: "role.heading" },
  confirmationPaymentDetailsTitle: { color: "black" },
  confirmationPickupDateTimeTitle: {
    letterSpacing: undefined,
    mb: undefined,
    _web: { lineHeight: undefined },
  },
  confirmationPickupDateTimeValue: { fontFamily: "bodyBold", fontWeight: 500 },
  confirmationPickupDetailsHeader: title,
  confirmationPickupPersonDetails: { color: "#000000", fontWeight: 500 },
  confirmationPickupRestAddress: { fontSize: { base: 14, lg: 16 }, lineHeight: 18 },
  confirmationRestPhoneNumber: {
    borderBottomColor: "primary.100",
    color: "primary.100",
    fontFamily: "bodyBold",
    fontSize: { base: 14, lg: 16 },
    fontWeight: 500,
    mt: undefined,
  },
  confirmationSurveyHeader: {
    color: "role.heading",
    fontFamily: "bodyBold",
    fontSize: { base: 16, lg: 18 },
    fontWeight: 500,
  },
  confirmationSvgCenteredText: { pb: undefined, pt: { lg: "2px" } },
  confirmationThankYouDetailTitle: {
    color: "confirmationAccentDark",
    fontWeight: { base: 400, lg: 800 },
  },
  confirmationThankYouSeeDetails: { color: "primary.100", fontFamily: "bodyBold", fontWeight: 500 },
  confirmationThankYouTitle: { color: "#000000", fontFamily: "heading", fontWeight: 400 },
  deliveryAddressRequiredFieldText: red,
  deliveryAddressStartText: bold,
  deliveryDetailsEditAddress: red,
  deliveryDetailsTitle: { fontSize: 22 },
  deliveryRequiredField: red,
  deliveryUnavailableModalSubHeading: boldBlack,
  deliveryUnavailableModalTitle: bold,
  modalWrapper_headerText: { color: "myAccountTextColor", fontFamily: "heading", fontSize: 24 },
  mpCheckHeaderText: { fontFamily: "bodyBold", fontSize: 16 },
  mpCouponAddLabel: red,
  mpCouponLabel: red,
  mpCustomText: red,
  mpHowItWorksText: red,
  mpPayCTAText: { fontFamily: "bodyBold", p: undefined },
  mpReachOutSubText: { fontSize: 12 },
  mpTipPercentage: red,
  numberOfCartItems: { fontWeight: 400 },
  orderStatusDeatilsTitle: red,
  orderStatusTrackingTitle: { color: "secondary.200" },
  paymentButton: {
    fontFamily: "bodyBold",
    fontSize: 16,
    pr: undefined,
    textTransform: "uppercase",
  },
  togoDelCartLocationName: boldRed,
  togoDelCartTypeName: { borderBottomColor: "#000000", color: "#000000" },
  topPaddingText: { fontFamily: "bodyBold", pt: 0 },
  trackOrderCTA: {
    fontFamily: "bodyBold",
    fontSize: { base: 14, lg: 16 },
    fontWeight: 600,
    my: undefined,
  },

  // Restaurants
  locationListItemButtonText: { mt: 1.5 },
  locationSearchHeading: { fontSize: 24 },
  locationTitleHeader: { fontFamily: undefined, textTransform: undefined },
  restaurantDetails_ActionButtons_CTAButtonLabelText: {
    fontFamily: "Terfens-Medium",
    _web: undefined,
  },
  restaurantDetails_Amenities_TitleText: { fontSize: { base: 20, lg: 30 } },
  restaurantDetails_OrderButton_LabelText: {
    fontFamily: "Terfens-Medium",
    _web: { textTransform: undefined },
  },
  restaurantDetails_RestAbout_TitleText: { fontSize: { base: 20, lg: 30 } },
  restaurantDetails_RestInfo_AddressText: {
    fontSize: 15,
    _web: { fontSize: { base: 14, lg: 16 } },
  },
  restaurantDetails_RestInfo_PhoneNumberText: { ml: 1, _web: { mx: null } },
  restaurantDetails_RestInfo_TitleText: {
    fontFamily: "heading",
    fontSize: { base: 28, lg: 32 },
    fontWeight: 400,
  },
  restaurantDetails_RestTimings_SpecialHoursText: { color: "#6D6D6D" },
  restaurantDetails_RestTimings_TitleText: { color: "#000000", fontSize: { base: 20, lg: 30 } },
  restaurantDetails_RestWaitlist_JoinWaitlistText: {
    fontFamily: "Terfens-Medium",
    _web: undefined,
  },
  restaurantDetails_RestWaitlist_WaitlistAvailabilityRestName: red,
  savedLocationSearchEntryText: red,
  searchThisAreaText: { mt: -0.5 },
} satisfies OwnSlots;
