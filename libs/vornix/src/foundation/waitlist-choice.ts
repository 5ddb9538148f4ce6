import { t } from "./texts";

type RestaurantId = string | number | null | undefined;

const isSame = (a: RestaurantId, b: RestaurantId) => String(a ?? "") === String(b ?? "");

/** The label of a restaurant card's waitlist button. */
export function getWaitlistButtonLabel(
  restaurant: RestaurantId,
  isEditingLocation: boolean | null | undefined,
  supportsWaitlist: boolean | null | undefined,
  joinedRestaurant: RestaurantId,
): string {
  const isJoined = isSame(restaurant, joinedRestaurant);
  if (isEditingLocation) return isJoined ? "selected location" : "select location";
  if (!supportsWaitlist || !joinedRestaurant) {
    return t("label.locationsearch.joinwaitlist.cta", "join waitlist");
  }
  return isJoined
    ? t("label.locationsearch.editwaitlist.cta", "edit waitlist")
    : t("label.locationsearch.changewaitlist.cta", "change waitlist");
}

interface WaitlistEntry {
  waitListId?: string | number | null;
  restaurantDetail?: { restaurantNumber?: string | number | null } | null;
}

/**
 * Returns what the waitlist button opens: the join screen or the details of the entry at this
 * restaurant. If the guest is on another restaurant's waitlist, calls `openSwitchPrompt` instead.
 */
export function joinWaitlistIfStatusAvailable(
  restaurantNumber: RestaurantId,
  entry: WaitlistEntry | null | undefined,
  openSwitchPrompt: (isOpen: true) => void,
): { joinWaitlist?: true; waitListDetails?: true } {
  if (!entry?.waitListId) return { joinWaitlist: true };
  if (isSame(entry.restaurantDetail?.restaurantNumber, restaurantNumber)) {
    return { waitListDetails: true };
  }
  openSwitchPrompt(true);
  return {};
}
