import { reaction } from "mobx";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { inBackground } from "vornix/foundation/guards/in-background";
import { oneAtATime } from "vornix/foundation/guards/one-at-a-time";
import { ActiveInputField } from "../account/active-input-field";
import { untilAllClosed } from "../messages/until-closed";
import { storageKeys } from "../persistence/storage-keys";
import { forgetAccount } from "./sign-out";
import type { User } from "./user";

export function userReactions(user: User) {
  const { loginModal, userProfileModel, joinEclubModel, analyticsModel, rootStore } = user;
  const { platformUtil, common } = rootStore;
  const checkSession = oneAtATime(() => user.refreshSessionDetails());
  let known = user.userProfile?.userId;
  return [
    reaction(
      () => loginModal.disableAutoLogin,
      (disabled) =>
        void ignoreFailure(
          platformUtil.saveInSecureStore(storageKeys.DISABLE_AUTO_LOGIN, String(disabled)),
        ),
    ),
    reaction(
      () => common.appAttributes,
      (attributes) => {
        if (!attributes) return;
        analyticsModel.setAppAttributes(attributes);
        userProfileModel.setAppAttributes(attributes);
        joinEclubModel.setAppAttributes(attributes);
      },
    ),
    // Checks the session after a status 401: the guest may have signed out on another device.
    reaction(
      () => rootStore.network.unauthorizedCount,
      () => user.isLoggedIn && inBackground(checkSession()),
    ),
    reaction(
      () => user.isLoggedIn,
      (isLoggedIn) => {
        if (!isLoggedIn && user.userProfile) inBackground(showSessionExpired(user));
      },
    ),
    reaction(
      () => user.userProfile?.userId,
      (guest) => {
        if (guest && known && guest !== known) void user.changeGuest();
        known = guest ?? known;
      },
    ),
    reaction(
      () => [user.isLoggedIn, user.userProfile],
      () => {
        if (!user.isLoggedIn) return;
        userProfileModel.setPreferredRestaurantDetails(user.userProfile?.preferredRestaurantList);
      },
    ),
    reaction(
      () => userProfileModel.activeInputField,
      (field) => {
        if (field === null) return;
        const name = `change ${ActiveInputField[field]} | open modal`;
        platformUtil.dispatchEvent("AnalyticsEvent", name, {});
      },
    ),
  ];
}

async function showSessionExpired(user: User) {
  void forgetAccount(user);
  const { appMessages } = user.rootStore;
  const text = "Your session has expired due to an extended period of inactivity.";
  let isRead = false;
  const okBtnOnClick = () => {
    isRead = true;
  };
  const options = { undismissible: true, okBtnText: "Ok", okBtnOnClick };
  // Another dialog may replace this one, or wait for it. Forgetting the guest would drop both.
  while (!isRead) {
    appMessages.showError("Session Expired", text, null, options);
    await untilAllClosed(appMessages);
  }
  await user.forgetGuest();
}
