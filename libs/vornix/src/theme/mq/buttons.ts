import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnComponents } from "../layer-components";
import { onPhones } from "../on-phones";

const tallOnWeb = { _web: { minHeight: "48px" } };

/** Filled in leather brown; what can't be used turns into a grey outline. */
export const buttons = {
  Button: {
    variants: {
      menuButton: { ...onPhones({ width: 32 }), _text: { fontWeight: 600 } },
      pd_request_eventDetails_confirmCTA: {
        bg: "primary.100",
        borderRadius: 8,
        height: 12,
        mb: 3,
        mt: 4,
        mx: 5,
        p: 0,
        _pressed: { opacity: 0.8 },
        _text: {
          color: "white",
          fontSize: 18,
          fontWeight: 400,
          letterSpacing: -0.5,
          lineHeight: 6,
          my: 3,
          textAlign: "center",
          textTransform: "uppercase",
        },
      },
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
