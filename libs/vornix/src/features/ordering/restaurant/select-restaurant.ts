import ApiServices from "vornix/api/api-services";
import { handle } from "vornix/foundation/handle";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { populateCart } from "../cart/keep-order";
import { showDialog } from "../dialog";
import type { MenuList } from "../menu-list";
import { setOrderTime } from "../times/set-time";
import { describeChangeError, isFinishedByDialog } from "./change-errors";
import { saveRestaurant } from "./saved-places";

interface RestaurantChoice {
  /** The order stays "as soon as possible" only if this is null or undefined. */
  asap?: boolean | null;
  setsTime?: boolean;
  isDineIn?: boolean;
}

/**
 * Moves the order to another restaurant. If this fails, shows a dialog and resolves with false. In
 * the app, a dine-in order stays: a sheet offers to switch it to pickup, and the promise resolves
 * with true.
 */
export async function selectRestaurant(
  store: MenuList,
  number: string | number,
  choice: RestaurantChoice = {},
): Promise<boolean> {
  const { menuListModel, orderSettingsModel: settings, isApp, rootStore } = store;
  settings.setResturantSelectedForChangeNumber(number);
  rootStore.user.accountOrderRestaurant = undefined;
  try {
    // Another device may have moved the order since the session was loaded.
    if (!isChange(store, number, choice)) await rootStore.user.updateSession();
    if (isChange(store, number, choice)) {
      menuListModel.setCategories([]);
      const dineInOrder = isApp && settings.isDineInEnabled ? rootStore.dineInOrder : null;
      if (dineInOrder) {
        dineInOrder.dineInOrderModel?.setSwitchFromDineInMessageVisibility(true, number);
        await rootStore.user.updateSession();
      } else {
        await moveOrder(store, number, choice);
        await followOrder(store, number);
      }
    }
    settings.showRestaurantSearchModal = false;
    settings.setResturantSelectedForChangeNumber(null);
    if (choice.setsTime) await setOrderTime(store);
  } catch (failure) {
    if (!isApp) settings.showRestaurantSearchModal = false;
    menuListModel.updateMenuItemsAvailabity();
    if (!isFinishedByDialog(failure)) settings.setResturantSelectedForChangeNumber(null);
    showDialog(store, await describeChangeError(store, failure, number));
    return false;
  }
  await saveRestaurant(store, number);
  return true;
}

/** Compares with the session, which has a new restaurant before its details have loaded. */
function isChange(
  { rootStore }: MenuList,
  number: string | number,
  { isDineIn }: RestaurantChoice,
) {
  const { common, user } = rootStore;
  const ofSession = user.sessionDetails?.restaurantDetails?.restaurantNumber;
  return String(ofSession) !== String(number) || Boolean(isDineIn && !common.orderID);
}

/**
 * Refreshes the session after the order has moved. If that fails twice, sets the new restaurant in
 * the session without the services.
 */
async function followOrder(store: MenuList, number: string | number) {
  const { common, user } = store.rootStore;
  store.orderedFrom = number;
  const [failure] = await handle(user.updateSession());
  const [failsAgain] = failure ? await handle(user.updateSession()) : [];
  const { sessionDetails: session } = user;
  if (!failsAgain || !session) return;
  // The session may still have the id of an order that was cleared since.
  const orderContext = { ...session.orderContext, orderId: common.orderID ?? undefined };
  user.sessionDetails = {
    ...session,
    orderContext,
    restaurantDetails: { restaurantNumber: number },
  };
}

async function moveOrder(
  store: MenuList,
  number: string | number,
  { asap, isDineIn }: RestaurantChoice,
) {
  const { analyticsModel, restaurantNumber: previous, timeModel, rootStore } = store;
  const { common, user } = rootStore;
  const isSoonest = previous !== undefined && asap == null && timeModel.wanted.isSoonest;
  await store.orderChanges.next(async (token) => {
    const response = await ApiServices.Restaurant.updateLocation(
      {
        validateCartItems: true,
        asapSelected: isSoonest,
        restaurantNum: number,
        orderId: common.orderID,
        orderType: isDineIn
          ? ORDER_TYPES.ORDER_AHEAD
          : (user.sessionDetails?.orderContext?.orderTypeValue ?? ORDER_TYPES.TOGO_PICKUP),
      },
      token,
    );
    populateCart(store, response?.order);
  });
  analyticsModel.dispatchLocationChangedEvent(number, previous, timeModel.isSoonestChosen);
  analyticsModel.dispatchUserChangeLocationSuccessEvent({
    previousRestNumber: previous,
    currentRestNumber: number,
  });
  await store.storeReset();
}
