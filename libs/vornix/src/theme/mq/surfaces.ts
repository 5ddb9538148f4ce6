import type { OwnComponents } from "../merge-brand";
import { giftCardOnWeb } from "../on-phones";

const spinner = { _web: { my: 4 } };

export const surfaces = {
  Box: {
    variants: {
      giftCardContainer_Box: giftCardOnWeb("linear-gradient(91.85deg, #A1784C 0%, #644329 100%)"),
    },
  },
  Divider: { variants: { jwcFooterBlockDivider: { mx: 6 } } },
  Select: {
    variants: {
      paymentOptions_addEditCC_addressDetails: { borderColor: "#B4B4B4", borderWidth: 1 },
    },
  },
  Spinner: {
    variants: {
      paymentOptions_addGiftCard_addCardSpinner: spinner,
      paymentOptions_addGiftCard_checkBalanceSpinner: spinner,
    },
  },
} satisfies OwnComponents;
