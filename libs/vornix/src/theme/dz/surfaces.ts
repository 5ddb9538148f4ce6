import type { OwnComponents } from "../merge-brand";
import { giftCardOnWeb } from "../on-phones";

const blackSheet = { bg: "#020001" } as const;

export const surfaces = {
  ActionsheetContent: {
    variants: {
      myAccount_editFields_actionSheetContent: blackSheet,
      myAccount_orderHistoryDetails_actionSheetContent: blackSheet,
    },
  },
  Box: {
    variants: {
      giftCardContainer_Box: giftCardOnWeb("linear-gradient(91.85deg, #821A2E 0%, #A2402A 100%)"),
    },
  },
  Divider: { variants: { jwcFooterBlockDivider: { mx: 6 } } },
  Spinner: {
    variants: {
      paymentOptions_addGiftCard_addCardSpinner: { _web: { mb: { base: 5, md: 4 } } },
      paymentOptions_addGiftCard_checkBalanceSpinner: { _web: { mb: { base: 5, md: 4 } } },
    },
  },
  View: { variants: { myAccount_paymentOptions_giftCards_iconWarpper: { mr: 3, px: 3 } } },
} satisfies OwnComponents;
