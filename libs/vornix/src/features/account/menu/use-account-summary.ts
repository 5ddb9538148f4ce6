import { useEffect } from "react";
import { useStore } from "vornix/core/use-store";
import { inBackground } from "vornix/foundation/guards/in-background";

/** What the account's menu tells of each way before the guest takes it. For observers. */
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
    /** Nothing where guests can't reserve. */
    reservations: isReservationEnabledOnSite && `${activeReservations} Upcoming`,
    cards: !savedCards && areCardsUnknown ? null : `${savedCards} Saved Cards`,
  };
}

/** The restaurant that the guest likes best, with all that is known of it. For observers. */
export function usePreferredRestaurant() {
  const { menuList, user } = useStore();
  const preferredId = menuList?.processUserPreferredLocations()?.atgRestaurantId;
  // biome-ignore lint/correctness/useExhaustiveDependencies: again for each restaurant
  useEffect(() => user.getPreferredRestaurantDetails(), [user, preferredId]);
  return user.userProfileModel.preferredRestaurantDetails;
}
