import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnComponents } from "../merge-brand";

const orderOnline = { p: 0, _text: { m: 2 } } satisfies StyleRecord;

export const buttons = {
  Button: {
    variants: {
      confirmationGradientButton: {
        _web: {
          style: {
            backgroundImage:
              "linear-gradient(142.07deg, #54493A -0.35%, #796954 51.18%, #40352B 100.35%)",
          },
        },
      },
      locationsInfographicLoginButton: { px: 38 },
      menuButton: {
        borderRadius: 0,
        _text: { fontWeight: 400, _web: { fontSize: { base: 12, md: 14 } } },
      },
      orderOnlineBtn: orderOnline,
      orderOnlineBtnExternalLink: orderOnline,
      viewMenuBtnExternalLink: { _text: { fontSize: 13, mx: 6 } },
    },
  },
  Pressable: {
    variants: {
      restaurantDetails_ActionButtons_ViewMenuButton: { py: 4 },
      restaurantDetails_OrderButtonSection_OrderNowButton: {
        _web: {
          style: {
            backgroundImage:
              "linear-gradient(91.85deg, #574C3D -4.64%, #766754 50.8%, #463A30 100%)",
          },
        },
      },
      restaurantDetails_RestTimings_WeekDayIconButton: ({ selectedDay }: SlotProps) =>
        selectedDay
          ? { bg: "primary.100", borderColor: "primary.100" }
          : { bg: "transparent", borderColor: "#B8AE9B" },
    },
  },
} satisfies OwnComponents;
