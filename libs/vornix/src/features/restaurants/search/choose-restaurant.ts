import type { ListedRestaurant } from "vornix/api/types/restaurant-types";
import type { Root } from "vornix/core/root";
import { LatestRequest } from "vornix/foundation/guards/latest-request";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { PlatformType } from "vornix/foundation/platform-type";
import { joinWaitlistIfStatusAvailable } from "vornix/foundation/waitlist-choice";
import { restaurantPath } from "../restaurant-path";
import { askToLeaveWaitlist } from "./ask-to-leave-waitlist";
import { isBrief } from "./use-is-brief";

/* What the guest does with a restaurant that they found. */

type RestaurantNumber = number | string;

/** A guest who taps one restaurant after another wants the last. */
const choices = new LatestRequest();

/**
 * Moves the order to a restaurant, and answers whether it is there and nothing was chosen since: the
 * store also says yes while it still asks the guest about a dine-in order. A catering is brought by a
 * restaurant near its address, so elsewhere it can only become a pickup, if the guest wants that.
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
  const { restaurantDetails } = user.sessionDetails ?? {};
  return Boolean(isDone && isNewest() && isSame(restaurantDetails?.restaurantNumber, number));
}

const isSame = (a: unknown, b: unknown) => String(a) === String(b);

export const openMenu = ({ platformUtil }: Root) => platformUtil.navigateToRoute("/menu");

/** Where the brand's guests book a table. */
export function openReservations({ platformUtil, reservation }: Root) {
  if (reservation?.reservationModel.showReservationsTopTabs) reservation.navigateToReservations();
  else platformUtil.navigateToRoute("/ReserveTable");
}

/** Takes the order to a restaurant, and the guest to a table there. On the site the order stays. */
export async function reserveAt(root: Root, number: RestaurantNumber) {
  if (root.platformUtil.PLATFORM_TYPE !== PlatformType.APP) {
    return root.platformUtil.navigateToRoute(`/reservations?restaurantNumber=${number}`);
  }
  if (await moveOrderTo(root, number)) openReservations(root);
}

/** A delivery order can't go to each restaurant: answers whether the guest is being asked instead. */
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

/** Takes the order to a restaurant, and the guest to its menu, unless they chose it over a page. */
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
 * Leads to the form that puts the guest in a restaurant's line, or to their place in it. Who waits
 * at another restaurant is asked first.
 */
export async function joinWaitlist(root: Root, { restaurantNumber }: ListedRestaurant) {
  const { platformUtil, joinWaitlist: waitlist } = root;
  const entry = waitlist?.joinWaitlistModel;
  const next = joinWaitlistIfStatusAvailable(restaurantNumber, entry, () =>
    askToLeaveWaitlist(root),
  );
  if (next.waitListDetails) platformUtil.navigateToRoute("/WaitlistDetails");
  if (next.joinWaitlist && (await moveOrderTo(root, restaurantNumber)))
    platformUtil.navigateToRoute("/JoinWaitlist");
}
