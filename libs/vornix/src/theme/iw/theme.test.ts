// @vitest-environment jsdom
import { testLooks } from "../testing/test-looks";
import { theme } from "./theme";

const bronze = "#6F644F";
/** A darker bronze, which texts use. */
const ink = "#685E4A";
const parchment = "#E2DBCC";

testLooks(theme, [
  ["View.borderRadiusValue", { radiusValue: 8 }, { borderRadius: 0 }],
  ["Select.borderRadiusValue", { radiusValue: 8 }, { borderRadius: 8 }],
  ["View.myAccount_orderHistoryCard_container", {}, { backgroundColor: "#F5F0E7", flex: 1 }],
  [
    "ActionsheetContent.payments_addGiftCard_actionSheetContent",
    {},
    { backgroundColor: parchment, padding: 0 },
  ],

  [
    "Pressable.restaurantDetails_OrderButtonSection_OrderNowButton",
    { disabled: true },
    { backgroundColor: bronze, opacity: 0.4, width: "100%" },
  ],
  [
    "Pressable.restaurantDetails_RestTimings_WeekDayIconButton",
    { selectedDay: true },
    { backgroundColor: bronze, borderColor: bronze, borderRadius: 9999 },
  ],
  [
    "Pressable.restaurantDetails_RestTimings_WeekDayIconButton",
    {},
    { backgroundColor: "transparent", borderColor: "#B8AE9B" },
  ],
  [
    "Pressable.restaurantDetails_ActionButtons_ViewMenuButton",
    { disabled: true },
    { borderColor: bronze, borderWidth: 1, opacity: 0.4, paddingTop: 16 },
  ],
  [
    "Button.menuButton",
    { isActive: true, isMobile: true },
    {
      backgroundColor: bronze,
      paddingLeft: 24,
      label: { color: "#FFFFFF", fontFamily: "Lato-Regular", fontSize: 12, lineHeight: 16 },
    },
  ],
  [
    "Button.viewMenuBtnExternalLink",
    { fromAllLocations: true, isLocationSearch: true },
    {
      backgroundColor: "transparent",
      borderColor: bronze,
      label: { fontSize: 13, marginLeft: 24 },
    },
  ],
  ["Button.orderOnlineBtn", {}, { padding: 0, label: { color: "#FFFFFF", margin: 8 } }],
  [
    "Button.locationsInfographicLoginButton",
    {},
    { paddingLeft: 38, paddingRight: 38, label: { fontSize: 20, lineHeight: 24 } },
  ],

  ["Text.addBtnText", { addButtonText: "123456789" }, { fontSize: 14, marginBottom: 2 }],
  ["Text.menuItemDetailsPropertyAccordionHeading", {}, { color: "#FFFFFF", lineHeight: 28 }],
  ["Text.menuDetailPropertyAccordionDescription", {}, { color: "#FFFFFF", fontSize: 12 }],
  [
    "Text.restaurantDetails_RestInfo_PhoneNumberText",
    {},
    { color: "#963E2A", fontSize: 16, marginLeft: 4 },
    { at: "lg" },
  ],
  ["Text.myAccountDOBNextText", { nextMonthButtonDisabled: true }, { color: "transparent" }],
  ["Text.myAccountDOBPrevText", {}, { color: "#514B46", fontSize: 12 }],
  ["Text.myAccount_fallBackPictureText", {}, { color: ink, fontSize: 26 }],
  ["Text.reservationCancelSuccessHeader", {}, { fontSize: 24, textAlign: "center" }],
]);
