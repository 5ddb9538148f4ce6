// @vitest-environment jsdom
import { testLooks } from "../testing/test-looks";
import { theme } from "./theme";

const red = "#BE2F37";
const bold = "TradeGothicLTStd-Bold";

testLooks(theme, [
  ["Text.noSuchSlot", {}, { color: "#303030" }],
  ["Pressable.borderRadiusValue", { radiusValue: 16 }, { borderRadius: 0 }],
  ["Box.giftCardContainer_Box", { radiusValue: 26 }, { borderRadius: 0, paddingTop: 8 }],
  ["PopoverContent.popoverRadius", { radiusValue: 5 }, { borderRadius: 5 }],
  [
    "Pressable.restaurantDetails_RestTimings_WeekDayIconButton",
    {},
    { borderRadius: 9999, width: 38 },
  ],
  [
    "Pressable.restaurantDetails_OrderButtonSection_OrderNowButton",
    { disabled: true },
    { backgroundColor: red, borderRadius: 0, opacity: 0.4 },
  ],
  [
    "Pressable.restaurantDetails_ActionButtons_ViewMenuButton",
    { disabled: true, btnPadding: 1 },
    { backgroundColor: "#FFFFFF", borderColor: red, opacity: 1, paddingTop: 16 },
  ],
  ["Pressable.jwcPreOrderBtn", {}, { backgroundColor: "#FFFFFF", borderRadius: 12 }, { at: "lg" }],
  [
    "Button.menuButton",
    { isActive: true, isMobile: true },
    { backgroundColor: red, borderRadius: 0, paddingLeft: 8, label: { fontFamily: bold } },
  ],
  [
    "Button.orderOnlineBtn",
    {},
    { borderColor: red, width: 126, label: { color: red, paddingTop: 4 } },
  ],
  [
    "Button.FullBottomButton",
    { radiusValue: 12 },
    { borderRadius: 12, label: { letterSpacing: -0.5 } },
  ],
  [
    "Text.addBtnText",
    { addButtonText: "12345678" },
    { fontSize: 18, marginBottom: 0, maxWidth: 70 },
  ],
  ["Text.menuItemDetailsPropertyAccordionHeading", {}, { color: "#FFFFFF", fontFamily: bold }],
  [
    "Text.menuItemNameWeight",
    { isFromSmartRecsOrFrequentlyOrdered: true },
    { fontSize: 14 },
    { at: "lg" },
  ],
  ["Text.menuItemInfoName", {}, { fontSize: 32 }, { at: "md" }],
  ["Text.allLocationsText", {}, { color: red, fontSize: 22 }],
  [
    "Text.confirmationThankYouTitle",
    {},
    { color: red, fontSize: 18, letterSpacing: -2, textTransform: "capitalize" },
    { at: "lg" },
  ],
  ["Text.confirmationPaymentDetailsTitle", { fromOrderHistory: true }, { color: "#303030" }],
  ["Text.orderSettingsText", {}, { fontFamily: bold, paddingTop: 0 }],
  ["Text.restaurantDetails_RestTimings_WeekDayIconText", {}, { paddingTop: 2 }, { on: "ios" }],
]);
