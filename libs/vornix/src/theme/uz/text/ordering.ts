import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnSlots } from "../../merge-brand";

const title = { color: "confirmationAccent" } satisfies StyleRecord;
const nearBlack = { color: "#2A2C25" } satisfies StyleRecord;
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
const total =
  (color: "role.body" | "black") =>
  ({ fromOrderHistory }: SlotProps) =>
    (fromOrderHistory
      ? { color: "primary.100", fontSize: 18, fontWeight: 300 }
      : { color, fontSize: { base: 18, lg: 23 }, fontWeight: 600 }) satisfies StyleRecord;

export const orderingTexts = {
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
} satisfies OwnSlots;
