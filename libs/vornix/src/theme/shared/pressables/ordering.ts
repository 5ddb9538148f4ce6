import type { StyleRecord } from "vornix/ui/style/style-types";
import type { SlotProps } from "vornix/ui/style/theme-types";
import type { Slots } from "../slots";

const centered = { alignItems: "center", justifyContent: "center" } satisfies StyleRecord;
const outlinedAction = {
  ...centered,
  borderColor: "amenitiesActionButtonsColor",
  borderRadius: 8,
  borderWidth: 1,
  my: "7px",
  _web: { minHeight: "44px", my: null, p: 2 },
} satisfies StyleRecord;

export const orderingPressables = {
  categoryActiveBorder: { borderBottomWidth: 3 },
  homeScreen_order_button: {
    ...centered,
    bg: "secondary.300",
    borderRadius: 8,
    shadow: 9,
    width: "90%",
  },
  locationListItemAddress: { pointerEvents: "none" },
  minimalLocationListSelectBtn: { bg: "secondary.300", borderRadius: 6 },
  mpPayCTA: ({ radiusValue, topRadiusValue, bottomRadiusValue }: SlotProps) => ({
    ...centered,
    bg: "secondary.300",
    borderBottomRadius: bottomRadiusValue,
    borderRadius: radiusValue,
    borderTopRadius: topRadiusValue,
    flexDirection: "row",
    mt: 4,
    p: 2,
    _android: { p: 1 },
  }),
  orderTrackingCurbsideCheckPrimary: {
    ...centered,
    bg: "payNowButtonBg",
    borderColor: "curbsideCheckInSecondary",
    borderRadius: "md",
    borderWidth: 1,
    px: 5,
    py: 3,
  },
  orderTrackingCurbsideCheckSecondary: {
    ...centered,
    bg: "white",
    borderColor: "curbsideCheckInSecondary",
    borderRadius: "md",
    borderWidth: 1,
    px: 5,
    py: 3,
  },
  restaurantDetails_ActionButtons_ApplyNowButton: { ...outlinedAction, py: 4 },
  restaurantDetails_ActionButtons_ViewMenuButton: ({ btnPadding, disabled }: SlotProps) => ({
    ...outlinedAction,
    opacity: disabled ? 0.4 : 1,
    py: btnPadding || 4,
  }),
  restaurantDetails_OrderButtonSection_OrderNowButton: ({ disabled }: SlotProps) => ({
    ...centered,
    bg: "secondary.300",
    borderColor: "secondary.300",
    borderRadius: 8,
    borderWidth: 1,
    disabled,
    opacity: disabled ? 0.4 : 1,
    width: "100%",
    _web: { minHeight: "44px", p: 2 },
  }),
  restaurantDetails_RestInfo_ShareButton_Icon: { alignItems: "center", flexDirection: "row" },
  restaurantDetails_RestTimings_WeekDayIconButton: ({ selectedDay }: SlotProps) => ({
    ...centered,
    bg: selectedDay
      ? "restaurantDetailsSelectedWeekDayColor"
      : "restaurantDetailsNotSelectedWeekDayColor",
    borderColor: "weekDayBorderColor",
    borderRadius: "full",
    borderWidth: 1,
    height: "38px",
    width: "38px",
  }),
  restaurantDetails_RestWaitlist_JoinWaitlistButton: ({ disabled }: SlotProps) => {
    const fill = disabled ? "#BCBCBC" : "restaurantDetailsJoinWaitlistButtonTextColor";
    return {
      ...centered,
      bg: fill,
      borderColor: fill,
      borderRadius: 5,
      borderWidth: 1,
      minWidth: { base: "70%", lg: "261px" },
      py: 2,
      _web: { minHeight: "44px", py: null },
    };
  },
  restaurantDetails_RestaurantInfo_FavoriteButton: {
    bg: "white",
    borderRadius: "full",
    height: 10,
    m: "auto",
    position: "absolute",
    right: 2,
    shadow: 11,
    top: 2,
    width: 10,
  },
  suggestedSearchPill: {
    ...centered,
    bg: "role.section",
    borderColor: "suggestionsBorderColor",
    borderRadius: "full",
    borderWidth: 1,
    mr: 3,
    my: 2,
    px: 4,
    py: 2,
  },
  trackOrderCTA: { bg: "confirmationPrimary", borderRadius: 8, mt: 0.5, px: 5, py: 3.5 },
  viewCartBtnBorderRadius: { borderRadius: 8 },
} satisfies Slots;
