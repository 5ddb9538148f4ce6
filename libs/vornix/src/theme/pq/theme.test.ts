// @vitest-environment jsdom
import { testLooks } from "../testing/test-looks";
import { theme } from "./theme";

const brown = "#A2402A";

testLooks(theme, [
  [
    "Pressable.restaurantDetails_RestWaitlist_JoinWaitlistButton",
    { disabled: true },
    { backgroundColor: "#BCBCBC", borderRadius: 5, minWidth: "70%" },
  ],
  ["Pressable.joinWaitlist_CTA_JW_Button", { disabled: true }, { backgroundColor: "#DADADA" }],
  [
    "Pressable.restaurantDetails_ActionButtons_ViewMenuButton",
    { btnPadding: 2 },
    { paddingTop: 8 },
  ],
  [
    "Button.menuButton",
    { isLongText: true, isMobile: true },
    { marginLeft: 20, paddingBottom: 4, paddingTop: 8, label: { color: brown, fontSize: 12 } },
  ],
  ["Button.menuButton", { isLongText: true }, { width: "100%" }],
  ["View.borderRadiusValue", { radiusValue: 8, topRadiusValue: 12 }, { borderBottomLeftRadius: 8 }],
  ["View.myAccountConfirmationViewContainer", {}, { borderRadius: 12, elevation: 3 }, { at: "md" }],
  ["Text.addBtnText", { addButtonText: "12345678" }, { fontSize: 16, maxWidth: 70 }],
  ["Text.addBtnText", { addButtonText: "123456789" }, { fontSize: 13, marginBottom: 2 }],
  ["Text.menuDetailPropertyAccordionDescription", { isMandatory: true }, { color: "#FFFFFF" }],
  [
    "Text.menuItemDetailsPropertyAccordionHeading",
    {},
    { letterSpacing: 1, lineHeight: 20, textTransform: "capitalize" },
  ],
  ["Text.menuItemDetailsQuestionVarient", { isMobile: true }, { textTransform: "uppercase" }],
  ["Text.cartItemMenuName", { inOrderDetails: true }, { fontSize: 16, width: 160 }, { at: "lg" }],
  ["Text.restaurantDetails_RestInfo_AddressText", {}, { flex: 1, fontSize: 15, paddingLeft: 16 }],
  [
    "Text.restaurantDetails_RestTimings_MessageText",
    {},
    { fontSize: 12, lineHeight: 20 },
    { at: "lg" },
  ],
  ["Text.restaurantDetails_RestTimings_WeekDayIconText", {}, { paddingLeft: 2 }, { on: "ios" }],
  ["Text.myAccountContainerTitle", {}, { color: "#4E311D", fontFamily: "pq_brotherregular" }],
  ["Text.myAccountDOBNextText", { nextMonthButtonDisabled: true }, { color: "transparent" }],
  [
    "Text.deliveryAddressStartText",
    { platformIsMobileApp: true },
    { fontSize: 20, paddingTop: 16 },
  ],
  ["Text.checkAmount", {}, { fontFamily: "pq_brothermedium", fontSize: 14 }],
  ["Button.orderOnlineBtn", {}, { label: { fontSize: 12 } }, { on: "web" }],
]);
