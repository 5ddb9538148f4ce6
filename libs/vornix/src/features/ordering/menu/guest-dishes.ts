import ApiServices from "vornix/api/api-services";
import type { Favorites } from "vornix/api/types/menu-types";
import { openAccountRecord } from "vornix/core/persistence/account-record";
import { storageKeys } from "vornix/core/persistence/storage-keys";
import { inBackground } from "vornix/foundation/guards/in-background";
import { Logger } from "vornix/foundation/logger";
import type { MenuList } from "../menu-list";

const favoritesKey = storageKeys.FAVORITE_PRODUCTS;

const isFavorites = (value: unknown): value is Favorites =>
  Array.isArray((value as Favorites).favorites);
const isRecord = (value: unknown): value is { productList?: string[] } =>
  typeof value === "object" && value !== null;

export async function loadOftenOrdered({ rootStore, menuListModel, fromPrivateDining }: MenuList) {
  if (fromPrivateDining) return;
  const { platformUtil, user } = rootStore;
  const record = await openAccountRecord(platformUtil, storageKeys.FREQUENTLY_ORDERED_ITEMS);
  const kept = await record.read(isRecord);
  if (kept) {
    menuListModel.setFrequentlyOrderItemData(kept);
    return;
  }
  const token = await user.getTokenSilentIfLoggedIn();
  const items = await ApiServices.Menu.getFrequesntlyOrderedItem(token);
  menuListModel.setFrequentlyOrderItemData(items);
  if (items) inBackground(record.keep(items));
}

export async function loadFavorites({ rootStore }: MenuList): Promise<Favorites> {
  const record = await openAccountRecord(rootStore.platformUtil, favoritesKey);
  const kept = await record.read(isFavorites);
  if (kept) return kept;
  const favorites = await ApiServices.Menu.getFavorites();
  inBackground(record.keep(favorites));
  return favorites;
}

export async function addFavorite(store: MenuList, productId: string) {
  try {
    const response = await ApiServices.Menu.saveToFavorites(productId);
    if (response?.status !== "success") return;
    await store.rootStore.platformUtil.clearLocalStorage([favoritesKey]);
    const { giftListId, giftListItemId } = response;
    store.menuListModel.setFavorite({ giftListId, giftListItemId, productId });
    store.analyticsModel.dispatchSaveToFavoritesEvent(giftListId, giftListItemId, productId);
  } catch (failure) {
    Logger.log(failure);
  }
}

export async function removeFavorite(store: MenuList, productId: string) {
  const { menuListModel } = store;
  const favorite = menuListModel.favorites.find((each) => each.productId === productId);
  if (!favorite) return;
  const { giftListId = "", giftListItemId = "" } = favorite;
  try {
    const response = await ApiServices.Menu.removeFromFavorites(giftListItemId, giftListId);
    await store.rootStore.platformUtil.clearLocalStorage([favoritesKey]);
    store.analyticsModel.dispatchRemoveFromFavoritesEvent(giftListId, giftListItemId, productId);
    const result = response?.successResponse;
    if (result !== "success" && result?.status !== "success") return;
    menuListModel.setFavorites(
      menuListModel.favorites.filter((each) => each.productId !== productId),
    );
  } catch (failure) {
    Logger.log(failure);
  }
}
