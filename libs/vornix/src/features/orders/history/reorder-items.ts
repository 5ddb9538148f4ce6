import type { CommerceItem, CommerceOrder } from "vornix/api/types/order-types";
import type { ProfileOrder } from "vornix/api/types/user-types";

/** A past order in the lists for reordering. */
export interface ReorderRecord extends ProfileOrder {
  /** True once its items have loaded. */
  isOrderAlreadyDecoded: boolean;
  commerceItems: CommerceItem[];
  decodedItems: ReorderItem[];
  /** True if the last check found none of its items available. */
  isOrderUnAvailable: boolean;
}

/** An item of a past order, as lists show it. */
export interface ReorderItem {
  id: string;
  name: string;
  /** One text for each chosen option. */
  customizations?: string[];
  isAvailable: boolean;
  isAlcohol?: boolean;
  isDiscontinued: boolean;
  /** The calories, or a text about them. */
  calorieCount: string;
  imageUrl?: string;
  price?: number;
}

export const unknownItems = {
  isOrderAlreadyDecoded: false,
  commerceItems: [],
  decodedItems: [],
  isOrderUnAvailable: false,
};

export const reorderItem = (
  item: CommerceItem,
  customizations: string[] | undefined,
  isAvailable: boolean,
): ReorderItem => ({
  id: item.id,
  name: item.displayName,
  customizations,
  isAvailable,
  isAlcohol: item.isAlcohol,
  isDiscontinued: false,
  calorieCount: item.calValue || item.fdamessage || "",
  imageUrl: item.productRef?.largeImage || item.productRef?.largeImageUrl,
  price: item.priceInfo?.amount,
});

/** Returns the data for adding the item to the cart again. */
export const reorderRequest = (item: CommerceItem) => ({
  productId: item.productId,
  catalogRefIds: item.catalogRefId,
  selectedIds: item.subItem?.flatMap(({ selectedId }) => selectedId ?? []),
  quantity: item.quantity,
  configQuantity: 1,
  fromPage: "reorder",
  smartRecommended: false,
  itemInstructions: item.itemInstructions,
  guestName: "",
});

/** Converts an order that is stored on this device to the format of an account's orders. */
export const summarizeOrder = (order: CommerceOrder): ProfileOrder => ({
  orderId: order.orderId,
  orderNumber: order.orderNumber,
  restaurantName: order.restaurantName,
  submittedDate: order.submittedDate,
  orderType: order.orderType,
  pickupTime: order.pickupTime,
  pickupDate: order.pickupDate,
  items: order.commerceItems?.map(({ productId, displayName, productRef }) => ({
    productid: productId,
    productDisplayName: displayName,
    productLargeImageUrl: productRef?.largeImageUrl,
  })),
  amount: order.priceInfo?.total,
  extDeliveryTrackingUrl: order.shippingGroup?.extDeliveryTrackingUrl,
  deliveryDate: order.deliveryDate,
});
