// @vitest-environment jsdom
import { capitalsOnWeb, testLooks } from "../testing/test-looks";
import { theme } from "./theme";

const purple = "#8F278A";
const teal = "#00A9A1";
/** A darker teal, which texts use. */
const ink = "#00817B";

testLooks(theme, [
  ["Input.unstyled", {}, { borderRadius: 0, fontFamily: "Now-Medium" }],
  ["Input.myAccountInputForm", {}, { borderRadius: 0, fontFamily: "Now-Regular" }],
  ["Box.giftCardContainer_Box", { radiusValue: 8 }, { borderRadius: 8, paddingTop: 4 }],
  ["Pressable.suggestedSearchPill", {}, { backgroundColor: "#FFFFFF", borderRadius: 50 }],

  [
    "Button.menuButton",
    { isActive: true, isMobile: true },
    {
      backgroundColor: purple,
      borderRadius: 9999,
      label: { color: "#FFFFFF", fontFamily: "Now-Bold", fontSize: 12, lineHeight: 16 },
    },
  ],
  ["Button.HomeScreenCTAjwl", { borderRadiusValue: 8 }, { borderRadius: 8, marginTop: 20 }],
  ["Button.HomeScreenCTAjwl", {}, { borderRadius: 0 }],
  [
    "Button.wcacSecondaryBtn",
    {},
    { backgroundColor: "#FFFFFF", borderColor: teal, borderWidth: 1, label: { color: ink } },
  ],
  ["Button.orderOnlineBtn", {}, { label: { fontFamily: "Now-Bold", margin: 8 } }],
  [
    "Button.orderOnlineBtnExternalLink",
    {},
    { backgroundColor: purple, label: { color: "#FFFFFF", marginBottom: 2 } },
    { at: "lg" },
  ],
  [
    "Pressable.restaurantDetails_RestTimings_WeekDayIconButton",
    { selectedDay: true },
    { backgroundColor: "#481445", borderRadius: 9999 },
  ],
  [
    "Pressable.jwcPreOrderBtn",
    {},
    { backgroundColor: "#A2402A", borderRadius: 8, paddingLeft: 20 },
  ],

  // A font that is set by its own name ignores the weight.
  ["Text.headerText", { fontWeight: 100 }, { color: ink, fontFamily: "Now-Bold" }],
  [
    "Text.addBtnText",
    { addButtonText: "123456789" },
    { fontFamily: "Now-Bold", fontSize: 12, lineHeight: 14 },
  ],
  [
    "Text.addBtnText",
    { addButtonText: "12345678" },
    { fontSize: 20, lineHeight: 22 },
    { at: "lg" },
  ],
  ["Text.trackOrderCTA", {}, { color: "#FFFFFF", fontSize: 16, marginTop: 4 }],
  ["Text.deliveryAddressStartText", {}, { fontSize: 20, paddingTop: 16 }],
  ["Text.reservationTabsText", { isActive: true }, { color: "#000000" }],
  ["Text.waitlistOrder", {}, { fontFamily: "Teko-Regular", fontSize: 22 }],
  ["Text.waitlistTableText", {}, { fontFamily: "Nanum-Gothic-Regular" }],
  ...capitalsOnWeb,
]);
