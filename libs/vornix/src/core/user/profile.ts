import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { UserProfile } from "vornix/api/types/user-types";
import { handle } from "vornix/foundation/handle";
import { openAccountRecord } from "../persistence/account-record";
import { storageKeys } from "../persistence/storage-keys";
import { signInSilently, tokenOrSignIn } from "./identity-sign-in";
import { opensByItself } from "./recognition";
import type { User } from "./user";

const isProfile = (value: unknown): value is UserProfile =>
  Boolean(value) && typeof value === "object";

/** Loads the guest's account and favourites. A refresh that fails leaves both as they are known. */
export async function loadProfile(user: User, useCachedProfile = false, accessToken = "") {
  const { analyticsModel, rootStore } = user;
  const jwtToken = accessToken || (await tokenOrSignIn(user));
  if (jwtToken) await loadFavorites(user, jwtToken);

  if (useCachedProfile) {
    const record = await openAccountRecord(rootStore.platformUtil, storageKeys.USER_PROFILE);
    const cached = await record.read(isProfile);
    if (cached) {
      analyticsModel.setUserDetails(cached);
      return cached;
    }
  }
  // An empty token: the guest has just signed in anew, which loaded the profile.
  if (jwtToken === "" && user.isAuthenticated) return user.userProfile;
  if (!jwtToken) return null;
  const [, profile] = await handle(ApiServices.User.getCurrentUserProfile({ jwtToken }));
  // A token that was handed in may be another guest's than the known profile.
  if (!profile) return accessToken ? null : user.userProfile;
  void user.cacheUserProfile(profile);
  analyticsModel.setUserDetails(profile);
  return profile;
}

async function loadFavorites(user: User, token: string) {
  const [, favorites] = await handle(ApiServices.User.getFavoriteLocations(token));
  if (favorites) user.favoriteLocations = favorites;
}

/**
 * Finds out at the start whether a guest is signed in. On the phone the bottom tabs do it
 * themselves, because they may ask for a fingerprint first.
 */
export async function checkInitialSignIn(user: User) {
  if (opensByItself(user)) await signInSilently(user);
  // Who is known goes on when only the stores start anew.
  else if (user.rootStore.mustRecogniseGuest) await user.forgetUnlessRecognised();
  user.rootStore.mustRecogniseGuest = false;
  if (!user.isLoggedIn) return;
  const profile = await loadProfile(user, true);
  runInAction(() => {
    user.userProfile = profile;
    user.isAuthenticated = true;
  });
}

/** Counts the guest's coming reservations for the account screen. */
export async function countReservations({ userProfile, userProfileModel }: User) {
  const [, reservations] = await handle(
    ApiServices.Reservation.getReservations({ email: userProfile?.login }),
  );
  const active = reservations?.activeReservations;
  if (active) userProfileModel.setNumberOfActiveReservations(active.length);
}

export function showPreferredRestaurant({ rootStore, userProfileModel }: User) {
  const preferred = rootStore.menuList?.processUserPreferredLocations?.();
  if (preferred) userProfileModel.setPreferredRestaurantDetails(preferred);
}
