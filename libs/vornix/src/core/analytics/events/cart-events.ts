/*
 * Builds the events for adding, changing, removing and viewing cart items. Adding a dish comes in
 * two forms that share one builder: the report functions take an object with named fields, and the
 * dispatch functions take the same values as separate arguments. The lists of names connect the
 * two, so their order is part of the interface for callers.
 */
import { categoryOf, type DishReport } from "./dish-report";
import { event, eventWithData, type Id, separateArguments, type Text } from "./event";

/**
 * The fields are optional, and a missing one reaches the event as undefined. Only
 * specialInstructions is replaced, by false.
 */
interface AddedDish extends DishReport {
  totalPrice?: Id;
  currency?: Text;
  addOns?: readonly unknown[] | null;
  productDetails?: Text;
  productSku?: Id;
  isDuplicate?: boolean;
  breadsticks?: Id;
  totalBreadCount?: Id;
  cartAddLocation?: Text;
  specialInstructions?: Text;
}

/**
 * The extra fields are spread first so that they can add to the event but not replace its product,
 * breadstick counts or cart location.
 */
const reportAddToCart = (dish: AddedDish) =>
  event("AddToCart", {
    ...dish.extra,
    product: [
      {
        category: categoryOf(dish),
        price: {
          basePrice: dish.basePrice,
          totalPrice: dish.totalPrice,
          currency: dish.currency,
        },
        addOns: dish.addOns,
        productInfo: {
          productId: dish.productId,
          productName: dish.productName,
          productDetails: dish.productDetails,
          productSku: dish.productSku,
          specialInstructions: dish.specialInstructions || false,
        },
        recommended: dish.recommended,
        reorder: dish.reorder,
        isDuplicate: dish.isDuplicate,
      },
    ],
    breadsticks: dish.breadsticks,
    totalBreadCount: dish.totalBreadCount,
    cartAddLocation: dish.cartAddLocation,
  });

interface QuicklyAddedDish extends DishReport {
  sku?: Id;
  currency?: Text;
}

/**
 * Here the base price and currency belong to productInfo, whereas AddToCart has a separate price
 * object. As there, the event's own product wins over one in the extra fields.
 */
const reportQuickAdd = (dish: QuicklyAddedDish) =>
  event("QuickAdd", {
    ...dish.extra,
    product: [
      {
        category: categoryOf(dish),
        productInfo: {
          productId: dish.productId,
          productName: dish.productName,
          sku: dish.sku,
          basePrice: dish.basePrice,
          currency: dish.currency,
          specialInstructions: false,
        },
        recommended: dish.recommended,
        reorder: dish.reorder,
      },
    ],
  });

/**
 * The position of a name in these lists decides which argument fills that field. Inserting or
 * moving a name shifts the values after it for callers with separate arguments, often without a
 * type error, since many fields accept similar values. In AddToCart the prices come before the
 * product, but in QuickAdd after it.
 */
export const cartEvents = {
  reportAddToCart,
  dispatchAddToCartEvent: separateArguments(reportAddToCart, [
    "menuType",
    "pageType",
    "primaryCategory",
    "subCategory1",
    "subCategory2",
    "subCategory3",
    "basePrice",
    "totalPrice",
    "currency",
    "addOns",
    "productId",
    "productName",
    "productDetails",
    "productSku",
    "recommended",
    "reorder",
    "isDuplicate",
    "breadsticks",
    "totalBreadCount",
    "extra",
    "cartAddLocation",
    "specialInstructions",
  ]),
  reportQuickAdd,
  dispatchQuickAddEvent: separateArguments(reportQuickAdd, [
    "menuType",
    "pageType",
    "primaryCategory",
    "subCategory1",
    "subCategory2",
    "subCategory3",
    "productId",
    "productName",
    "sku",
    "basePrice",
    "currency",
    "recommended",
    "reorder",
    "extra",
  ]),
  dispatchFromSmartRecommendationEvent: () =>
    event("AddedFromSmartRecommendedModal", { itemAdded: true }),

  // Takes a list of SKUs, unlike the delete event below, which takes a single one.
  dispatchUpdateCartEvent: (productId?: Id, sku?: readonly Id[], quantity?: number) =>
    event("UpdateCart", { productId, sku, quantity }),
  // The flat arguments are grouped into a location and a product list with one entry, so one call
  // reports one removed item.
  dispatchDeleteCartItemEvent: (
    restaurantId?: Id,
    restNum?: Id,
    basePrice?: Id,
    productId?: Id,
    productSku?: Id,
    productName?: Text,
    breadsticks?: Id,
    totalBreadCount?: Id,
  ) =>
    event("DeleteCartItem", {
      location: { restaurantId, restNum },
      product: [{ price: { basePrice }, productInfo: { productId, productSku, productName } }],
      breadsticks,
      totalBreadCount,
    }),

  dispatchCartViewEvent: eventWithData("CartView"),
  /** Reports only that the cart opens, not that it closes. */
  dispatchShowCartEvent: (showCart?: boolean) =>
    showCart === true ? event("CartView", { showCart }) : null,
};
