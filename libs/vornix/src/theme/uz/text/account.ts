import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnSlots } from "../../merge-brand";

const white = { color: "white" } satisfies StyleRecord;
const nearBlack = { color: "#2A2C25" } satisfies StyleRecord;

const calendarStep = (isDisabled = false) =>
  ({ color: isDisabled ? "transparent" : "#4E311D" }) satisfies StyleRecord;

export const accountTexts = {
  addEditCCTitle: white,
  createAccountSelectPrefLocationText: { lineHeight: 6, ml: 1, mr: 8 },
  myAccount_edit_fileds_sheet_title: white,
  myAccount_MenuListItem_cardText_subText: { color: "role.faint", fontSize: 12 },
  myAccount_order_history_order_details_modal_header_title: white,
  myAccount_paymentOptions_noSavedCreditCards_message: { color: "grey300" },
  myAccount_paymentOptions_noSavedGiftCards_message: { color: "grey300" },
  myAccount_profileInfo_infoList_changeOperation: { color: { base: "themeGrey", md: "#8E774D" } },
  myAccountConfirmationHeadSubText: { color: "role.faint" },
  myAccountConfirmationHeadTitle: { fontSize: 20, fontWeight: 400 },
  myAccountContainerTitle: nearBlack,
  myAccountDOBNextText: ({ nextMonthButtonDisabled }: SlotProps) =>
    calendarStep(nextMonthButtonDisabled),
  myAccountDOBPrevText: ({ prevMonthButtonDisabled }: SlotProps) =>
    calendarStep(prevMonthButtonDisabled),
  order_history_details_text: { fontSize: 14 },
} satisfies OwnSlots;
