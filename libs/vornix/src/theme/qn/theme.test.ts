// @vitest-environment jsdom
import { testLooks } from "../testing/test-looks";
import { theme } from "./theme";

const bronze = "#86714D";
/** A darker bronze, which texts use. */
const ink = "#6A593D";
const cream = "#ECE3CA";

testLooks(theme, [
  ["View.borderRadiusValue", { radiusValue: 8 }, { borderRadius: 0 }],
  ["Select.borderRadiusValue", { radiusValue: 8 }, { borderRadius: 8 }],
  ["View.myAccount_orderHistoryCard_container", {}, { backgroundColor: "#F1ECE6", flex: 1 }],

  [
    "Button.HomescreenOrderOnlineCta",
    { borderRadiusValue: 8 },
    {
      backgroundColor: cream,
      borderColor: bronze,
      borderRadius: 0,
      borderWidth: 1,
      width: "90%",
      label: { color: ink },
    },
  ],
  [
    "Button.HomeScreenCTAreserveNow",
    {},
    { backgroundColor: bronze, borderColor: bronze, label: { color: "#FFFFFF" } },
  ],
  ["Button.addToCartSolidButton", {}, { backgroundColor: bronze }],
  [
    "Button.menuButton",
    { isLongText: true, isMobile: true },
    {
      marginLeft: 20,
      paddingLeft: 24,
      label: { color: "#020001", fontFamily: "Lato-Light", fontSize: 12, lineHeight: 16 },
    },
  ],
  [
    "Pressable.restaurantDetails_RestWaitlist_JoinWaitlistButton",
    {},
    { backgroundColor: bronze, borderWidth: 0, minWidth: "70%" },
  ],
  [
    "Pressable.restaurantDetails_RestWaitlist_JoinWaitlistButton",
    { disabled: true },
    { backgroundColor: "#BCBCBC", borderColor: "#BCBCBC", borderWidth: 1 },
  ],
  [
    "Pressable.restaurantDetails_ActionButtons_ViewMenuButton",
    { disabled: true },
    { opacity: 0.4 },
  ],

  ["Text.increaseTextSize", { styleSize: 14 }, { fontSize: 17 }],
  ["Text.increaseTextSize", {}, { fontSize: 14 }],
  ["Text.btnText", { fontStyle: "italic", fontWeight: 700 }, { fontFamily: "Lato-Italic" }],
  ["Text.confirmationThankYouTitle", {}, { color: ink, fontSize: 18 }],
  ["Text.confirmationThankYouTitle", {}, { fontFamily: "Lato-Bold", fontSize: 32 }, { at: "lg" }],
  ["Text.restaurantDetails_RestAbout_TitleText", {}, { fontSize: 16, lineHeight: 24 }],
  ["Text.menuItemNameWeight", {}, { color: "#000000", lineHeight: 16 }, { on: "android" }],
  ["Text.menuDetailPropertyAccordionDescription", {}, { color: "#FFFFFF" }],
  ["Text.myAccount_paymentOptions_noSavedGiftCards_message", {}, { color: "#625B4E" }],
  ["Text.myReservationCardBottomControlsText", {}, { marginTop: 2 }, { on: "ios" }],
]);
