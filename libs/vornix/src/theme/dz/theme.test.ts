// @vitest-environment jsdom
import { testLooks } from "../testing/test-looks";
import { theme } from "./theme";

const red = "#782434";

testLooks(theme, [
  [
    "Pressable.restaurantDetails_RestWaitlist_JoinWaitlistButton",
    { disabled: true },
    { backgroundColor: "transparent", borderColor: "#BCBCBC", borderRadius: 5, paddingTop: 8 },
  ],
  [
    "Pressable.restaurantDetails_RestWaitlist_JoinWaitlistButton",
    {},
    { backgroundColor: red, borderColor: red },
  ],
  [
    "Pressable.restaurantDetails_ActionButtons_ViewMenuButton",
    { btnPadding: 0 },
    { opacity: 1, paddingTop: 16 },
  ],
  ["Pressable.joinWaitlist_CTA_JW_Button", { disabled: true }, { backgroundColor: "#DADADA" }],
  [
    "Pressable.joinWaitlist_Guests_Number_Container",
    { selected: true },
    { backgroundColor: "#821A2E", height: 51, shadowOpacity: 0.32, width: 56 },
  ],
  [
    "Pressable.joinWaitlist_Guests_Number_Container",
    {},
    { backgroundColor: "#FFFFFF", borderColor: "#DEDEDE" },
  ],
  [
    "Button.menuButton",
    { isLongText: true, isMobile: true },
    { marginLeft: 20, paddingTop: 0, label: { fontFamily: "Montserrat-Bold", fontSize: 12 } },
  ],
  [
    "Box.tempDescriptionBox",
    { isChild: true },
    { borderTopRightRadius: 0, paddingLeft: 12, width: 177 },
    { at: "md" },
  ],
  ["Box.tempDescriptionBox", {}, { padding: 20, width: 325 }, { at: "md" }],
  [
    "ActionsheetContent.myAccount_editFields_actionSheetContent",
    {},
    { backgroundColor: "#020001" },
  ],
  [
    "Text.menuItemDetailsPropertyAccordionHeading",
    { isMandatory: true },
    {
      color: "#FFFFFF",
      fontFamily: "LeagueGothic-Regular",
      letterSpacing: 1,
      lineHeight: 28,
      textTransform: "uppercase",
    },
  ],
  ["Text.addBtnText", { addButtonText: "123456789" }, { fontSize: 10, marginBottom: 2 }],
  [
    "Text.restaurantDetails_RestWaitlist_JoinWaitlistText",
    { disabled: true },
    { color: "#BCBCBC" },
  ],
  ["Text.restaurantDetails_RestInfo_AddressText", {}, { fontSize: 14, textAlign: "center" }],
  [
    "Text.restaurantDetails_RestInfo_PhoneNumberText",
    { customMarginHorizontal: 2 },
    { marginRight: 8 },
  ],
  ["Text.joinWaitlist_Guests_Number", {}, { color: "#606060", fontSize: 16 }],
  [
    "Text.myAccount_edit_fileds_sheet_title",
    {},
    { color: "#18181B", fontSize: 20, lineHeight: 24 },
  ],
  ["Text.myAccount_paymentOptions_title", {}, { fontFamily: "LeagueGothic-Regular", fontSize: 30 }],
  ["Text.deliveryDetailsTitle", {}, { fontFamily: "Montserrat-Medium", fontSize: 20 }],
  ["Text.locationSearchHeading", {}, { fontFamily: "Montserrat-ExtraBold", fontSize: 20 }],
  ["Text.confirmationOrderTotal", {}, { color: "#303030", fontSize: 23 }, { at: "lg" }],
]);
