import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnComponents } from "../merge-brand";

const accent = { bg: "primary.100", borderColor: "primary.100" } satisfies StyleRecord;
const tallOnWeb = { _web: { minHeight: "48px" } } satisfies StyleRecord;

export const buttons = {
  Button: {
    variants: {
      joinWaitlist_Header_LoginButton: {
        borderColor: "white",
        borderRadius: { base: "6px", lg: "2px" },
        _focus: { bg: "white" },
        _text: { color: "white" },
        _web: { px: { base: "10px", lg: "17px" }, py: { base: "6px", lg: "10px" } },
      },
    },
  },
  Pressable: {
    variants: {
      joinWaitlist_CTA_JW_Button: ({ disabled }: SlotProps) => (disabled ? {} : accent),
      joinWaitlist_Guests_Number_Container: ({ selected }: SlotProps) => ({
        borderColor: selected ? "secondary.300" : "#DEDEDE",
        height: "51px",
        width: "56px",
      }),
      myAccount_paymentOptions_addGC_actionSheet_Add: { _web: { my: 0 } },
      restaurantDetails_ActionButtons_ViewMenuButton: tallOnWeb,
      restaurantDetails_RestWaitlist_JoinWaitlistButton: ({ disabled }: SlotProps) => ({
        ...tallOnWeb,
        ...(disabled ? { bg: "transparent" } : accent),
      }),
    },
  },
} satisfies OwnComponents;
