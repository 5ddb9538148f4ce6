/*
 * Passes one value from the store on to the models that need it, so that they share the same
 * settings and session. `MenuList.init` calls both functions after the persisted models are
 * restored, attributes first. A `null` is passed on as well, and replaces what was there.
 */
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { SessionDetails } from "vornix/api/types/user-types";
import type { MenuList } from "./menu-list";

/** Hands the servers' settings to the store and all its models. */
export function processAppAttributes(store: MenuList, attributes: AppAttributes | null) {
  store.appAttributes = attributes;
  // The setters' names differ between the models. A new model gets the attributes only if it is
  // added here.
  store.timeModel.setAppAttributes(attributes);
  store.menuListModel.setAttributes(attributes);
  store.menuDetailModel.setAppAttributesData(attributes);
  store.cartModel.setAppAttributesData(attributes);
  store.menuEditModel.setAppAttributesData(attributes);
  store.menuQuickAddModel.setAppAttributesData(attributes);
  store.orderHistoryModel.setAppAttributesData(attributes);
  store.orderSettingsModel.setAppAttributes(attributes);
  store.searchModel.setAppAttributesData(attributes);
  store.breadSticksModel.setAppAttributesData(attributes);
}

/** Hands the session to the models that only read it. */
export function feedSession(store: MenuList, session: SessionDetails | null) {
  // The time, cart, search and breadsticks models don't get the session here.
  store.orderHistoryModel.setSessionDetails(session);
  store.menuListModel.setSessionDetails(session);
  store.menuDetailModel.setSessionDetails(session);
  store.menuEditModel.setSessionDetails(session);
  store.menuQuickAddModel.setSessionDetails(session);
  store.orderSettingsModel.setSessionDetails(session);
}
