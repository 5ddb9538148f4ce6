import type { StyleRecord } from "vornix/ui/style/style-types";
import type { OwnComponents } from "../merge-brand";
import { giftCardOnWeb } from "../on-phones";
import { borderRadiusValue } from "../shared/slot-radii";

const cream = { bg: "#F1ECE6" } satisfies StyleRecord;
const white = { bg: "white" } satisfies StyleRecord;
const spinner = { my: 4, _web: { my: { base: 5, md: 4 } } };

export const surfaces = {
  ActionsheetContent: {
    variants: {
      myAccount_editFields_actionSheetContent: white,
      myAccount_orderHistoryDetails_actionSheetContent: cream,
      myAccount_paymentOptions_giftCardDetails_actionSheetContent: { ...white, p: 0 },
      topRounded: { borderTopRadius: 0 },
    },
  },
  Box: {
    variants: {
      giftCardContainer_Box: giftCardOnWeb(
        "linear-gradient(90deg, rgba(166,148,116,1) 0%, rgba(134,113,77,1) 100%)",
      ),
      locationCard: { _web: { minWidth: { base: "100%", md: "300px" } } },
    },
  },
  HStack: { variants: { menuDetailIsUnavailable: { bg: "#E5E5E5", borderWidth: 0 } } },
  // Selects have the radius that a screen sets, despite the brand's square corners.
  Select: { variants: { borderRadiusValue } },
  Spinner: {
    variants: {
      paymentOptions_addGiftCard_addCardSpinner: spinner,
      paymentOptions_addGiftCard_checkBalanceSpinner: { ...spinner, mt: 3.5 },
    },
  },
  View: {
    variants: {
      myAccount_orderHistoryCard_container: cream,
      myAccountConfirmationViewContainer: white,
    },
  },
} satisfies OwnComponents;
