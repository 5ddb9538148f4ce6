import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnSlots } from "../../merge-brand";

const bold = { fontFamily: "TradeGothicLTStd-Bold" } satisfies StyleRecord;
const light = { fontFamily: "TradeGothicLTStd-Light" } satisfies StyleRecord;
const close = { letterSpacing: -0.5 } satisfies StyleRecord;
const summaryLine = { ...close, fontSize: { base: 18, lg: 22 } } satisfies StyleRecord;
const barLabel = {
  fontSize: { base: "sm", md: "xl" },
  _web: { fontSize: { base: 14, md: 24 } },
} satisfies StyleRecord;
const choiceHeading = {
  fontWeight: 500,
  _web: { fontSize: { base: "md", md: "2xl" }, letterSpacing: -0.3 },
} satisfies StyleRecord;

export const orderingTexts = {
  backToMenu: { fontSize: "xl" },
  legalDisclaimerText: { lineHeight: 5 },
  menuItemCalorieText: { fontSize: { base: 12, md: 14, lg: 16 }, fontWeight: 300 },
  menuItemPrice: { fontSize: { base: 12, md: 14, lg: 16 } },
  menuListTextCTA: { fontSize: { base: 10, md: 14, lg: 16 } },
  pdfMenuButtonText: { my: 1, _web: { mt: 0 } },
  reorderNonLoggedInText: { fontSize: { base: 18, md: 22 } },
  addBtnText: ({ addButtonText }: SlotProps) =>
    (addButtonText?.length ?? 0) > 8 ? {} : { fontSize: 18 },
  addToCardButtonPriceText: barLabel,
  addToCardButtonText: barLabel,
  categoryFontSize: { fontSize: { base: 26, md: 36 }, _web: { fontSize: { base: 24, md: 45 } } },
  categoryText: { fontWeight: 600 },
  listDescriptionText: { _web: { fontFamily: "heading", fontSize: 14, fontWeight: 300 } },
  menuDetailDesciptionMobile: { color: "role.body" },
  menuDetailErrorText: { color: "#721C24" },
  menuDetailPropertyAccordionDescription: { color: "white", fontWeight: 400 },
  menuItemDetailsIsRequiredMark: { color: "white" },
  menuItemDetailsPropertyAccordionHeading: { ...choiceHeading, color: "white" },
  menuItemInfoCalorie: { fontSize: 14 },
  menuItemInfoName: {
    fontFamily: "heading",
    fontSize: { base: "xl", md: 32 },
    fontWeight: 700,
    mb: 2,
  },
  noThanksText: { _web: { fontSize: 28, mt: 5 } },
  skuMenuItemDetailsPropertyAccordionHeading: choiceHeading,
  skuSelectorItemPriceText: { fontSize: { base: 14, md: 16 } },
  subCategoryFontSize: { fontSize: { base: 18, md: 28 }, _web: { fontSize: { base: 20, md: 36 } } },
  subSubCategoryFontSize: {
    color: "#70695C",
    fontSize: { base: 16, md: 24 },
    _web: { fontSize: { base: 16, md: 28 } },
  },
  temperatureSelectLabel: { color: "#B0B0B0" },

  cartHeaderLocationName: { fontWeight: 600 },
  cartHeaderOrderType: { color: "role.body" },
  cartItemMenuName: { fontWeight: 500 },
  checkoutPriceText: { fontSize: 22 },
  confirmPickupDetailsHeaderText: { color: "role.body", fontSize: 18, textAlign: "center" },
  confirmPickupDetailsRestaurant: { fontSize: 14 },
  emptyCartText: { fontSize: "lg" },
  orderTypeText: { pt: 0 },
  checkoutNoOfItems: { _web: { pt: "6px" } },
  confirmPickupDetailsChangeBtnText: { fontSize: 14, fontWeight: 700 },
  confirmPickupDetailsText: { fontSize: 16, letterSpacing: undefined, py: 4 },
  deliveryErrorText: { color: "#721C24" },
  gratuityTipNumbers: { fontSize: 15 },
  numberOfCartItems: { fontWeight: 700, pt: 1 },
  orderSettingsText: { fontWeight: 600, pt: 0 },
  topPaddingText: { pt: 0 },
  totalPriceText: { fontWeight: 700 },

  confirmationOrderTotalLabel: ({ fromOrderHistory }: SlotProps) =>
    fromOrderHistory
      ? { color: "role.body", fontSize: 23, fontWeight: 500, letterSpacing: -0.3 }
      : { color: undefined, fontSize: undefined, fontWeight: undefined },
  confirmationPickupResAdd1: { fontSize: 14, pt: 0 },
  confirmationPickupResAdd2: { fontSize: 14, pt: 0 },
  confirmationAccountHeader: { color: "role.body", fontWeight: 600 },
  confirmationCardChargeInfo: { ...light, ...summaryLine },
  confirmationDeliveryAddressTitle: { _web: { lineHeight: 3 } },
  confirmationDeliveryDateTimeTitle: { _web: { lineHeight: 3 } },
  confirmationEclubCheckboxText: { pt: 0 },
  confirmationEclubHeader: { color: "confirmationPrimary" },
  confirmationOrderDetailsTitle: {
    ...bold,
    color: "confirmationPrimary",
    _web: { pt: "24px", px: "17px" },
  },
  confirmationOrderNumber: { ...close, color: "role.muted", fontSize: 14, pt: 0 },
  confirmationOrderTotal: {
    fontSize: { base: 23, lg: 27 },
    letterSpacing: { base: -0.5, lg: -1 },
  },
  confirmationOrderTotalItem: { ...bold, ...close, fontSize: 16 },
  confirmationPaymentDetailsTitle: ({ fromOrderHistory }: SlotProps) => ({
    ...bold,
    ...close,
    color: fromOrderHistory ? "role.body" : "confirmationPrimary",
    fontSize: 18,
  }),
  confirmationPickupDateTimeTitle: { fontSize: { base: 12, lg: 14 }, lineHeight: 3, py: 0 },
  confirmationPickupDateTimeValue: { ...bold, fontSize: { base: 14, lg: 16 }, lineHeight: 3 },
  confirmationPickupDetailsHeader: { color: "role.body" },
  confirmationPickupMyOrderHeader: { color: "confirmationPrimary" },
  confirmationPickupPersonDetails: { fontWeight: 600 },
  confirmationPickupRestName: { ...bold, pt: 1 },
  confirmationPickupRestNameTitle: { lineHeight: 3 },
  confirmationSpecialInstructionSubTitle: { ...light, ...summaryLine },
  confirmationSpecialInstructionTitle: { ...bold, ...summaryLine },
  confirmationSurveyHeader: { color: "role.body", fontWeight: 600 },
  confirmationThankYouDetailTitle: {
    ...light,
    color: "#494949",
    fontSize: 18,
    letterSpacing: { base: -0.5, lg: -2 },
  },
  confirmationThankYouMail: { ...bold, ...close, color: "#282C25", fontSize: 16 },
  confirmationThankYouMailText: { ...light, ...close, color: "role.body", fontSize: 16 },
  confirmationThankYouTitle: {
    color: "primary.100",
    fontSize: 18,
    fontWeight: 600,
    letterSpacing: { base: -0.5, lg: -2 },
    textTransform: "capitalize",
    _web: { fontSize: { base: 24, lg: 36 }, textTransform: null },
  },
  orderConfirmationMobileNumberText: { ...bold, fontSize: { base: 14, lg: 16 } },

  camAccessText: { color: "#737373" },
  checkSummarySurveyText: { color: "secondary200Mobile" },
  checkSummaryTitle: { fontSize: 18 },
  mobilePayStepsBody: { fontSize: 11, fontWeight: 200 },
  paymentCompleteText: { color: "primary.100" },
  paymentTilePrice: { color: "primary.100" },
  preAppliedDeductionPrice: { fontWeight: 700 },
  orderStatusDeatilsTitle: { color: "#4D2C42" },
  orderStatusTrackingTitle: { color: "primary.100" },
} satisfies OwnSlots;
