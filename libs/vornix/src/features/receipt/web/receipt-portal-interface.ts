import type { UIErrorEntry } from "vornix/api/errors/ui-error";
import type { BreadSticksModel } from "vornix/features/cart/items/bread-sticks-model";
import type { ReceiptPortalModel } from "./receipt-portal-model";

/** Members that the group's own pages use. */
export interface ReceiptPortalInterface {
  readonly receiptPortalModel: ReceiptPortalModel;
  readonly breadSticksModel: BreadSticksModel;
  readonly reRecaptchaSiteKey: string | undefined;
  setReCaptchaToken: (token: string) => void;
  readonly isValidSubmission: boolean;
  onSubmit: () => Promise<void>;
  _processReceiptError: (error: { errors?: Partial<UIErrorEntry>[] }) => void;
}
