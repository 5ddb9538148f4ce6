import type { StyleRecord } from "vornix/ui/style/style-types";
import type { OwnComponents } from "../merge-brand";
import { giftCardOnWeb } from "../on-phones";

const greyOnPhones = { bg: { base: "#F8F7F6", md: "#FFFFFF" } } satisfies StyleRecord;
const spinner = { _web: { my: { base: 5, md: 4 } } };
const plainText = { fontFamily: "Now-Regular" };

export const surfaces = {
  Box: {
    variants: {
      giftCardContainer_Box: giftCardOnWeb("linear-gradient(91.85deg, #8F278A 0%, #EC008C 100%)"),
      locationCard: { _web: { minWidth: { base: "100%", md: "300px" } } },
    },
  },
  Divider: { variants: { restaurantDetails_RestInfo_Divider: { mx: 10 } } },
  Input: {
    baseStyle: { borderRadius: 0, fontFamily: "Now-Medium" },
    variants: {
      myAccountInputForm: plainText,
    },
  },
  ModalBody: {
    variants: {
      myAccount_paymentOptions_deleteGiftCard_modalBodyStyles: greyOnPhones,
      myAccount_paymentOptions_giftCardsLimitReached_modalBodyStyles: {
        ...greyOnPhones,
        _web: { pt: 6 },
      },
    },
  },
  Spinner: {
    variants: {
      paymentOptions_addGiftCard_addCardSpinner: spinner,
      paymentOptions_addGiftCard_checkBalanceSpinner: spinner,
    },
  },
  Stack: {
    variants: {
      restaurantDetails_CurrentStatusAndWaitlist_AvailabilityStack: { space: "md" },
      restaurantDetails_CurrentStatusAndWaitlist_WaitTimeStack: { space: { lg: "sm" } },
    },
  },
  Tooltip: { baseStyle: { bg: "#1AA9A0", _text: { color: "#ffffff" } } },
  View: { variants: { myAccount_paymentOptions_giftCards_iconWarpper: { mr: 3, px: 3 } } },
} satisfies OwnComponents;
