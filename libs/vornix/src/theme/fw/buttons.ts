import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnComponents } from "../merge-brand";
import { onPhones } from "../on-phones";

const cardLabel = ({ isLocationSearch }: SlotProps) => ({
  _text: { _web: { fontSize: isLocationSearch ? 13 : "xs" } },
});
const headerLogin = { base: "#A2402A", lg: "#54301A" } as const;

export const buttons = {
  Button: {
    variants: {
      deliveryUnavailableModalSwitchToPickupBtn: { _text: { fontWeight: 300 } },
      joinWaitlist_Header_LoginButton: {
        borderColor: headerLogin,
        borderRadius: { base: "6px", lg: "2px" },
        _focus: { bg: "white" },
        _hover: { bg: "white" },
        _text: { color: headerLogin },
        _web: { px: { base: "10px", lg: "17px" }, py: { base: "6px", lg: "10px" } },
      },
      menuButton: {
        ...onPhones({ width: 32 }),
        _text: { fontFamily: "Roboto-Regular", fontWeight: 700 },
      },
      orderOnlineBtn: cardLabel,
      orderOnlineBtnExternalLink: cardLabel,
    },
  },
  Pressable: {
    variants: {
      joinWaitlist_Guests_Number_Container: ({ selected }: SlotProps) =>
        selected ? {} : { borderColor: "#DEDEDE" },
      restaurantDetails_RestWaitlist_JoinWaitlistButton: {
        borderRadius: 8,
        minWidth: { base: "100%", lg: "261px" },
        _web: { borderRadius: 5, minHeight: "48px" },
      },
    },
  },
} satisfies OwnComponents;
