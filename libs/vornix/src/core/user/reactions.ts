import { reaction } from "mobx";
import { handle } from "vornix/foundation/handle";
import { ActiveInputField } from "../account/active-input-field";
import type { User } from "./user";

/** What follows by itself when the guest's state changes. */
export function userReactions(user: User) {
  const { loginModal, userProfileModel, joinEclubModel, analyticsModel, rootStore } = user;
  const { platformUtil, common } = rootStore;
  return [
    reaction(
      () => loginModal.disableAutoLogin,
      (disabled) =>
        void handle(platformUtil.saveInSecureStore("DISABLE_AUTO_LOGIN", String(disabled))),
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
    reaction(
      () => user.isLoggedIn,
      (isLoggedIn) => {
        if (!isLoggedIn && user.userProfile) showSessionExpired(user);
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

function showSessionExpired({ rootStore }: User) {
  rootStore.appMessages.showError(
    "Session Expired",
    "Your session has expired due to an extended period of inactivity.",
    null,
    {
      undismissible: true,
      okBtnText: "Ok",
      okBtnOnClick: () => void handle(rootStore.reloadApp()),
    },
  );
}
