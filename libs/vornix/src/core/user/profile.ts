import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { UserProfile } from "vornix/api/types/user-types";
import { handle } from "vornix/foundation/handle";
import { openAccountRecord } from "../persistence/account-record";
import { storageKeys } from "../persistence/storage-keys";
import { signInSilently, tokenOrSignIn } from "./identity-sign-in";
import { skipsBiometrics } from "./recognition";
import type { User } from "./user";

const isProfile = (value: unknown): value is UserProfile =>
  Boolean(value) && typeof value === "object";

/** Loads the guest's profile and favourites. If a refresh fails, the known ones stay. */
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
  // The token is empty if another guest has just signed in, which has loaded their profile.
  if (jwtToken === "" && user.isAuthenticated) return user.userProfile;
  if (!jwtToken) return null;
  const [, profile] = await handle(ApiServices.User.getCurrentUserProfile({ jwtToken }));
  // A token passed by the caller may belong to another guest than the known profile.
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
 * Signs in the remembered guest at the start. If this may need biometrics, the bottom tabs do it
 * later instead.
 */
export async function checkInitialSignIn(user: User) {
  if (skipsBiometrics(user)) await signInSilently(user);
  // A reload of only the stores keeps the guest.
  else if (user.rootStore.mustRecogniseGuest) await user.forgetUnlessRecognised();
  user.rootStore.mustRecogniseGuest = false;
  if (!user.isLoggedIn) return;
  const profile = await loadProfile(user, true);
  runInAction(() => {
    user.userProfile = profile;
    user.isAuthenticated = true;
  });
}

/** Loads the number of upcoming reservations for the account screen. */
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
