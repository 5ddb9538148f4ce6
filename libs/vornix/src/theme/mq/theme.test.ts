// @vitest-environment jsdom
import { testLooks } from "../testing/test-looks";
import { theme } from "./theme";

const brown = "#A1784D";
/** A darker brown, which texts use. */
const ink = "#82613E";

testLooks(theme, [
  [
    "Pressable.joinWaitlist_CTA_JW_Button",
    { disabled: true },
    { backgroundColor: "#C9C9C9", borderColor: "#C9C9C9", borderRadius: 8, marginTop: 7 },
  ],
  ["Pressable.joinWaitlist_CTA_JW_Button", {}, { backgroundColor: brown, borderColor: brown }],
  [
    "Pressable.restaurantDetails_RestWaitlist_JoinWaitlistButton",
    { disabled: true },
    { backgroundColor: "transparent", borderColor: "#BCBCBC", borderRadius: 5 },
  ],
  [
    "Pressable.restaurantDetails_ActionButtons_ViewMenuButton",
    { btnPadding: 1.5, disabled: true },
    { borderColor: brown, opacity: 0.4, paddingBottom: 6, paddingTop: 6 },
  ],
  [
    "Button.menuButton",
    { isActive: true, isMobile: true },
    {
      backgroundColor: brown,
      paddingLeft: 24,
      width: 128,
      label: { color: "#FFFFFF", fontFamily: "Karla-ExtraBold", fontSize: 12, lineHeight: 16 },
    },
  ],
  [
    "Select.paymentOptions_addEditCC_addressDetails",
    {},
    { borderColor: "#B4B4B4", borderWidth: 1 },
  ],
  ["Text.categoryFontSize", {}, { fontFamily: "Bebas-New", fontSize: 48 }, { at: "md" }],
  ["Text.cartItemMenuName", { inOrderDetails: true }, { fontFamily: "Bebas-New", fontSize: 17 }],
  ["Text.cartItemMenuName", {}, { fontFamily: "Karla-ExtraBold", fontSize: 17, width: 160 }],
  ["Text.addBtnText", { addButtonText: "12345678" }, { fontSize: 16, maxWidth: 70 }],
  ["Text.addBtnText", { addButtonText: "123456789" }, { fontSize: 10, maxWidth: "100%" }],
  ["Text.reservationTabsText", {}, { color: "#FFFFFF", opacity: 0.7 }],
  ["Text.joinWaitlist_EstTime_Available_Text", {}, { fontSize: 14, lineHeight: 20 }, { at: "lg" }],
  ["Text.joinWaitlist_EstTime_NoWait_Text", {}, { fontSize: 16 }, { at: "lg" }],
  ["Text.btnText", {}, { color: ink, fontFamily: "Karla-Medium" }],
  [
    "Text.restaurantDetails_RestInfo_TitleText",
    {},
    { color: "#4E311F", fontFamily: "Bebas-New", fontSize: 20, textAlign: "center" },
  ],
  [
    "Text.restaurantDetails_RestWaitlist_JoinWaitlistText",
    { disabled: true },
    { color: "#BCBCBC" },
  ],
  ["Text.errorDialogBoxTitle", {}, { fontFamily: "Karla-Medium", fontSize: 18 }],
  ["Text.empty_screen_description", {}, { color: "#606060", fontSize: 14 }],
  ["Text.myAccount_paymentOptions_gc_availableBalText", {}, { paddingBottom: 4 }, { on: "ios" }],
]);
