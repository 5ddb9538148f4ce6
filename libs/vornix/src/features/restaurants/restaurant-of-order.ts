import type { Root } from "vornix/core/root";

/**
 * The number of the restaurant that the guest orders from. Right after the start, the app may still
 * be about to choose the nearest one.
 */
export async function restaurantOfOrder({ menuList, user }: Root) {
  const ofSession = () => user.sessionDetails?.restaurantDetails?.restaurantNumber;
  if (!ofSession()) await menuList?.restaurantChanges.next(async () => {});
  return ofSession();
}
