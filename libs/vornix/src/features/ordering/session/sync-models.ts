import { action } from "mobx";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { SessionDetails } from "vornix/api/types/user-types";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import type { MenuList } from "../menu-list";

const { TOGO_PICKUP } = ORDER_TYPES;

/** Passes the settings to the store and its models. */
export const syncAttributes = action(function syncAttributes(
  store: MenuList,
  attributes: AppAttributes | null,
) {
  store.appAttributes = attributes;
  store.orderFacts.appAttributes = attributes;
  store.timeModel.setAppAttributes(attributes);
  store.cartModel.setAppAttributesData(attributes);
  store.orderSettingsModel.setAppAttributes(attributes);
  store.searchModel.setAppAttributesData(attributes);
  store.breadSticksModel.setAppAttributesData(attributes);
});

/** Passes a session to the models in one action, so that they never show different orders. */
export const syncSession = action(function syncSession(
  store: MenuList,
  session: SessionDetails | null,
) {
  const { orderHistoryModel, orderSettingsModel, menuListModel, timeModel } = store;
  const orderType = session?.orderContext?.orderTypeValue;
  const isOtherType = orderHistoryModel.currentOrderType !== (orderType ?? TOGO_PICKUP);
  // The guest chose the day and the time for the previous order type.
  if (isOtherType) timeModel.choice.drop();
  timeModel.setSessionDetails(session);
  store.cartModel.setSessionDetails(session);
  store.orderFacts.session = session;
  orderSettingsModel.setSessionDetails(session);

  // The type of the previous cart is outdated.
  store.cartModel.setOrderTypeValue(orderType);
  store.orderFacts.cartOrderType = orderType;
  orderSettingsModel.setOrderTypeValue(orderType);
  orderSettingsModel.currentOrderType = orderType;

  if (session) {
    const { orderId } = session.orderContext;
    timeModel.setOrderID(orderId);
    store.rootStore.common.orderID = orderId;
    store.processSessionPickupDateTime(session);
  }
  menuListModel.updateForOtherOrder();
  if (isOtherType) orderHistoryModel.updateOrderHistoryForReorderEachItem();
  orderHistoryModel.setOrderType(orderType ?? TOGO_PICKUP);
});
