import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnComponents } from "../merge-brand";
import { giftCardOnWeb } from "../on-phones";

const greySheet = { bg: "role.panel" } as const;
const warmOnPhones = { bg: { base: "#F8F7F6", md: "white" } } as const;
const rounded = { md: "xl" } as const;
const spinner = { _web: { mb: 6, mt: 5 } } as const;

export const surfaces = {
  Accordion: {
    variants: {
      skuSelectorAccordion: ({ isMandatory }: SlotProps) =>
        isMandatory ? { borderRadius: rounded } : {},
    },
  },
  AccordionDetails: {
    variants: {
      skuSelectorDetails: ({ isMandatory }: SlotProps) =>
        isMandatory ? { borderBottomRadius: rounded } : {},
    },
  },
  AccordionSummary: {
    variants: {
      skuSelectorSummary: ({ isMandatory }: SlotProps) =>
        isMandatory ? { borderTopRadius: rounded } : {},
    },
  },
  ActionsheetContent: {
    variants: {
      myAccount_editFields_actionSheetContent: greySheet,
      myAccount_orderHistoryDetails_actionSheetContent: greySheet,
    },
  },
  Box: {
    variants: {
      giftCardContainer_Box: {
        pt: 2,
        ...giftCardOnWeb("linear-gradient(90deg, #931219 0%, #0F0001 100%)"),
      },
    },
  },
  ModalBody: {
    variants: {
      myAccount_paymentOptions_deleteGiftCard_modalBodyStyles: warmOnPhones,
      myAccount_paymentOptions_giftCardsLimitReached_modalBodyStyles: {
        ...warmOnPhones,
        _web: { pt: 6 },
      },
    },
  },
  ModalHeader: { variants: { errorDialogModalHeader: { borderTopRadius: 8 } } },
  PopoverContent: {
    variants: {
      popoverRadius: ({ radiusValue }: SlotProps) => ({ borderRadius: radiusValue }),
    },
  },
  Spinner: {
    variants: {
      paymentOptions_addGiftCard_addCardSpinner: spinner,
      paymentOptions_addGiftCard_checkBalanceSpinner: { ...spinner, color: "primary.100" },
    },
  },
  Tooltip: { baseStyle: { borderRadius: 8 } },
  View: {
    variants: {
      myAccountConfirmationHeadContainer: greySheet,
      myAccount_orderHistoryCard_container: { shadow: 9 },
      myAccount_paymentOptions_giftCards_iconWarpper: { mr: 3, px: 3 },
    },
  },
} satisfies OwnComponents;
