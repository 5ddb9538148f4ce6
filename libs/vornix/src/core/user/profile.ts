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

/** Loads the guest's profile and favourites. May open the sign-in page. */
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
  // The sign-in page may have signed in another guest, whose profile has already loaded.
  if (jwtToken === "" && user.isAuthenticated) return user.userProfile;
  if (!jwtToken) return null;
  const known = user.userProfile;
  const [, profile] = await handle(ApiServices.User.getCurrentUserProfile({ jwtToken }));
  // `accessToken` may belong to another guest than the known profile.
  if (!profile && accessToken) return null;
  // A change that was saved meanwhile is newer than the response.
  const isOutdated = !accessToken && user.userProfile !== known;
  if (!profile || isOutdated) return user.userProfile;
  void user.cacheUserProfile(profile);
  analyticsModel.setUserDetails(profile);
  return profile;
}

/** Keeps the favourites if the guest has changed them while they loaded. */
async function loadFavorites(user: User, token: string) {
  const known = user.favoriteLocations;
  const [, favorites] = await handle(ApiServices.User.getFavoriteLocations(token));
  if (favorites && user.favoriteLocations === known) user.favoriteLocations = favorites;
}

/**
 * Signs in the remembered guest, unless that needs biometrics. May sign the guest out if the phone
 * can't recognise them.
 */
export async function checkInitialSignIn(user: User) {
  if (skipsBiometrics(user)) await signInSilently(user);
  // Without `mustRecogniseGuest`, a reload keeps the guest signed in.
  else if (user.rootStore.mustRecogniseGuest) await user.forgetUnlessRecognised();
  user.rootStore.mustRecogniseGuest = false;
  if (!user.isLoggedIn) return;
  const profile = await loadProfile(user, true);
  runInAction(() => {
    user.userProfile = profile;
    user.isAuthenticated = true;
  });
}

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
