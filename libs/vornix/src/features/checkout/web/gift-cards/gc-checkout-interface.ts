import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CommerceOrder } from "vornix/api/types/order-types";
import type { Messages } from "vornix/core/messages/messages";
import type { Payment } from "../../payment/payment";
import type { SubmitResult } from "../../submission/submit-result";
import type { GiftCardSession } from "./gc-checkout";

/** The group's own pages use these members. */
export interface GCCheckoutInterface {
  cartOrder: CommerceOrder | null;
  formState: {
    submitCount: number;
    apiFiredCount: number;
    isSubmitting: boolean;
    isFailed: boolean;
  };
  appAttributes: AppAttributes | null;
  gcsessionAttributes: GiftCardSession | null;
  readonly payment: Payment;
  readonly appMessages: Messages;

  // The purchase
  readonly isValid: boolean;
  validateSubmitOrder: () => boolean;
  submitOrder: (paymentAlreadyProcessed?: boolean) => Promise<SubmitResult>;
  analyticsFailedSubmitOrderEvent: () => void;

  // Navigation
  redirectToGiftCardPage: () => void;
  redirectToConfirmationPage: () => Promise<void>;
}
