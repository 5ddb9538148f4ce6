// @vitest-environment jsdom
import { testLooks } from "../testing/test-looks";
import { theme } from "./theme";

const red = "#E50019";

testLooks(theme, [
  ["View.borderRadiusValue", { radiusValue: 12 }, { borderRadius: 12 }],
  ["View.confirmationCardLayout", {}, { borderRadius: 12 }],
  ["View.myAccount_orderHistoryCard_container", {}, { borderRadius: 16 }],
  ["Box.giftCardContainer_Box", { radiusValue: 8 }, { borderRadius: 8, paddingTop: 12 }],

  [
    "Pressable.joinWaitlist_CTA_JW_Button",
    {},
    { backgroundColor: red, borderColor: red, borderRadius: 8, borderWidth: 2, height: 48 },
  ],
  [
    "Pressable.joinWaitlist_CTA_JW_Button",
    { disabled: true },
    { backgroundColor: "#909090", borderColor: "#909090", width: 282 },
    { at: "lg" },
  ],
  [
    "Pressable.joinWaitlist_CTA_Cancel_Button",
    {},
    { borderColor: "#222222", borderWidth: 2, paddingLeft: 96 },
    { at: "lg" },
  ],
  [
    "Pressable.joinWaitlist_Guests_Number_Container",
    { selected: true },
    { backgroundColor: red, borderColor: red, borderRadius: 32, height: 40 },
  ],
  [
    "Pressable.joinWaitlist_Guests_Number_Container",
    {},
    { backgroundColor: "#FFFFFF", borderColor: "#D5D5D5" },
  ],
  [
    "Pressable.restaurantDetails_ActionButtons_ViewMenuButton",
    { btnPadding: 1.5, disabled: true },
    { borderRadius: 8, borderWidth: 2, opacity: 0.4, paddingTop: 6 },
  ],
  ["Pressable.mpPayCTA", { radiusValue: 5 }, { backgroundColor: red, borderRadius: 5 }],
  [
    "Button.FullBottomButton",
    { radiusValue: 8 },
    {
      backgroundColor: red,
      borderRadius: 8,
      label: { color: "#FFFFFF", fontFamily: "Terfens-Bold", fontSize: 16 },
    },
  ],
  ["Button.mpHeaderBtn", { viewCheckError: true }, { borderWidth: 0, borderRadius: 6 }],
  ["Button.mpHeaderBtn", {}, { borderColor: "#222222", borderWidth: 2 }],

  [
    "Text.restaurantDetails_Amenities_TitleText",
    {},
    { fontFamily: "LondrinaSolid-Regular", fontSize: 20 },
  ],
  ["Text.cartItemMenuName", {}, { fontFamily: "Terfens-Medium", fontSize: 17, width: 160 }],
  ["Text.cartItemMenuName", { inOrderDetails: true }, { fontFamily: "Terfens-Bold", fontSize: 14 }],
  ["Text.addBtnText", { addButtonText: "12345678" }, { fontSize: 16, maxWidth: 70 }],
  ["Text.addBtnText", { addButtonText: "123456789" }, { fontSize: 13, maxWidth: "100%" }],
  [
    "Text.confirmationOrderTotal",
    {},
    { color: "#222222", fontFamily: "Terfens-Bold", fontSize: 23 },
    { at: "lg" },
  ],
  ["Text.joinWaitlist_Guests_Number", { selected: true }, { color: "#FFFFFF", fontSize: 14 }],
]);
