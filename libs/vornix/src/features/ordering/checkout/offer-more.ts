import { storageKeys } from "vornix/core/persistence/storage-keys";
import { inBackground } from "vornix/foundation/guards/in-background";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { withinTime } from "vornix/foundation/timing";
import { askForRecommendations } from "../menu/recommendations";
import type { MenuList } from "../menu-list";

/** The storage key of a flag: "true" from the recommendations until the checkout has opened. */
export const offeredKey = storageKeys.UPSELL_CHECKOUT_CONFIRMATION;

/** How long the checkout waits for recommendations, in milliseconds. */
const longestWait = 4_000;

const { TOGO_PICKUP, TOGO_DELIVERY, CATERING_PICKUP, CATERING_DELIVERY } = ORDER_TYPES;
const typesWithOffer: readonly (number | undefined)[] = [
  TOGO_PICKUP,
  TOGO_DELIVERY,
  CATERING_PICKUP,
  CATERING_DELIVERY,
];

/** Called by the cart's checkout button. May show recommendations before the checkout. */
export async function leaveCart(store: MenuList) {
  const { cartModel, rootStore } = store;
  cartModel.setIsCheckoutLoading(true);
  if (!store.checkCartValidity()) {
    cartModel.setIsCheckoutLoading(false);
    return;
  }
  // Recommendations load without a spinner of their own, so the app shows one here.
  const offer = offerMore(store).catch(() => false);
  const isOffered = await (store.isApp ? rootStore.cover(offer) : offer);
  if (!isOffered) inBackground(store.tryCheckout());
}

/** Shows recommendations before the checkout. Resolves with false if it shows none. */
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
  const products = await withinTime(askForRecommendations(store, request), longestWait);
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
