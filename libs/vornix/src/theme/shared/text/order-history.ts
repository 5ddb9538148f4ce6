import type { Slots } from "../slots";

/** Texts of past orders. */
export const orderHistoryTexts = {
  empty_screen_description: {
    color: "themeGrey",
    fontSize: { base: 14, md: 16 },
    fontWeight: 300,
    textAlign: "center",
    _web: { color: "reorderInfoTextColor" },
  },
  empty_screen_order_togo_btn_text: { color: "white", py: 1, _web: { fontWeight: 500, py: null } },
  myAccount_order_history_order_details_modal_header_title: {
    color: "orderHistoryModalHeaderTextColor",
    fontSize: 20,
    fontWeight: 500,
  },
  myAccount_order_history_title: { fontSize: 18, fontWeight: 400, lineHeight: 5 },
  myAccount_orderHistoryDetailsHeader_text: {
    color: "orderHistoryModalHeaderTextColor",
    fontWeight: 400,
  },
  myAccount_orderHistoryItem_orderNumber: {
    fontSize: 14,
    fontWeight: 400,
    letterSpacing: -0.3,
    lineHeight: 4,
  },
  myAccount_orderHistoryItem_orderPrice: {
    color: "role.heading",
    fontSize: 14,
    fontWeight: 400,
    letterSpacing: -0.3,
    lineHeight: 4,
  },
  myAccount_orderHistoryItem_orderTitle: {
    fontSize: 14,
    fontWeight: 200,
    lineHeight: 4,
    noOfLines: 2,
  },
  myAccount_orderHistoryItem_pickpDate: {
    fontSize: 14,
    fontWeight: 400,
    letterSpacing: -0.3,
    lineHeight: 4,
  },
  order_history_details_order_from_text: {
    color: "orderHistoryOrderFrom",
    fontSize: 14,
    fontWeight: 300,
    letterSpacing: 0.3,
    lineHeight: 4,
    mb: 1,
  },
  order_history_details_order_number_text: {
    color: "role.heading",
    _web: { color: "primary.100" },
  },
  order_history_details_pickup_time_desc: { fontSize: 14, fontWeight: 400, lineHeight: 4 },
  order_history_details_pickup_time_text: {
    color: "orderHistoryOrderFrom",
    fontSize: 14,
    fontWeight: 300,
    letterSpacing: 0.3,
    lineHeight: 4,
    mb: 1,
  },
  order_history_details_restaurant_address_text: {
    color: "orderHistoryDetailsAddress",
    fontSize: 14,
    fontWeight: 300,
    lineHeight: 5,
  },
  order_history_details_restaurant_name_text: {
    fontSize: 14,
    fontWeight: 400,
    lineHeight: 4,
    mt: 1,
  },
  order_history_details_text: {
    color: "orderHistoryDetailsText",
    flex: 1,
    fontSize: 16,
    fontWeight: 300,
    lineHeight: 6,
    ml: 1,
    mr: 2,
    _web: { flex: null },
  },
  order_history_details_text2: { fontWeight: 300 },
  order_history_details_your_order_text: { fontSize: 16, fontWeight: 400, lineHeight: 5 },
  orderHistory_reorderText: { color: "secondary.300", fontSize: 16, fontWeight: 500 },
} satisfies Slots;
