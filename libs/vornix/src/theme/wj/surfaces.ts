import type { OwnComponents } from "../merge-brand";
import { giftCardOnWeb } from "../on-phones";

const redTick = { colorScheme: "red" };

export const surfaces = {
  Box: {
    variants: {
      giftCardContainer_Box: {
        pt: 3,
        ...giftCardOnWeb("linear-gradient(91.85deg, #0471A5 0%, #009BE5 100%)"),
      },
    },
  },
  Checkbox: {
    variants: {
      myAccount_checkbox_color: redTick,
      waitlist_checkbox_color: redTick,
    },
  },
  View: { variants: { myAccountConfirmationHeadContainer: { bg: "role.panel" } } },
} satisfies OwnComponents;
