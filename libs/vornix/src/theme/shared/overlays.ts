import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import { borderRadiusValue } from "./slot-radii";
import type { Slots } from "./slots";

const squarePadding = { bg: "role.card", p: 0 } satisfies StyleRecord;

export const modalBase = { bg: "role.card", borderRadius: 12 } satisfies StyleRecord;
export const sheetBase = { bg: "role.card", borderTopRadius: 16 } satisfies StyleRecord;
export const popoverBase = { bg: "role.card", borderRadius: 8 } satisfies StyleRecord;

export const modalContents = {
  borderRadiusValue,
  editFieldsConfirmationModal: { bg: "role.card", borderRadius: 12, p: 12 },
  editFieldsSuccessModal: { bg: "role.card", borderRadius: 12, maxWidth: { md: "588px" }, p: 12 },
  myAccount_paymentOptions_deleteGiftCard_modalContentStyles: { borderRadius: 12, p: 0 },
  myAccount_paymentOptions_giftCardLimitReached_modalContentStyles: {
    borderRadius: 12,
    p: 0,
    width: { md: "370px" },
  },
} satisfies Slots;

export const modalHeaders = { errorDialogModalHeader: { borderTopRadius: 8 } } satisfies Slots;

export const modalBodies = {
  myAccount_paymentOptions_deleteGiftCard_modalBodyStyles: {
    bg: "role.card",
    borderRadius: 12,
    p: { base: 6, md: 10 },
    pt: 10,
  },
  myAccount_paymentOptions_giftCardsLimitReached_modalBodyStyles: {
    alignItems: "center",
    bg: "role.card",
    borderRadius: 12,
    justifyContent: "center",
    p: 6,
    pt: 10,
  },
  smartRecommendationModalModalBody: { width: "100%" },
} satisfies Slots;

export const actionsheetContents = {
  topRounded: { alignSelf: "center", maxWidth: "800px" },
  myAccount_editFields_actionSheetContent: squarePadding,
  myAccount_orderHistoryDetails_actionSheetContent: squarePadding,
  myAccount_paymentOptions_giftCardDetails_actionSheetContent: {},
  payments_addGiftCard_actionSheetContent: squarePadding,
} satisfies Slots;

export const popoverContents = {
  popoverRadius: ({ radiusValue }: SlotProps) => ({ borderRadius: radiusValue }),
} satisfies Slots;

export const tooltipBase = {
  bg: "toolTipBackground",
  borderRadius: 8,
  p: 3,
  _text: { color: "tooltipTextColor", fontSize: 12, fontWeight: 500 },
} satisfies StyleRecord;
