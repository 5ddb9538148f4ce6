import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";

/**
 * Loads the guest's reservations, and returns the subtitles of the account's menu. Call this hook
 * from an observer.
 */
export function useAccountSummary() {
  const { menuList, orderPayment: payment, user } = useStore();
  const { activeReservations, isReservationEnabledOnSite } = user.userProfileModel;
  useEffect(() => {
    if (isReservationEnabledOnSite) inBackground(user.getReservations());
  }, [user, isReservationEnabledOnSite]);

  const giftCards = payment?.giftCards.filter(({ isSavedCard }) => isSavedCard).length ?? 0;
  const savedCards = giftCards + (payment?.creditCards.length ?? 0);
  const areCardsUnknown = payment && (payment.areCardsUnknown || payment.cardLoads > 0);
  const hasNoOrders =
    !menuList?.areOrdersUnknown && !menuList?.orderHistoryModel.userProfileOrders.length;
  return {
    orders: hasNoOrders ? "No Order History" : null,
    /** False if the brand takes no reservations. */
    reservations: isReservationEnabledOnSite && `${activeReservations} Upcoming`,
    cards: !savedCards && areCardsUnknown ? null : `${savedCards} Saved Cards`,
  };
}

/** Returns the preferred restaurant in the guest's profile. Call this hook from an observer. */
export function usePreferredRestaurant() {
  const { menuList, user } = useStore();
  const preferredId = menuList?.processUserPreferredLocations()?.atgRestaurantId;
  // biome-ignore lint/correctness/useExhaustiveDependencies: loads again for each restaurant
  useEffect(() => user.getPreferredRestaurantDetails(), [user, preferredId]);
  return user.userProfileModel.preferredRestaurantDetails;
}
