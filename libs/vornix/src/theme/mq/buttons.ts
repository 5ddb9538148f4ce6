import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnComponents } from "../merge-brand";
import { onPhones } from "../on-phones";

const tallOnWeb = { _web: { minHeight: "48px" } };

export const buttons = {
  Button: {
    variants: {
      menuButton: { ml: undefined, ...onPhones({ width: 32 }), _text: { fontWeight: 600 } },
    },
  },
  Pressable: {
    variants: {
      joinWaitlist_CTA_JW_Button: ({ disabled }: SlotProps) =>
        disabled ? { bg: "#C9C9C9", borderColor: "#C9C9C9" } : {},
      restaurantDetails_ActionButtons_ApplyNowButton: tallOnWeb,
      restaurantDetails_ActionButtons_ViewMenuButton: tallOnWeb,
      restaurantDetails_RestWaitlist_JoinWaitlistButton: ({ disabled }: SlotProps) => ({
        ...tallOnWeb,
        ...(disabled && { bg: "transparent" }),
      }),
    },
  },
} satisfies OwnComponents;
