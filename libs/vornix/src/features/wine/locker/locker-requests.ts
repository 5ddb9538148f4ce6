import ApiServices from "vornix/api/api-services";
import { Visibility } from "vornix/api/types/wine-locker-types";
import { Errors } from "vornix/foundation/error-texts";
import type { WineLocker } from "./wine-locker";

/** A request to the restaurant to put wine into the locker. */
export interface WineRequest {
  visibility?: string;
  lockerID: number;
  inRestaurant: number;
  count: number;
  addStatus: string;
  venueWineID?: string | number;
}

export interface RequestedWine {
  name?: string;
  bottlePrice?: number;
}

export async function requestWine(store: WineLocker, request: WineRequest, wine: RequestedWine) {
  const response = await store.access.ask(
    (token) => ApiServices.WineLocker.addWineToLocker(request, token),
    Errors.ADD_WINE_TO_LOCKER,
  );
  const { analyticsModel } = store.rootStore.user;
  if (response) analyticsModel.dispatchWineLockerAddedItem(wine.name, wine.bottlePrice);
  return response;
}

export async function requestVisibility({ access, ownLocker }: WineLocker) {
  const { lockerID, visibility } = ownLocker;
  const wanted = visibility === Visibility.Public ? Visibility.Private : Visibility.Public;
  return access.ask(
    (token) => ApiServices.WineLocker.changeLockerVisibility(lockerID, wanted, token),
    Errors.WINE_LOCKER_VISIBILITY,
  );
}

export const acceptGift = ({ access }: WineLocker, giftID: string) =>
  access.ask(
    (token) => ApiServices.WineLocker.acceptGift(giftID, "true", token),
    Errors.ACCEPT_GIFT,
  );
