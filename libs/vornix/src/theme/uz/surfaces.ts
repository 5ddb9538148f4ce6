import type { StyleRecord } from "vornix/ui/style/style-types";
import type { OwnComponents } from "../merge-brand";
import { giftCardOnWeb } from "../on-phones";
import { popoverContents } from "../shared/overlays";
import { borderRadiusValue } from "../shared/slot-radii";

const darkSheet = { bg: "role.heading" } satisfies StyleRecord;
const pale = { bg: "#E9EAEC" } satisfies StyleRecord;
const spinner = { _web: { my: { base: 5, md: 4 } } };
/** Applies the radius that a screen sets, despite the brand's square corners. */
const radiusFromScreen = { variants: { borderRadiusValue } };

export const surfaces = {
  ActionsheetContent: {
    variants: {
      myAccount_editFields_actionSheetContent: darkSheet,
      myAccount_orderHistoryDetails_actionSheetContent: darkSheet,
      payments_addGiftCard_actionSheetContent: darkSheet,
    },
  },
  Alert: radiusFromScreen,
  Box: {
    variants: {
      giftCardContainer_Box: giftCardOnWeb("linear-gradient(91.85deg, #485062 0%, #808080 100%)"),
    },
  },
  Menu: radiusFromScreen,
  PopoverContent: {
    variants: {
      popoverRadius: popoverContents.popoverRadius,
    },
  },
  Select: radiusFromScreen,
  Spinner: {
    variants: {
      paymentOptions_addGiftCard_addCardSpinner: spinner,
      paymentOptions_addGiftCard_checkBalanceSpinner: spinner,
    },
  },
  View: {
    variants: {
      myAccount_orderHistoryCard_container: { bg: "#F5F0E7" },
      myAccount_paymentOptions_giftCards_iconWarpper: {
        bg: "mobilePaymentMethodIconBg",
        mr: 3,
        px: 3,
      },
      myAccountConfirmationHeadContainer: { bg: "#CCD1D5" },
      myAccountConfirmationViewContainer: pale,
    },
  },
} satisfies OwnComponents;
