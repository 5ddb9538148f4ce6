import type { UIErrorEntry } from "vornix/api/errors/ui-error";
import type { BreadSticksModel } from "vornix/features/cart/items/bread-sticks-model";
import type { ReceiptPortalModel } from "./receipt-portal-model";

/** The group's own pages call these members. */
export interface ReceiptPortalInterface {
  readonly receiptPortalModel: ReceiptPortalModel;
  readonly breadSticksModel: BreadSticksModel;
  readonly reRecaptchaSiteKey: string | undefined;
  setReCaptchaToken: (token: string) => void;
  readonly isValidSubmission: boolean;
  onSubmit: () => Promise<void>;
  _processReceiptError: (error: { errors?: Partial<UIErrorEntry>[] }) => void;
}
