import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { PlatformType } from "vornix/foundation/platform-type";
import { joinWaitlistIfStatusAvailable } from "vornix/foundation/waitlist-choice";
import { restaurantPath } from "../restaurant-path";
import { askToLeaveWaitlist } from "./ask-to-leave-waitlist";
import { isBrief } from "./use-is-brief";

type RestaurantNumber = number | string;

/** If the guest taps another restaurant while the order is moving, only the last one counts. */
const choices = new LatestRequest();

/**
 * Moves the order to a restaurant. Returns true only if the order is there and no later call has
 * started. For a catering delivery at another restaurant, opens a dialog instead.
 */
export async function moveOrderTo(root: Root, number: RestaurantNumber): Promise<boolean> {
  const { menuList, user } = root;
  const { orderContext, restaurantDetails: present } = user.sessionDetails ?? {};
  const isCatering = orderContext?.orderTypeValue === ORDER_TYPES.CATERING_DELIVERY;
  if (isCatering && !isSame(present?.restaurantNumber, number)) {
    await menuList?.handleExternalDeliveryNotEnabled(true, false, number);
    return false;
  }
  const isNewest = choices.start();
  root.network.isAwaited = true;
  const isDone = await menuList?.selectRestaurant(number);
  root.network.isAwaited = false;
  // The store also returns true while a dialog asks about a dine-in order.
  const { restaurantDetails } = user.sessionDetails ?? {};
  return Boolean(isDone && isNewest() && isSame(restaurantDetails?.restaurantNumber, number));
}

const isSame = (a: unknown, b: unknown) => String(a) === String(b);

/**
 * Moves the order for a visit, and then calls `goOn`. If this ends a dine-in order, asks first.
 * Gives up the dish that the guest wanted to add before.
 */
async function moveForVisit(root: Root, restaurantNumber: RestaurantNumber, goOn: () => void) {
  const { menuList, user } = root;
  if (menuList) menuList.pendingAction = null;
  const present = user.sessionDetails?.restaurantDetails?.restaurantNumber;
  if (menuList?.orderSettingsModel.isDineInEnabled && !isSame(present, restaurantNumber)) {
    menuList.showSwitchToGoPopup({ restaurantNumber }, goOn);
  } else if (await moveOrderTo(root, restaurantNumber)) goOn();
}

export const openMenu = ({ platformUtil }: Root) => platformUtil.navigateToRoute("/menu");

/** Opens the brand's screen for reservations. */
export function openReservations({ platformUtil, reservation }: Root) {
  if (reservation?.reservationModel.showReservationsTopTabs) reservation.navigateToReservations();
  else platformUtil.navigateToRoute("/ReserveTable");
}

/** Opens reservations at a restaurant. In the app, the order moves there first. */
export async function reserveAt(root: Root, number: RestaurantNumber) {
  if (root.platformUtil.PLATFORM_TYPE !== PlatformType.APP) {
    return root.platformUtil.navigateToRoute(`/reservations?restaurantNumber=${number}`);
  }
  await moveForVisit(root, number, () => openReservations(root));
}

/**
 * Returns true for a to-go delivery. The menu store then asks the guest before the order moves, or
 * opens the menu if the order is already there.
 */
export function asksAboutDelivery(
  { menuList }: Root,
  { features, restaurantNumber }: ListedRestaurant,
) {
  if (!menuList?.orderSettingsModel.isTogoDeliveryOrder) return false;
  void menuList.handleExternalDeliveryNotEnabled(
    true,
    Boolean(features?.externalDeliveryEnabled),
    restaurantNumber,
  );
  return true;
}

export function openDetails(root: Root, restaurant: ListedRestaurant) {
  if (!restaurant.features?.locationDetailEnabled || asksAboutDelivery(root, restaurant)) return;
  showPage(root, restaurant);
}

export function showPage({ platformUtil }: Root, restaurant: ListedRestaurant) {
  if (platformUtil.PLATFORM_TYPE !== PlatformType.APP) {
    return platformUtil.redirectToURL(restaurantPath(restaurant));
  }
  const { restaurantNumber } = restaurant;
  platformUtil.navigateToRoute("/RestaurantDetails", [
    { name: "restaurantNumber", value: restaurantNumber },
  ]);
}

export async function orderAt(root: Root, restaurant: ListedRestaurant) {
  const { menuList } = root;
  const { restaurantNumber } = restaurant;
  if (!menuList || asksAboutDelivery(root, restaurant)) return;
  const goOn = () => {
    if (isBrief(menuList)) return;
    const category = menuList.isApp ? null : menuList.menuListModel.defaultCategoryCode;
    root.platformUtil.navigateToRoute(category ? `/menu/${category}` : "/menu");
  };
  if (menuList.menuListModel.isDineinOrder) {
    menuList.showSwitchToGoPopup({ restaurantNumber }, goOn);
  } else if (await moveOrderTo(root, restaurantNumber)) goOn();
}

/**
 * Moves the order to a restaurant, and opens the form to join its waitlist. If the guest is already
 * on it, only opens their entry. If they are on another restaurant's, shows a dialog instead.
 */
export async function joinWaitlist(root: Root, { restaurantNumber }: ListedRestaurant) {
  const { platformUtil, joinWaitlist: waitlist } = root;
  const entry = waitlist?.joinWaitlistModel;
  const next = joinWaitlistIfStatusAvailable(restaurantNumber, entry, () =>
    askToLeaveWaitlist(root),
  );
  if (next.waitListDetails) platformUtil.navigateToRoute("/WaitlistDetails");
  if (next.joinWaitlist) {
    await moveForVisit(root, restaurantNumber, () => platformUtil.navigateToRoute("/JoinWaitlist"));
  }
}
