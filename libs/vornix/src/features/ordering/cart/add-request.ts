import { type CartItemInput, ITEM_COURSE } from "vornix/api/types/cart-types";
import type { MenuDetailModel } from "vornix/features/menu/item/menu-detail-model";
import { formatAMPM, formatDate } from "vornix/foundation/dates";
import type { MenuList } from "../menu-list";

/** A dish to add to the cart, and where the guest adds it. */
export interface DishToAdd {
  productId: string;
  /** The id of the chosen size. */
  skuId: string;
  selectedIds?: string[];
  quantity: number;
  instructions?: string | null;
  /** The name of the person who gets the dish. */
  guestName?: string | null;
  course?: string;
  fromPage: "menu-detail" | "menu" | "cart" | "reorder";
  addedFrom: string;
  isRecommended?: boolean;
}

/** Returns the dish with the guest's choices, or null if no size is chosen. */
export function dishOnPage(model: MenuDetailModel) {
  const { selectedProductId: productId, selectedSkuId: skuId } = model;
  if (!productId || !skuId) return null;
  return {
    productId,
    skuId,
    selectedIds: model.selectedIds,
    quantity: model.quantity,
    instructions: model.specialInstructions,
    guestName: model.label,
    course: model.itemCourse,
  };
}

/** Builds the request for adding a dish. If it starts an order, it sets the type and time, too. */
export function addRequest(store: MenuList, dish: DishToAdd): CartItemInput {
  const { orderID } = store.rootStore.common;
  return {
    ...lineFields(dish),
    orderId: orderID,
    fromPage: dish.fromPage,
    smartRecommended: false,
    restaurantNum: store.orderSettingsModel.currentRestaurant?.restaurantNumber,
    ...(!orderID && placeAndTime(store)),
  };
}

export const lineFields = (dish: Omit<DishToAdd, "fromPage" | "addedFrom">): CartItemInput => ({
  productId: dish.productId,
  skuId: [dish.skuId],
  selectedIds: dish.selectedIds,
  quantity: dish.quantity,
  configQuantity: dish.quantity,
  itemInstructions: dish.instructions,
  guestName: dish.guestName,
  itemCourse: dish.course || ITEM_COURSE.DEFAULT_COURSE,
});

export function placeAndTime({ timeModel, rootStore }: MenuList) {
  const { time } = timeModel.order.confirmed ?? timeModel.wanted;
  return {
    asapSelected: timeModel.isSoonestChosen ?? undefined,
    requestedPickupDate: formatDate(time),
    requestedPickupTime: formatAMPM(time),
    orderType: rootStore.user.sessionDetails?.orderContext?.orderTypeValue ?? 0,
  };
}
