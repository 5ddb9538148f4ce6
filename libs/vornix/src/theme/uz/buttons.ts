import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { OwnComponents } from "../merge-brand";

const sheen = {
  backgroundImage: "linear-gradient(137.78deg, #292D36 21.41%, #414C62 50.06%, #292D36 77.4%)",
};

const filledBelowLg = { bg: { base: "secondary.300", lg: "transparent" } } satisfies StyleRecord;

export const buttons = {
  Button: {
    variants: {
      confirmationGradientButton: { borderRadius: 8 },
      menuButton: { borderRadius: 0, _text: { fontFamily: "Montserrat-Regular", fontWeight: 600 } },
    },
  },
  Pressable: {
    variants: {
      myAccount_menuListItem_pressable: ({ isActive }: SlotProps) => ({
        _web: {
          bg: {
            base: "#E9EAEC",
            md: isActive ? "myAccountCardBackgroundActive" : "myAccountCardBackground",
          },
        },
      }),
      restaurantDetails_ActionButtons_ApplyNowButton: filledBelowLg,
      restaurantDetails_ActionButtons_ViewMenuButton: filledBelowLg,
      restaurantDetails_RestTimings_WeekDayIconButton: ({ selectedDay }: SlotProps) => {
        const fill = selectedDay ? "role.heading" : "restaurantDetailsNotSelectedWeekDayColor";
        return {
          bg: fill,
          borderColor: fill,
          _web: { style: selectedDay ? sheen : { background: "#FFFFFF" } },
        };
      },
      restaurantDetails_RestWaitlist_JoinWaitlistButton: ({ disabled }: SlotProps) =>
        disabled ? {} : { _web: { style: sheen } },
    },
  },
} satisfies OwnComponents;
