// @vitest-environment jsdom
import { capitalsOnWeb, testLooks } from "../testing/test-looks";
import { theme } from "./theme";

const slate = "#485062";

testLooks(theme, [
  ["View.borderRadiusValue", { radiusValue: 8 }, { borderRadius: 0 }],
  ["Select.borderRadiusValue", { radiusValue: 8 }, { borderRadius: 8 }],
  ["PopoverContent.popoverRadius", { radiusValue: 8 }, { borderRadius: 8 }],
  ["View.myAccount_orderHistoryCard_container", {}, { backgroundColor: "#F5F0E7", flex: 1 }],
  [
    "ActionsheetContent.myAccount_editFields_actionSheetContent",
    {},
    { backgroundColor: "#292D36", padding: 0 },
  ],

  [
    "Button.confirmationGradientButton",
    {},
    { borderRadius: 8, marginTop: 12, paddingLeft: 20, label: { color: "#FFFFFF" } },
  ],
  [
    "Button.menuButton",
    { isActive: true },
    {
      backgroundColor: slate,
      borderRadius: 0,
      width: 128,
      label: { color: "#FFFFFF", fontFamily: "Montserrat-Regular", fontSize: 14, lineHeight: 24 },
    },
  ],
  [
    "Pressable.restaurantDetails_RestTimings_WeekDayIconButton",
    { selectedDay: true },
    { backgroundColor: "#292D36", borderColor: "#292D36", borderRadius: 9999, width: 38 },
  ],
  [
    "Pressable.restaurantDetails_RestWaitlist_JoinWaitlistButton",
    { disabled: true },
    { backgroundColor: "#BCBCBC", borderColor: "#BCBCBC", minWidth: 261 },
    { at: "lg" },
  ],
  [
    "Pressable.restaurantDetails_ActionButtons_ViewMenuButton",
    {},
    { backgroundColor: slate, borderColor: slate },
  ],

  [
    "Text.addBtnText",
    { addButtonText: "12345678" },
    { fontFamily: "Montserrat-Medium", fontSize: 14 },
  ],
  ["Text.addBtnText", { addButtonText: "123456789" }, { fontSize: 10, marginBottom: 2 }],
  ["Text.allLocationsText", { isLocationSearchPage: true }, { color: "#020001", fontSize: 20 }],
  ["Text.confirmationOrderTotal", { fromOrderHistory: true }, { color: slate, fontSize: 18 }],
  [
    "Text.confirmationOrderTotal",
    {},
    { fontFamily: "Montserrat-ExtraBold", fontSize: 23 },
    { at: "lg" },
  ],
  ["Text.addEditCCTitle", {}, { color: "#FFFFFF" }],
  ["Text.headerText", {}, { color: "#FFFFFF" }],
  [
    "Text.locationListRestaurantName",
    { isFromLocationSearch: true },
    { fontFamily: "Montserrat-Bold", fontSize: 18 },
  ],
  ["Text.menuItemNameWeight", {}, { fontFamily: "Montserrat-Bold", fontSize: 20 }, { at: "lg" }],
  [
    "Text.menuItemNameWeight",
    { isFromSmartRecsOrFrequentlyOrdered: true },
    { fontSize: 14 },
    { at: "lg" },
  ],
  [
    "Text.reservationTabsText",
    { isActive: true },
    { color: "#000000", fontSize: 18, marginTop: 8 },
  ],
  ...capitalsOnWeb,
]);
