import { action, observable, observableRef } from "mobx";
import type { LastOrder } from "vornix/api/services/confirmation-service";
import { paymentDetails } from "vornix/api/services/payment-details";
import type { CommerceItem } from "vornix/api/types/order-types";
import type { ProfileOrder } from "vornix/api/types/user-types";
import type { PlatformUtil } from "vornix/core/platform-util";
import type { OrderFacts } from "vornix/features/menu/order-facts";
import { describeLookupPeriod } from "./lookup-period";
import type { OrderHistoryModelInterface } from "./order-history-model-interface";
import { type ReorderRecord, reorderRequest, summarizeOrder, unknownItems } from "./reorder-items";
import { ReorderRules } from "./reorder-rules";

/** The guest's past orders. The items of an account's orders load separately. */
export class OrderHistoryModel extends ReorderRules implements OrderHistoryModelInterface {
  constructor(_platformUtil?: PlatformUtil, facts?: OrderFacts) {
    super(facts);
  }

  @observableRef accessor userProfileOrders: ProfileOrder[] = [];
  /** The orders of `userProfileOrders`, with the items that have loaded. */
  @observableRef accessor orderHistoryForReorder: ReorderRecord[] | undefined;
  @observable accessor currentOrderType = 0;

  @action setOrderType(type: number) {
    this.currentOrderType = type;
  }

  get recentOrder() {
    return this.orderHistoryForReorder?.[0];
  }

  get previousOrders() {
    return this.orderHistoryForReorder?.slice(1);
  }

  get recentOrderBasicDetails() {
    return this.userProfileOrders[0] ?? null;
  }

  get previousOrdersBasicDetails() {
    return this.userProfileOrders.slice(1);
  }

  // Filling the lists

  @action setInitialOrderHistoryForReorder(orders: ProfileOrder[]) {
    this.orderHistoryForReorder = orders.map((order) => ({ ...order, ...unknownItems }));
  }

  @action setProfileOrdersAndHistoryForNonLoggedInUsersApp(details: LastOrder[]) {
    const orders = details.flatMap(({ order }) => order ?? []);
    this.userProfileOrders = orders.map(summarizeOrder);
    this.orderHistoryForReorder = orders.map((order) => ({
      ...summarizeOrder(order),
      ...unknownItems,
      isOrderAlreadyDecoded: true,
      commerceItems: order.commerceItems ?? [],
    }));
  }

  /** Sets an order's items, unless the response has no order. */
  @action setOrderHistoryForReorderEachItem(orderId: string, details: LastOrder | null) {
    const order = details?.order;
    if (!order) return;
    this.orderHistoryForReorder = this.orderHistoryForReorder?.map((record) =>
      record.orderId === orderId ? this.checked(record, order.commerceItems) : record,
    );
  }

  /** Checks again which items are available. */
  @action updateOrderHistoryForReorderEachItem() {
    this.orderHistoryForReorder = this.orderHistoryForReorder?.map((record) =>
      record.isOrderAlreadyDecoded ? this.checked(record) : record,
    );
  }

  checkProfileOrderAvailabilityForNonLoggedInUsersApp() {
    this.updateOrderHistoryForReorderEachItem();
  }

  private checked(record: ReorderRecord, commerceItems = record.commerceItems): ReorderRecord {
    const decodedItems = this._decodeOrderHistoryItems(commerceItems);
    const isOrderUnAvailable = this._isOrderUnAvailable(decodedItems);
    return {
      ...record,
      commerceItems,
      decodedItems,
      isOrderUnAvailable,
      isOrderAlreadyDecoded: true,
    };
  }

  // Reordering

  /** The order that the guest last tried to reorder. `itemId` is set if it was only one dish. */
  @observableRef accessor currentOrderDetails: { orderId: string; itemId?: string } | null = null;

  @action setCurrentOrderDetails(details: { orderId: string; itemId?: string } | null) {
    this.currentOrderDetails = details;
  }

  getRequiredAddToCartData(orderId: string, itemId: string) {
    const item = this.itemsOf(orderId)?.find(({ id }) => id === itemId);
    if (!item) return undefined;
    const { displayName: productName, priceInfo: productPrice } = item;
    return { ...reorderRequest(item), productName, productPrice };
  }

  getRequiredAddAllToCartData(orderId: string) {
    return this.itemsOf(orderId)?.map((item) => ({
      ...reorderRequest(item),
      isUnavailable: !this.canBeReordered(item),
      itemCourse: item.itemCourse,
    }));
  }

  getItemName(orderId: string, productId: string): string {
    const item = this.itemsOf(orderId)?.find((each) => each.productId === productId);
    return item?.displayName ?? "";
  }

  private itemsOf(orderId: string): CommerceItem[] | undefined {
    return this.orderHistoryForReorder?.find((order) => order.orderId === orderId)?.commerceItems;
  }

  // Details of one order

  /** The id of the past order that the guest wants to reorder. */
  @observable accessor selectedOrderId = "";
  @observableRef accessor currentOrderHistoryItemSummary: LastOrder | null = null;
  /** How many orders are loading their items. */
  @observable accessor loadingOrderCount = 0;

  get isIndividualOrderHistoryItemLoading() {
    return this.loadingOrderCount > 0;
  }

  /** The payments of `currentOrderHistoryItemSummary`. The parameter is ignored. */
  getPaymentDetails(_orderNumber?: string) {
    return paymentDetails(this.currentOrderHistoryItemSummary?.order?.paymentGroup);
  }

  /** How far back the history goes. The setting may be negative. */
  get expiryTime(): string {
    const days = Number(this.facts.appAttributes?.configs.orderLookupExpiryDays) || 0;
    return describeLookupPeriod(Math.abs(days));
  }
}
