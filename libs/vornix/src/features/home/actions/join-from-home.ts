import type { Root } from "vornix/core/root";
import { knownOrderRestaurant } from "vornix/features/restaurants/restaurant-of-order";
import { t } from "vornix/foundation/texts";

/** The content of the dialog for a guest who can't join the waitlist. */
export interface Refusal {
  title: string;
  errMessage: string;
  btnTitleOne?: string;
  onFirstBtnPress?: () => void;
}

function findWaitlist({ menuList, platformUtil }: Root) {
  if (menuList) menuList.menuListModel.showRestStatusFlag = true;
  platformUtil.navigateToRoute("/LocationChangeOverlay");
}

/**
 * Opens the form to join the waitlist or, if no restaurant is known, the search for one. Returns a
 * dialog's content if the restaurant's waitlist is closed or missing.
 */
export function joinFromHome(root: Root): Refusal | null {
  const restaurant = knownOrderRestaurant(root);
  if (!restaurant) {
    findWaitlist(root);
    return null;
  }
  const { waitListEnabled, waitListOn } = restaurant.features ?? {};
  if (!waitListEnabled) {
    return {
      title: "Join Waitlist Not Available.",
      errMessage: "Please choose a new location to Join waitlist.",
      btnTitleOne: "Find Restaurant",
      onFirstBtnPress: () => findWaitlist(root),
    };
  }
  if (waitListOn && !restaurant.restaurantHours?.[0]?.isRestaurantClosed) {
    root.platformUtil.navigateToRoute("/JoinWaitlist");
    return null;
  }
  return {
    title: t("wl.closehour.err", "Waitlist Not Available"),
    errMessage: closedText(restaurant.waitlistHours),
  };
}

function closedText(hours?: { startTime: string | null; endTime: string | null }) {
  const { startTime, endTime } = hours ?? {};
  const values = { 0: startTime ?? "", 1: endTime ?? "" };
  const elsewhere = "Please choose a new location to Join waitlist.";
  if (!startTime || !endTime) {
    return t("wl.closehour.sub.err2", `The waitlist is closed today. \n ${elsewhere}`, values);
  }
  const between = `Waitlist is available only between ${startTime} to ${endTime}.`;
  return t("wl.closehour.sub.err", `${between} \n ${elsewhere}`, values);
}
