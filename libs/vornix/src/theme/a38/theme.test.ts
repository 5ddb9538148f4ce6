// @vitest-environment jsdom
import { capitalsOnWeb, testLooks } from "../testing/test-looks";
import { theme } from "./theme";

const green = "#73994A";
const warmGrey = "#70695C";

testLooks(theme, [
  ["View.borderRadiusValue", { radiusValue: 8 }, { borderRadius: 0 }],
  [
    "Pressable.mpPayCTA",
    { radiusValue: 5 },
    { backgroundColor: green, borderRadius: 5, padding: 8 },
    { on: "ios" },
  ],
  ["Pressable.mpPayCTA", { radiusValue: 5 }, { borderRadius: 5, padding: 4 }, { on: "android" }],
  [
    "Button.restaurantDetails_RestInfo_GetDirectionsButton",
    {},
    { backgroundColor: "#FFFFFF", borderRadius: 8, borderWidth: 1, paddingTop: 10 },
  ],
  [
    "Pressable.restaurantDetails_RestTimings_WeekDayIconButton",
    { selectedDay: true },
    { borderRadius: 9999, height: 38, width: 38 },
  ],

  [
    "Button.FullBottomButton",
    { radiusValue: 8 },
    {
      backgroundColor: green,
      borderRadius: 8,
      label: { color: "#FFFFFF", fontFamily: "Barlow-Regular", fontSize: 16, letterSpacing: -0.5 },
    },
  ],
  [
    "Button.menuButton",
    { isActive: true, isMobile: true },
    {
      backgroundColor: green,
      paddingLeft: 8,
      label: { color: "#FFFFFF", fontFamily: "Barlow-SemiBold", fontSize: 12, lineHeight: 16 },
    },
  ],
  [
    "Button.homeScreen_reserve_button",
    {},
    { backgroundColor: green, marginBottom: 20, width: "90%", label: { color: "#FFFFFF" } },
  ],
  [
    "Pressable.restaurantDetails_RestWaitlist_JoinWaitlistButton",
    { disabled: true },
    { backgroundColor: "#BCBCBC", borderColor: "#BCBCBC", minWidth: "70%" },
  ],

  // In this font, weight 500 is bolder than 600.
  ["Text.cartItemMenuName", {}, { fontFamily: "Barlow-Bold", fontSize: 17 }],
  ["Text.cartItemMenuName", { inOrderDetails: true }, { color: warmGrey }],
  ["Text.subSectionHeaderText", {}, { color: "#303030", fontFamily: "Barlow-SemiBold" }],

  ["Text.categoryFontSize", {}, { fontFamily: "A38-Regular", fontSize: 26 }],
  ["Text.categoryFontSize", {}, { fontSize: 36 }, { at: "md" }],
  ["Text.addBtnText", { addButtonText: "12345678" }, { fontSize: 18, maxWidth: 70 }],
  ["Text.addBtnText", { addButtonText: "123456789" }, { fontSize: 10, maxWidth: "100%" }],
  [
    "Text.confirmationOrderTotal",
    {},
    { color: "#303030", fontFamily: "A38-Bold", fontSize: 23, letterSpacing: -0.5 },
  ],
  [
    "Text.confirmationOrderTotal",
    { fromOrderHistory: true },
    { color: warmGrey, fontFamily: "Barlow-Regular", fontSize: 22, letterSpacing: -1 },
    { at: "lg" },
  ],
  [
    "Text.locationListRestaurantName",
    { isFromLocationSearch: true },
    { color: warmGrey, fontFamily: "A38-Regular", fontSize: 24, lineHeight: 24 },
  ],
  ["Text.menuItemInfoName", {}, { fontFamily: "Barlow-Regular", fontSize: 24 }, { at: "md" }],
  [
    "Text.checkinSuccessNoteBodyText",
    {},
    { color: "#FFFFFF", fontSize: 14, lineHeight: 16, maxWidth: 173 },
  ],
  ["Text.confirmationThankYouTitle", {}, { fontSize: 18, textTransform: "capitalize" }],
  [
    "Text.confirmationThankYouTitle",
    {},
    { color: warmGrey, fontSize: 42 },
    { at: "lg", on: "web" },
  ],
  ...capitalsOnWeb,
]);
