import { event, type Id, passedOn, type Text } from "./event";

/** What goes into the cart, changes there and leaves it. */
export const cartEvents = {
  dispatchAddToCartEvent: (
    menuType?: Text,
    pageType?: Text,
    primaryCategory?: Text,
    subCategory1?: Text,
    subCategory2?: Text,
    subCategory3?: Text,
    basePrice?: Id,
    totalPrice?: Id,
    currency?: Text,
    addOnArr?: readonly unknown[] | null,
    productId?: Id,
    productName?: Text,
    productDetails?: Text,
    productSku?: Id,
    recommended?: boolean | null,
    reorder?: boolean,
    isDuplicate?: boolean,
    breadsticks?: Id,
    totalBreadCount?: Id,
    extra?: object,
    cartAddLocation?: Text,
    specialInstructions?: Text,
  ) =>
    event("AddToCart", {
      ...extra,
      product: [
        {
          category: {
            menuType,
            pageType,
            primaryCategory,
            subCategory1,
            subCategory2,
            subCategory3,
          },
          price: { basePrice, totalPrice, currency },
          addOns: addOnArr,
          productInfo: {
            productId,
            productName,
            productDetails,
            productSku,
            specialInstructions: specialInstructions || false,
          },
          recommended,
          reorder,
          isDuplicate,
        },
      ],
      breadsticks,
      totalBreadCount,
      cartAddLocation,
    }),
  dispatchQuickAddEvent: (
    menuType?: Text,
    pageType?: Text,
    primaryCategory?: Text,
    subCategory1?: Text,
    subCategory2?: Text,
    subCategory3?: Text,
    productId?: Id,
    productName?: Text,
    sku?: Id,
    basePrice?: Id,
    currency?: Text,
    recommended?: boolean | null,
    reorder?: boolean,
    extra?: object,
  ) =>
    event("QuickAdd", {
      ...extra,
      product: [
        {
          category: {
            menuType,
            pageType,
            primaryCategory,
            subCategory1,
            subCategory2,
            subCategory3,
          },
          productInfo: {
            productId,
            productName,
            sku,
            basePrice,
            currency,
            specialInstructions: false,
          },
          recommended,
          reorder,
        },
      ],
    }),
  dispatchFromSmartRecommendationEvent: () =>
    event("AddedFromSmartRecommendedModal", { itemAdded: true }),

  dispatchUpdateCartEvent: (productId?: Id, sku?: readonly Id[], quantity?: number) =>
    event("UpdateCart", { productId, sku, quantity }),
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

  dispatchCartViewEvent: passedOn("CartView"),
  /** The small cart reports its opening, not its closing. */
  dispatchShowCartEvent: (showCart?: boolean) =>
    showCart === true ? event("CartView", { showCart }) : null,
};
