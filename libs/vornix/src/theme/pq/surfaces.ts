import type { OwnComponents } from "../merge-brand";
import { giftCardOnWeb } from "../on-phones";

export const surfaces = {
  Box: {
    variants: {
      giftCardContainer_Box: giftCardOnWeb("linear-gradient(91.85deg, #9A4B32 0%, #BA773E 100%)"),
    },
  },
} satisfies OwnComponents;
