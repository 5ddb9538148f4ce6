import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnComponents } from "../layer-components";
import { giftCardOnWeb } from "../on-phones";
import { popoverContents } from "../shared/overlays";
import { borderRadiusValue } from "../shared/slot-radii";

const darkSheet = { bg: "role.heading" } satisfies StyleRecord;
const pale = { bg: "#E9EAEC" } satisfies StyleRecord;
const dropdown = { ...pale, borderColor: "transparent", shadow: 15 } satisfies StyleRecord;
const spinner = { _web: { my: { base: 5, md: 4 } } };
const cornersAsAsked = { variants: { borderRadiusValue } };

/** Dark sheets over pale grey forms. Small panels keep the corners that a screen asks for. */
export const surfaces = {
  ActionsheetContent: {
    variants: {
      myAccount_editFields_actionSheetContent: darkSheet,
      myAccount_orderHistoryDetails_actionSheetContent: darkSheet,
      payments_addGiftCard_actionSheetContent: darkSheet,
    },
  },
  Alert: cornersAsAsked,
  Box: {
    variants: {
      giftCardContainer_Box: giftCardOnWeb("linear-gradient(91.85deg, #485062 0%, #808080 100%)"),
    },
  },
  HStack: {
    variants: {
      pd_request_eventDetails_inputContainer: ({ errorMessage, isActive }: SlotProps) => ({
        ...pale,
        alignItems: "center",
        borderColor: errorMessage ? "role.error" : isActive ? "primary.100" : "transparent",
        borderWidth: 1,
        px: 3,
        py: 4,
      }),
    },
  },
  Menu: cornersAsAsked,
  PopoverContent: {
    variants: {
      pd_request_contactDetails_dopTooltip: { bg: "#6B7280" },
      pd_request_contactDetails_phoneType: pale,
      pd_request_eventDetails_menuPrefDropdown: dropdown,
      pd_request_eventDetails_partySizeDropdown: dropdown,
      pd_request_eventDetails_purposDropdown: { ...pale, shadow: 15 },
      pd_request_eventDetails_timeDropdown: pale,
      popoverRadius: popoverContents.popoverRadius,
    },
  },
  Select: cornersAsAsked,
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
