import type { AppAttributes } from "vornix/api/types/app-attributes";

/** The group's own pages use these members. */
export interface GiftCardModelInterface {
  isCaptchaValid: boolean;
  captchaToken: string | null;
  gcBalance: number | null;
  saveGiftCardToProfile: boolean;
  giftCardID: string | null;
  errorMessage: string;
  giftCardPinErrorMessage: string;
  giftCardNumberAndPinErrorMessage: string;
  giftCardToDelete: { id?: string } | null;
  cardIndexToLoadDetails: number | null;
  isRefreshingBalance: boolean;
  readonly maxLength: number;
  setAppAttributesData: (attributes?: AppAttributes | null) => void;
  get gcNumber(): string;
  set gcNumber(typed: string | null);
  readonly rawGCNumber: string;
  readonly isGCNumberValid: boolean;
  giftCardPin: string;
  readonly giftCardPinMaxLength: number;
  readonly isGiftCardPinValid: boolean;
  readonly isValid: boolean;
  reset: () => void;
}
