import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnSlots } from "../merge-brand";

const bronze = { color: "primary.100" } satisfies StyleRecord;
const bronzeOnWeb = { _web: bronze };
const ink = { color: "#303030" } satisfies StyleRecord;
const faint = { color: "role.faint" } satisfies StyleRecord;
const small = { fontSize: 14 };
const choiceHeading = {
  lineHeight: { base: 5, md: 7 },
  textTransform: "uppercase",
} satisfies StyleRecord;

const calendarStep = ({ disabled }: SlotProps) =>
  (disabled ? { color: "transparent" } : ink) satisfies StyleRecord;

export const texts = {
  increaseTextSize: ({ styleSize }: SlotProps) => ({
    fontSize: styleSize === undefined ? undefined : Number(styleSize) + 3,
  }),
  legalDisclaimerText: { fontSize: undefined, fontWeight: undefined, lineHeight: 5 },
  menuDetailPropertyAccordionDescription: {
    color: "white",
    fontSize: undefined,
    _web: { fontSize: { base: "xs", md: 16 } },
  },
  menuItemDetailsPropertyAccordionHeading: choiceHeading,
  menuItemNameWeight: ({ recommendedInMenuDetails }: SlotProps) => ({
    color: "#000000",
    fontWeight: 400,
    minHeight: recommendedInMenuDetails ? 16 : undefined,
    _android: { lineHeight: 16 },
    _web: { minHeight: null },
  }),
  addToCardButtonPriceText: { fontSize: 16 },
  addToCardButtonText: { fontSize: 16 },
  quantityText: { fontSize: 14, fontWeight: 400 },
  scrollingNavigationCarouselItemText: ({ isActive }: SlotProps) => ({
    fontWeight: 400,
    _web: { fontWeight: isActive ? 400 : 300 },
  }),
  skuMenuItemDetailsPropertyAccordionHeading: choiceHeading,

  confirmationOrderTotal: { ...ink, ...bronzeOnWeb },
  confirmationOrderTotalLabel: bronzeOnWeb,
  confirmationThankYouTitle: bronze,
  orderStatusCurbsideCheckInButtonPrimary: small,
  orderStatusCurbsideCheckInButtonSecondary: small,
  orderStatusPayNowButtonText: small,
  OrderSummaryCardSpecialInstructionText: { _web: { mt: null } },

  restaurantDetails_ActionButtons_CTAButtonLabelText: {
    _web: { fontWeight: 500, textTransform: "uppercase" },
  },
  restaurantDetails_OrderButton_LabelText: {
    fontSize: { base: 14, lg: 16 },
    fontWeight: 500,
    textTransform: "uppercase",
  },
  restaurantDetails_RestAbout_TitleText: { fontSize: { base: 16, lg: 20 } },
  restaurantDetails_RestInfo_AddressText: { _web: { lineHeight: 5 } },
  restaurantDetails_RestInfo_TitleText: { fontFamily: "sortsMillGoudy" },
  restaurantDetails_RestInfo_PhoneNumberText: { ml: 1, _web: { mx: null } },
  restaurantDetails_RestTimings_SpecialHoursText: { color: { base: "#606060", lg: "#404040" } },
  restaurantDetails_RestWaitlist_JoinWaitlistText: {
    fontWeight: 500,
    _web: { textTransform: "uppercase" },
  },

  myReservationCardBottomControlsText: { _android: { mb: 1 }, _ios: { mt: 0.5 } },
  reservationStaticLinkText: bronze,

  empty_screen_description: { _web: { color: "#606060" } },
  myAccount_add_gift_card_action_sheet_check_balance_text: {
    mt: 3,
    _web: { mb: { base: 5, md: 3.5 }, mt: { base: 5, md: 3.5 } },
  },
  myAccount_fallBackPictureText: bronzeOnWeb,
  myAccount_mobileHeader_text: { color: "#000000" },
  myAccount_orderHistoryItem_orderTitle: {
    _web: { color: { base: "#404040", md: "#303030" }, fontWeight: 400 },
  },
  myAccount_paymentOptions_gcl_bal: { lineHeight: 8 },
  myAccount_paymentOptions_giftCards_addNew: bronze,
  myAccount_paymentOptions_noSavedCreditCards_message: faint,
  myAccount_paymentOptions_noSavedGiftCards_message: {
    ...faint,
    fontWeight: 300,
    my: 5,
    _web: undefined,
  },
  myAccount_profileInfo_infoList_changeOperation: {
    color: { base: "themeGrey", md: "primary.100" },
  },
  myAccountContainerTitle: { color: "#2A2C25" },
  myAccountDOBNextText: calendarStep,
  myAccountDOBPrevText: calendarStep,
  order_history_details_order_number_text: bronzeOnWeb,
  orderHistory_reorderText: { fontWeight: 400, ...bronzeOnWeb },
} satisfies OwnSlots;
