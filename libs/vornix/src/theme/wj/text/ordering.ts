import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnSlots } from "../../merge-brand";

const red = { color: "primary.100" } satisfies StyleRecord;
const black = { color: "#000000" } satisfies StyleRecord;
const bold = { fontFamily: "bodyBold" } satisfies StyleRecord;
const title = { fontFamily: "heading" } satisfies StyleRecord;
const boldRed = { color: "primary.100", fontFamily: "bodyBold" } satisfies StyleRecord;
const boldBlack = { color: "#000000", fontFamily: "bodyBold" } satisfies StyleRecord;
const noWeight = { fontWeight: undefined } satisfies StyleRecord;

export const orderingTexts = {
  addBtnText: ({ addButtonText }: SlotProps) => {
    const isLong = (addButtonText?.length ?? 0) > 8;
    return {
      fontFamily: "bodyBold",
      fontSize: isLong ? 13 : "md",
      fontWeight: 600,
      _web: { fontSize: isLong ? 10 : "md" },
    };
  },
  categoryTextTitle: bold,
  currentlyUnavailableText: { ...bold, fontWeight: 400, pt: 2 },
  legalDisclaimerText: { lineHeight: 5 },
  menuItemCarouselOptionName: title,
  menuItemCarouselPrice: { ...title, ...noWeight },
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
  nutritionalModalItemName: { ...title, ...noWeight, fontSize: undefined },
  previousOrderAccordionHeaderMobileText: bold,
  previousOrderItemName: { ...boldBlack, ...noWeight },
  previousOrderItemPrice: { ...boldBlack, ...noWeight },
  previousOrderItemStatus: { ...bold, ...noWeight },
  previousOrderItemString: boldBlack,
  reorderButtonText: { ...boldRed, ...noWeight },
  reorderNonLoggedInText: bold,
  scrollingNavigationCarouselItemText: { fontFamily: "bodyBold", fontWeight: 600 },
  sliderTitleText: { fontWeight: 400 },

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
  confirmationEclubHeader: bold,
  confirmationMarketingSubtitle: { color: "#6D6D6D" },
  confirmationOrderTotal: { ...bold, color: "role.heading" },
  confirmationOrderTotalLabel: { ...bold, color: "role.heading" },
  confirmationPaymentDetailsTitle: { color: "black" },
  confirmationPickupDateTimeTitle: {
    letterSpacing: undefined,
    mb: undefined,
    _web: { lineHeight: undefined },
  },
  confirmationPickupDateTimeValue: { fontFamily: "bodyBold", fontWeight: 500 },
  confirmationPickupDetailsHeader: bold,
  confirmationPickupMyOrderHeader: bold,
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
  deliveryDetailsTitle: { fontSize: 22, mt: undefined },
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

  // `null` removes the shared styles.
  addSplInstructionsText: null,
  locationSearchYouAreHereText: null,
  menuItemPriceContainerText: null,
  menuSearchHighlightText: null,
  menuSearchSuggestSearchText: null,
  orderTypeSectionPointText: null,
  quantityNumber: null,
  recommendationsHeading: null,
} satisfies OwnSlots;
