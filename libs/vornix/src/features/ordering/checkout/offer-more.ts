import { storageKeys } from "vornix/core/persistence/storage-keys";
import { inBackground } from "vornix/foundation/guards/in-background";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { withinTime } from "vornix/foundation/timing";
import { askForRecommendations } from "../menu/recommendations";
import type { MenuList } from "../menu-list";

/** "true" once the guest has seen the offer on the way to this checkout. */
export const offeredKey = storageKeys.UPSELL_CHECKOUT_CONFIRMATION;

/** The guest wants to pay; longer than this, no offer is worth the wait. */
const patience = 4_000;

const { TOGO_PICKUP, TOGO_DELIVERY, CATERING_PICKUP, CATERING_DELIVERY } = ORDER_TYPES;
const typesWithOffer: readonly (number | undefined)[] = [
  TOGO_PICKUP,
  TOGO_DELIVERY,
  CATERING_PICKUP,
  CATERING_DELIVERY,
];

/** The way to the checkout, on which the guest may be offered what goes well with the order. */
export async function leaveCart(store: MenuList) {
  const { cartModel, rootStore } = store;
  cartModel.setIsCheckoutLoading(true);
  if (!store.checkCartValidity()) {
    cartModel.setIsCheckoutLoading(false);
    return;
  }
  // Recommendations load unseen. On the phone, guests would press again or walk away meanwhile.
  if (store.isApp) rootStore.refreshInProgress = true;
  const isOffered = await offerMore(store).catch(() => false);
  if (store.isApp) rootStore.refreshInProgress = false;
  if (!isOffered) inBackground(store.tryCheckout());
}

/** Answers whether there is an offer for the guest to look at. */
async function offerMore(store: MenuList): Promise<boolean> {
  const { cartModel, menuListModel, restaurantId, restaurantNumber } = store;
  const { enableShoppingCartSmartRec, orderType } = menuListModel;
  if (!enableShoppingCartSmartRec || !typesWithOffer.includes(orderType)) return false;
  if (await store.loadSmartRecommendationCheckOutConfirmationData()) return false;
  const request = {
    orderType,
    restaurantNumber: Number(restaurantNumber),
    numberOfRecommendations: store.upsellRecommendationsThreshold,
    origin: store.upsellRecommendationsMboxName,
    recType: "shoppingCart",
  };
  const products = await withinTime(askForRecommendations(store, request), patience);
  store.analyticsModel.dispatchSmartRecommendationsForCheckoutEvent(
    restaurantId,
    restaurantNumber,
    products,
  );
  menuListModel.setCheckoutSmartRecommendationList(products);
  if (!menuListModel.checkoutsmartrecommendations.length) return false;
  cartModel.toggleSmartRecommendationMenuListModal(true);
  cartModel.setIsCheckoutLoading(false);
  inBackground(store.saveSmartRecommendationCheckOutSession("true"));
  return true;
}
