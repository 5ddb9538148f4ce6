import { categoryOf, type DishReport } from "./dish-report";
import { event, eventWithData, formEvent, type Id, separateArguments, type Text } from "./event";

interface OpenedDish extends DishReport {
  restaurantId?: Id;
  restNum?: Id;
  productDetails?: Text;
  duplicate?: boolean;
}

const reportMenuDetail = (dish: OpenedDish) =>
  event("LoadMenuDetail", {
    ...dish.extra,
    location: { restaurantId: dish.restaurantId, restNum: dish.restNum },
    product: [
      {
        category: categoryOf(dish),
        price: { basePrice: dish.basePrice },
        productInfo: {
          productId: dish.productId,
          productName: dish.productName,
          productDetails: dish.productDetails,
        },
        recommended: dish.recommended,
        reorder: dish.reorder,
        duplicate: dish.duplicate,
      },
    ],
  });

const recommendations = (
  name: string,
  restaurantId?: Id,
  restNum?: Id,
  recommended: readonly unknown[] = [],
  type?: Text,
) =>
  event(name, {
    location: { restaurantId, restNum },
    numberOfRecommendations: recommended.length,
    recommended,
    type,
  });

export const menuEvents = {
  dispatchMenuBrowseEvent: eventWithData("MenuBrowse"),
  dispatchUnavailableItemsEvent: (
    restaurantId?: Id,
    restNum?: Id,
    unavailableItems?: readonly Id[],
  ) => event("UnavailableItems", { location: { restaurantId, restNum }, unavailableItems }),
  dispatchSetOrderHistoryDataEvent: (orderHistory?: readonly unknown[]) =>
    event("SetOrderHistoryData", { orderHistory }),

  reportMenuDetail,
  dispatchLoadMenuDetailEvent: separateArguments(reportMenuDetail, [
    "restaurantId",
    "restNum",
    "menuType",
    "pageType",
    "primaryCategory",
    "subCategory1",
    "subCategory2",
    "subCategory3",
    "basePrice",
    "productId",
    "productName",
    "productDetails",
    "recommended",
    "reorder",
    "duplicate",
    "extra",
  ]),
  dispatchProductDetailsModalEvent: (
    menuType?: Text,
    productId?: Id,
    productSku?: Id,
    productName?: Text,
    recommended?: boolean,
  ) =>
    event("ProductDetailsModal", {
      menuType,
      productInfo: { productId, productSku, productName, recommended },
    }),

  dispatchGetRecommendationsEvent: (
    restaurantId?: Id,
    restNum?: Id,
    recommended?: readonly unknown[],
    type?: Text,
  ) => recommendations("GetRecommendations", restaurantId, restNum, recommended, type),
  dispatchSmartRecommendationsForCheckoutEvent: (
    restaurantId?: Id,
    restNum?: Id,
    recommended?: readonly unknown[],
  ) =>
    recommendations(
      "SmartRecommendationsForCheckout",
      restaurantId,
      restNum,
      recommended,
      "shoppingcart",
    ),

  dispatchSaveToFavoritesEvent: (giftListId?: Id, giftListItemId?: Id, productId?: Id) =>
    event("SaveToFavorites", { giftListId, giftListItemId, productId }),
  dispatchRemoveFromFavoritesEvent: (giftListId?: Id, giftListItemId?: Id, productId?: Id) =>
    event("RemoveFromFavorites", { giftListId, giftListItemId, productId }),

  dispatchMenuSearchAbTestConfirmation: (experience?: unknown) =>
    formEvent("MenuSearchABTest", { experience }),
  dispatchSearchIconClickedConfirmation: () => formEvent("MenuSearchClicked", {}),
  dispatchKeywordSearchConfirmation: (
    menuSearchTerm?: Text,
    isSuggested?: boolean,
    menuSearchResultsReturned?: boolean,
  ) =>
    formEvent("MenuSearchKeywordEvent", { menuSearchTerm, menuSearchResultsReturned, isSuggested }),
  dispatchSearchResultItemClickedConfirmation: (
    menuSearchTerm?: Text,
    productId?: Id,
    productName?: Text,
    primaryCategory?: Text,
    subCategory1?: Text,
    subCategory2?: Text,
  ) =>
    formEvent("MenuSearchResultClick", {
      menuSearchTerm,
      productId,
      productName,
      primaryCategory,
      subCategory1,
      subCategory2,
    }),
};
