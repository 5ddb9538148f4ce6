// @vitest-environment jsdom
import { testLooks } from "../testing/test-looks";
import { theme } from "./theme";

const orange = "#C16436";
/** A darker orange, which texts use. */
const ink = "#A0532D";

testLooks(theme, [
  [
    "Pressable.restaurantDetails_RestWaitlist_JoinWaitlistButton",
    { disabled: true },
    { backgroundColor: "#BCBCBC", borderColor: "#BCBCBC", borderRadius: 8, minWidth: "100%" },
  ],
  ["Pressable.joinWaitlist_CTA_JW_Button", {}, { backgroundColor: orange, borderColor: orange }],
  [
    "Pressable.joinWaitlist_Guests_Number_Container",
    { selected: true },
    { backgroundColor: orange, height: 40, shadowOpacity: 0.32 },
  ],
  [
    "Button.menuButton",
    { isActive: true, isLongText: true, isMobile: true },
    {
      marginLeft: 20,
      paddingLeft: 24,
      width: 128,
      label: { color: "#FFFFFF", fontFamily: "Roboto-Regular", fontSize: 12, lineHeight: 16 },
    },
  ],
  [
    "Button.menuButton",
    {},
    { backgroundColor: "transparent", width: 128, label: { color: ink, fontSize: 14 } },
  ],
  [
    "Button.deliveryUnavailableModalSwitchToPickupBtn",
    {},
    { label: { fontFamily: "Roboto-Regular" } },
  ],
  ["Box.giftCardContainer_Box", { radiusValue: 26 }, { borderRadius: 26, paddingTop: 4 }],
  ["View.borderRadiusValue", { radiusValue: 8, topRadiusValue: 12 }, { borderTopLeftRadius: 12 }],
  ["Text.addBtnText", { addButtonText: "123456789" }, { fontSize: 12, maxWidth: "100%" }],
  ["Text.addBtnText", {}, { fontSize: 16, maxWidth: 70 }],
  [
    "Text.menuDetailPropertyAccordionDescription",
    { isMandatory: true },
    { color: "#020001", fontSize: 15 },
  ],
  [
    "Text.menuDetailPropertyAccordionDescription",
    { isDefaultExpanded: true },
    { color: "#FFFFFF" },
  ],
  [
    "Text.menuItemDetailsPropertyAccordionHeading",
    { isMandatory: true },
    { fontFamily: "Oswald", letterSpacing: 0, lineHeight: 28 },
  ],
  ["Text.restaurantDetails_RestAbout_TitleText", {}, { fontFamily: "Oswald-Medium", fontSize: 16 }],
  [
    "Text.restaurantDetails_RestInfo_PhoneNumberText",
    {},
    { color: ink, fontSize: 18 },
    { at: "lg" },
  ],
  ["Text.joinWaitlist_Guests_Number", { selected: true }, { color: "#FFFFFF", fontSize: 14 }],
  ["Text.confirmationPickupDateTimeTitle", {}, { fontSize: 15, paddingTop: 0 }],
  ["Text.myAccountDOBPrevText", { prevMonthButtonDisabled: true }, { color: "transparent" }],
  ["Text.myAccountDOBNextText", { prevMonthButtonDisabled: true }, { color: "#303030" }],
  ["Text.restaurantDetails_RestInfo_TitleText", {}, { fontFamily: "Roboto-Bold" }],
  ["Text.errorDialogBoxTitle", {}, { fontFamily: "Oswald" }],
]);
