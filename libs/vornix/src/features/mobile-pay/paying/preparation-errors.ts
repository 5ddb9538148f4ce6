import { showWrongSecurityCode } from "vornix/features/checkout/payment/gateway/wrong-security-code";
import { type DialogueCode, DialogueCodes } from "vornix/foundation/dialogue-codes";
import { ERRORS } from "vornix/foundation/errors";
import type { MobilePay } from "../mobile-pay";
import { recordError } from "../reports";
import { Route } from "../route";
import { showDialog } from "../show-dialog";

const cardDialog = [
  "Credit Card",
  "Sorry, we're unable to process your request. Please verify card details and re-try or use a different card.",
] as const;
const noCardsDialog = [
  "Payment",
  "Unfortunately, We are unable to process Credit / Debit Card Payments right now. Please use a different payment method or contact your server to settle your check.",
] as const;

interface PreparationError {
  dialogueCode?: DialogueCode;
  /** The dialog's title and message. Without them, `Route.PAYMENT_FAILURE` opens instead. */
  dialog?: typeof cardDialog | typeof noCardsDialog;
}

const preparationErrors = new Map<unknown, PreparationError>([
  [
    ERRORS.CC_TOKENIZATION_BUSINESS_FAULT,
    { dialogueCode: DialogueCodes.ERROR_CC_TOKENIZATION_BUSINESS_FAULT, dialog: cardDialog },
  ],
  [
    ERRORS.CC_TOKENIZATION_TECHNICAL_FAILURE,
    { dialogueCode: DialogueCodes.ERROR_CC_TOKENIZATION_TECHNICAL_FAILURE, dialog: noCardsDialog },
  ],
  [
    ERRORS.ERROR_SESSION_TOKEN_FAILURE,
    { dialogueCode: DialogueCodes.ERROR_ORDER_SESSION_TOKEN_FAILURE, dialog: noCardsDialog },
  ],
  [ERRORS.ERROR_MAX_ATTEMPTS_REACHED, { dialog: noCardsDialog }],
  [ERRORS.ERROR_TOKEN_UNKNOWN_FAULT_CASE, { dialog: noCardsDialog }],
  [
    ERRORS.PAY_AT_RESTAURANT_NOT_SUPPORTED,
    { dialogueCode: DialogueCodes.ERROR_PAY_AT_RESTAURANT_NOT_SUPPORTED },
  ],
  [ERRORS.INVALID_ORDER_TOTAL, { dialogueCode: DialogueCodes.ERROR_INVALID_ORDER_TOTAL }],
]);

/** Shows an error if a payment couldn't be prepared. */
export function showPreparationError(store: MobilePay, reason?: unknown) {
  const { checkModel, appMessages } = store;
  const name = [...Object.values(ERRORS)].find((error) => error === reason)?.message;
  if (reason === ERRORS.CVV_VALIDATION_ERROR) {
    showWrongSecurityCode(appMessages);
    recordError(store, ERRORS.CVV_VALIDATION_ERROR.message);
    return;
  }
  const { dialogueCode, dialog } = preparationErrors.get(reason) ?? {
    dialogueCode: DialogueCodes.ERROR_CASE_MISSING,
  };
  if (dialogueCode) checkModel.dialogueCode = dialogueCode;
  if (!dialog) store.route = Route.PAYMENT_FAILURE;
  else if (dialogueCode) showDialog(store, dialog[0], dialog[1]);
  else appMessages.showError(dialog[0], dialog[1]);
  recordError(store, name ?? "PAYMENT_FAILURE", dialog?.[1]);
}
