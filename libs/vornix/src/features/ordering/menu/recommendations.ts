import moment from "moment";
import ApiServices from "vornix/api/api-services";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import type { MenuList } from "../menu-list";

export async function askForRecommendations(store: MenuList, request: object) {
  const { user } = store.rootStore;
  const { orderSettingsModel, timeModel } = store;
  const pickup = moment(timeModel.ownSlot?.startTimeInMs).format("LT");
  const response = await ApiServices.Menu.getRecommentation(
    {
      marketingCloudVisitorId: store.marketingCloudVisitorId(),
      profileId: user.isLoggedIn ? user.userProfile?.userId : undefined,
      requestedPickTime: orderSettingsModel.locationTimeConfirmed ? pickup : undefined,
      ...request,
    },
    store.currentChannel,
  );
  return response?.products ?? [];
}

/** Loads recommendations. It never rejects, because the menu works without them. */
export async function loadRecommendations(store: MenuList) {
  const { menuListModel } = store;
  const isLeftOut =
    store.orderSettingsModel.isDineInEnabled ||
    store.fromRestDetails ||
    store.fromPrivateDining ||
    store.fromConfirmation ||
    store.fromMyAccount;
  const isOnMenu = menuListModel.route === "menuListing";
  if (isLeftOut || (isOnMenu && !menuListModel.enableMenuItemsSmartRec)) return;
  await ignoreFailure(loadMenuRecommendations(store));
}

export async function loadMenuRecommendations(store: MenuList) {
  const { menuListModel, restaurantId, restaurantNumber } = store;
  if (!restaurantNumber) return;
  const { route } = menuListModel;
  const products = await askForRecommendations(store, {
    restaurantNumber: Number(restaurantNumber),
    recType: "menuGrid",
    ...(route === "menuListing"
      ? {
          numberOfRecommendations: store.menuBrowsesmartRecThreshold,
          origin: store.frequentlyOrderedRecommendationsMboxName,
        }
      : {
          numberOfRecommendations: store.frequentlyOrderedRecommendationsThreshold,
          origin: store.guestPicksRecommendationsMboxName,
        }),
  });
  if (store.restaurantNumber !== restaurantNumber) return;
  const kind =
    route === "recommendations"
      ? "guest favourites"
      : menuListModel.enableMenuItemsSmartRec && "menuGrid";
  const { analyticsModel } = store;
  if (kind) {
    analyticsModel.dispatchGetRecommendationsEvent(restaurantId, restaurantNumber, products, kind);
  }
  menuListModel.setRecommendationData(products);
}

export interface DishRecommendationsRequest {
  restaurantNumber: number;
  numberOfRecommendations: number;
  origin?: string;
  recType: "productDetail";
  id: string;
  excludedIds: string;
  categoryType?: string;
}

export async function loadDishRecommendations(
  store: MenuList,
  request: DishRecommendationsRequest,
) {
  const { menuDetailModel, restaurantId, restaurantNumber, analyticsModel } = store;
  const isNewest = store.dishRecommendations.start();
  const products = await askForRecommendations(store, request);
  if (!isNewest()) return;
  menuDetailModel.setRecommendationData(products);
  const kind = "productDetail";
  analyticsModel.dispatchGetRecommendationsEvent(restaurantId, restaurantNumber, products, kind);
}
