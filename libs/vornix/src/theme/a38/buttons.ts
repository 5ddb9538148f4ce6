import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnComponents } from "../merge-brand";
import { borderRadiusValue } from "../shared/slot-radii";

const roomForLabel = { p: 0, _text: { m: 2 } };
const paleWhenPressed = { _hover: { bg: "#E5EEDC" }, _pressed: { bg: "#E5EEDC" } } as const;

export const buttons = {
  Box: {
    variants: {
      restaurantDetails_ActionButtons_ViewMenu_Box: { _web: { gridTemplateColumns: "1fr" } },
    },
  },
  Button: {
    variants: {
      FullBottomButton: (props: SlotProps) => ({
        ...borderRadiusValue(props),
        _text: { fontWeight: 300, letterSpacing: -0.5 },
      }),
      homeScreen_reserve_button: { bg: "primary.100", mb: 5, _text: { color: "white" } },
      menuButton: { borderRadius: 0, px: { base: 2, md: 9 }, _text: { fontWeight: 600 } },
      mpHeaderBtn: paleWhenPressed,
      orderOnlineBtn: roomForLabel,
      orderOnlineBtnExternalLink: roomForLabel,
      restaurantDetails_RestInfo_GetDirectionsButton: { borderRadius: 8 },
      viewMenuBtnExternalLink: {
        _text: { fontFamily: "A38-Regular", fontSize: 18, fontWeight: 600, mx: 6 },
      },
    },
  },
  Pressable: {
    variants: {
      mpPayCTA: borderRadiusValue,
      restaurantDetails_ActionButtons_ApplyNowButton: { bg: "secondary.300" },
      restaurantDetails_ActionButtons_ViewMenuButton: { bg: "secondary.300", py: 4 },
    },
  },
} satisfies OwnComponents;
