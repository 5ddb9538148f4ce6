import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { Slots } from "../slots";

const outlined = {
  bg: "white",
  borderColor: "secondary.300",
  borderWidth: 1,
} satisfies StyleRecord;
const label = {
  fontSize: 16,
  fontWeight: 500,
  letterSpacing: -0.3,
  lineHeight: 6,
  textAlign: "center",
  textTransform: "uppercase",
} satisfies StyleRecord;

/** Buttons of the account, saved payments, paying at the table and the waitlist. */
export const accountButtons = {
  FullBottomButton: ({ radiusValue, topRadiusValue, bottomRadiusValue }: SlotProps) => ({
    bg: "secondary.300",
    borderBottomRadius: bottomRadiusValue,
    borderRadius: radiusValue,
    borderTopRadius: topRadiusValue,
    p: 0,
    _text: {
      color: "white",
      fontSize: 16,
      fontWeight: 400,
      lineHeight: 6,
      mb: 4,
      mt: 5,
      mx: 3,
      textAlign: "center",
      textTransform: "uppercase",
    },
  }),
  addEditCreditCard_delete_button: {
    bg: "transparent",
    borderColor: "secondary.300",
    borderRadius: 8,
    borderWidth: 1,
    flex: 1,
    py: 5,
    _text: { ...label, color: "secondary.300" },
  },
  addEditCreditCard_update_button: {
    bg: "secondary.300",
    borderRadius: 8,
    flex: 1,
    ml: 2,
    py: 5,
    _text: { ...label, color: "white" },
  },
  ca_confirmationView_bottomCTA_submit: {
    bg: "secondary.300",
    mb: { base: 4, md: 0 },
    minWidth: { base: "100%", md: 290 },
    ml: { md: 12 },
    mx: { md: 1 },
    py: 4,
    _text: {
      color: "white",
      fontSize: 16,
      fontWeight: 400,
      lineHeight: 5,
      textTransform: "uppercase",
    },
  },
  editProfileFullBottomButton: {},
  orderHistoryReorderFullBottomButton: {},
  myAccount_paymentOptions_deleteCreditCard_confirmationCTAStyles: {},
  myAccount_paymentOptions_deleteGiftCard_confirmationCTAStyles: { _text: { py: 1 } },
  myAccount_paymentOptions_gc_bs_deleteCTA: {
    borderColor: "secondary.300",
    borderRadius: 8,
    borderWidth: 1.5,
    mb: 5,
    py: 5,
    width: "100%",
    _text: { ...label, color: "secondary.300", lineHeight: 5 },
  },
  myAccount_paymentOptions_giftCardDetails_refreshCTA: {
    bg: "white",
    borderColor: "gcBalanceRefreshBorderTextColor",
    borderRadius: 8,
    borderWidth: 1.5,
    mb: 2,
    mr: 1,
    px: 2,
    width: "60%",
    _text: { color: "gcBalanceRefreshBorderTextColor", fontWeight: 500, letterSpacing: -0.3 },
  },
  noPrefLocationScreen_selectCTA_Button: {
    bg: "secondary.300",
    borderRadius: 8,
    mt: 10,
    mx: "auto",
    py: 3.5,
    width: "300px",
    _text: { color: "white" },
  },
  orderHistory_emptyScreenCTA_button: {
    bg: "secondary.300",
    borderRadius: 8,
    _text: { color: "white" },
  },

  mpHeaderBackBtn: { left: 6, p: 0, position: "absolute", _pressed: { bg: "transparent" } },
  mpHeaderBtn: ({ viewCheckError }: SlotProps) => ({
    borderColor: "mobilePayHeaderBtnBorder",
    borderWidth: viewCheckError ? 0 : 1,
    position: "absolute",
    px: { base: 3, md: 4 },
    py: { base: 1, md: 3 },
    right: 3,
    _pressed: { bg: "background.100" },
  }),

  joinWaitlist_Header_LoginButton: {
    bg: "transparent",
    borderColor: "primary.100",
    borderRadius: 6,
    borderWidth: 1,
    px: "17px",
    py: "10px",
    _text: { color: "primary.100", fontSize: 14, fontWeight: 400 },
  },
  jwcLeaveTheLineContinueBtn: { bg: "secondary.300", _text: { color: "white" } },
  preorderDineIn: { bg: "secondary.300", _text: { color: "white" } },
  refreshIcon: {
    bg: "white",
    borderColor: "secondary.300",
    borderWidth: 1,
    _text: {
      color: "secondary.300",
      fontSize: "xs",
      fontWeight: 400,
      lineHeight: 4,
      textTransform: "uppercase",
    },
  },
  remoteCheckinBodyBtn: {
    bg: "secondary.300",
    _text: { color: "white", fontSize: 16, fontWeight: 400, textTransform: "uppercase" },
  },
  waitlistOrder: { ...outlined, _text: { color: "secondary.300" } },
  wcacPrimaryBtn: {
    bg: "primary.100",
    _text: { color: "white", fontSize: 16, fontWeight: 400, px: 2, textTransform: "uppercase" },
  },
  wcacSecondaryBtn: {
    ...outlined,
    mr: 3,
    _text: {
      color: "secondary.300",
      fontSize: 16,
      fontWeight: 400,
      px: 4,
      textTransform: "uppercase",
    },
  },
} satisfies Slots;
