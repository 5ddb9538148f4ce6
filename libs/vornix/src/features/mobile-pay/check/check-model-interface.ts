import type { CheckLine, CheckPaymentError, TableCheck } from "vornix/api/types/check-types";
import type { DialogueCode } from "vornix/foundation/dialogue-codes";
import type { CheckItem } from "./check-items";
import type { CallInError, CheckDetails } from "./check-model";
import type { PreAppliedPayment } from "./check-payments";

/** The group's own pages use these members. */
export interface CheckModelInterface {
  errorMessage: string | null;
  order: TableCheck | null | undefined;
  callInError: CallInError | null;
  showHowMobilePayWorksModal: boolean;
  dialogueCode: DialogueCode | null;

  // The pay code
  paymentCode: string;
  readonly isValid: boolean;

  // The check's ids
  readonly voskCheckId: string | null;
  readonly voskCheckNumber: number | undefined;
  readonly voskTableNumber: number | undefined;
  readonly mpTransactionID: string | undefined;

  // The check's contents
  readonly checkDetails: Partial<CheckDetails>;
  processCheckDetailItems: (line: CheckLine) => CheckItem | { itemPrice: null };
  readonly subtotalOnPrintedCheck: number;
  readonly containsPreAppliedCoupons: boolean;
  readonly preAppliedPayments: {
    payments: PreAppliedPayment[];
    cumulativeAmount: number;
    cumulativeTip: number;
  };
  readonly preAppliedCreditCardPayments: PreAppliedPayment[];
  readonly preAppliedGiftCardPayments: PreAppliedPayment[];
  readonly preAppliedGooglePayPayments: PreAppliedPayment[];
  readonly preAppliedApplePayPayments: PreAppliedPayment[];
  readonly preAppliedPayPalPayments: PreAppliedPayment[];
  readonly preAppliedOtherPayments: PreAppliedPayment[];

  // The result of the last payment
  readonly showPaymentErrors: boolean;
  readonly creditCardPaymentErrors: CheckPaymentError[];
  readonly giftCardPaymentErrors: CheckPaymentError[];
  readonly containsSessionExpiredPaymentError: boolean;
  readonly containsPartialPayment: boolean;
  readonly generalPaymentFailure: boolean;
  clearPaymentErrors: () => void;
  resetValues: () => void;
}
