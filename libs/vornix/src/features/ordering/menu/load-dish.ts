import { when } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { ProductDetail } from "vornix/api/types/menu-details-types";
import { MenuItemDetail } from "vornix/features/menu/item/menu-item-detail";
import type { DecodedMenuItem } from "vornix/features/menu/listing/decoded-menu";
import { inBackground } from "vornix/foundation/guards/in-background";
import { handle } from "vornix/foundation/handle";
import type { MenuList } from "../menu-list";
import { loadDishRecommendations } from "./recommendations";

const longestStart = 15_000;

/** Loads a dish for its page. If the guest opens another one meanwhile, the response is ignored. */
export async function loadDish(
  store: MenuList,
  itemId: string,
  categorySlug?: string,
  isFromRecommended = false,
) {
  if (store.isLocationSelectionMandatory) return;
  const isNewest = store.dishLoads.start();
  await untilMenuIsKnown(store);
  if (!isNewest()) return;
  if (!store.restaurantId) {
    showDishOfDefaultMenu(store, itemId, categorySlug);
    return;
  }
  const { menuDetailModel, restaurantNumber } = store;
  menuDetailModel.setIsFromRecommended(isFromRecommended);
  menuDetailModel.setIsMenuItemLoading(true);
  const [failure, product] = await handle(fetchDish(store, itemId));
  if (!isNewest()) return;
  if (product) {
    menuDetailModel.setMenuItemDetailData(new MenuItemDetail(product));
    store.analyticsModel.setMenuItemDetailData(new MenuItemDetail(product));
  }
  menuDetailModel.setIsMenuItemLoading(false);
  if (failure) showDishFailure(store);
  else reportDish(store, categorySlug, product?.description);

  const { categoryType } = (product ?? {}) as { categoryType?: string };
  loadSuggestions(store, itemId, Number(restaurantNumber), categoryType);
  preparePage(store, categorySlug);
}

/**
 * Waits for the restaurant or the default menu, because a link can open a dish before either has
 * loaded.
 */
const untilMenuIsKnown = (store: MenuList) =>
  handle(
    when(() => Boolean(store.restaurantId || store.menuListModel.menulistItems.length), {
      timeout: longestStart,
    }),
  );

export const fetchDish = ({ restaurantNumber, rootStore }: MenuList, itemId: string) =>
  ApiServices.Menu.getMenuItemDetail(
    restaurantNumber,
    itemId,
    rootStore.platformUtil.PLATFORM_TYPE,
  );

export const showDishFailure = ({ appMessages }: MenuList) =>
  appMessages.showError(
    "Error Loading Menu",
    "We could not load menu detail at this time. Please try again",
  );

/** Shows a dish of the default menu. It can be viewed, but not customized. */
function showDishOfDefaultMenu(store: MenuList, itemId: string, categorySlug?: string) {
  const record = store.prepareMenuDetailsDataFromMenuList(itemId);
  if (!record) {
    store.appMessages.showError("Error Loading Menu", "Please select a location, and try again");
    return;
  }
  store.menuDetailModel.setMenuItemDetailData(new MenuItemDetail(record));
  loadSuggestions(store, itemId, Number(store.appAttributes?.configs.defaultMenuRestaurantNum));
  preparePage(store, categorySlug);
}

function preparePage({ menuDetailModel, menuListModel }: MenuList, categorySlug?: string) {
  menuDetailModel.setMenuListData(menuListModel.menulistItems);
  menuDetailModel.setCategoryData(categorySlug);
  menuDetailModel.quantity = 1;
}

/** Loads recommendations for the dish's page in the background. */
function loadSuggestions(
  store: MenuList,
  id: string,
  restaurantNumber: number,
  categoryType?: string,
) {
  if (store.orderSettingsModel.isDineInEnabled || !restaurantNumber) return;
  inBackground(
    loadDishRecommendations(store, {
      restaurantNumber,
      numberOfRecommendations: store.menuDetailsRecommendationsThreshold,
      origin: store.menuDetailsRecommendationsMboxName,
      recType: "productDetail",
      id,
      excludedIds: id,
      categoryType,
    }),
  );
}

function reportDish(store: MenuList, menuType?: string, productDetails?: string) {
  const { id, name, price, isSuggested } = store.menuDetailModel.menuItem;
  store.analyticsModel.reportMenuDetail({
    restaurantId: store.restaurantId,
    restNum: store.restaurantNumber,
    menuType,
    pageType: "Product Details",
    primaryCategory: "menu",
    basePrice: price,
    productId: id,
    productName: name,
    productDetails,
    recommended: isSuggested,
    reorder: false,
    duplicate: false,
    extra: { "&&events": `event164:${store.cartModel.orderId}` },
  });
}

/** Converts a dish of the menu to the format of the service's dish details. */
export function dishFromMenu(item: DecodedMenuItem): ProductDetail {
  const picture = { imgAltText: item.imgAltText, url: item.imageUrl };
  return {
    id: item.id,
    displayName: item.name,
    description: item.description,
    longDescription: item.longDescription,
    applicableOrderTypes: item.applicableOrderTypes,
    price: { value: item.price, formattedPrice: item.displayPrice },
    media: { smallImage: picture, largeImage: picture },
    nutrition: { cal: item.calorieCount, fdaMessage: item.nutritionalFDAMessage },
    configs: { isToGoEnabled: !item.isDineInOnly },
    skus: [],
    keywords: [],
    dayPartInfo: [],
    advanceOrdering: [],
    indicators: [],
    breadCount: 0,
    displayItemInstruction: false,
  };
}
