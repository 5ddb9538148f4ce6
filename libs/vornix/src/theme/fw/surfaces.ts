import type { OwnComponents } from "../merge-brand";
import { giftCardOnWeb } from "../on-phones";

const spinner = { my: 4, _web: { mb: { base: 4, md: 3.5 }, mt: { base: 5, md: 4 } } };

export const surfaces = {
  Box: {
    variants: {
      giftCardContainer_Box: giftCardOnWeb("linear-gradient(91.85deg, #4B312A 0%, #C16436 100%)"),
    },
  },
  Spinner: {
    variants: {
      paymentOptions_addGiftCard_addCardSpinner: spinner,
      paymentOptions_addGiftCard_checkBalanceSpinner: spinner,
    },
  },
} satisfies OwnComponents;
