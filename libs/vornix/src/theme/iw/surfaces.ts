import type { StyleRecord } from "vornix/ui/style/style-types";
import type { OwnComponents } from "../merge-brand";
import { giftCardOnWeb } from "../on-phones";
import { popoverContents } from "../shared/overlays";
import { borderRadiusValue } from "../shared/slot-radii";

const parchment = { bg: "role.panel" } satisfies StyleRecord;
const spinner = { _web: { my: { base: 5, md: 4 } } };
/** Applies the radius that a screen sets, despite the brand's square corners. */
const radiusFromScreen = { variants: { borderRadiusValue } };

export const surfaces = {
  ActionsheetContent: {
    variants: {
      myAccount_editFields_actionSheetContent: parchment,
      myAccount_orderHistoryDetails_actionSheetContent: parchment,
      payments_addGiftCard_actionSheetContent: parchment,
    },
  },
  Alert: radiusFromScreen,
  Box: {
    variants: {
      giftCardContainer_Box: giftCardOnWeb("linear-gradient(91.85deg, #4B3E34 0%, #766754 100%)"),
      locationCard: { _web: { minWidth: { base: "100%", md: "300px" } } },
    },
  },
  Menu: radiusFromScreen,
  PopoverContent: { variants: { popoverRadius: popoverContents.popoverRadius } },
  Select: radiusFromScreen,
  Spinner: {
    variants: {
      paymentOptions_addGiftCard_addCardSpinner: spinner,
      paymentOptions_addGiftCard_checkBalanceSpinner: spinner,
    },
  },
  View: {
    variants: {
      myAccount_paymentOptions_giftCards_iconWarpper: {
        bg: "mobilePaymentMethodIconBg",
        mr: 3,
        px: 3,
      },
      myAccountConfirmationHeadContainer: { bg: "white" },
    },
  },
} satisfies OwnComponents;
