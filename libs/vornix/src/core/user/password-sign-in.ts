import { runInAction } from "mobx";
import ApiServices from "vornix/api/api-services";
import type { UserProfile } from "vornix/api/types/user-types";
import { Errors } from "vornix/foundation/error-texts";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { handle } from "vornix/foundation/handle";
import { tokenOrSignIn } from "./identity-sign-in";
import type { User } from "./user";

const twentyMinutes = 20 * 60 * 1000;

/** Whether the signed-in guest's session has loaded in the last twenty minutes. */
export const isFreshlySignedIn = (user: User) =>
  user.isLoggedIn && Date.now() - ApiServices.User.lastSessionDetailTimeStamp <= twentyMinutes;

/** Signs in with the e-mail and the password of the sign-in form. */
export async function signInByPassword(user: User) {
  if (isFreshlySignedIn(user)) return finishSignIn(user, user.userProfile);
  if (!(await user.canPerformLogin())) throw Errors.LOGIN_FRAUD_ERROR;
  const login = user.loginModal.email.toLowerCase();
  const { password } = user.loginModal;
  const token = await tokenOrSignIn(user);
  const [failure, profile] = await handle(
    ApiServices.User.loginAndGetUserProfile(login, password, false, token),
  );
  if (failure) {
    await ignoreFailure(user.recordLoginFailureEvent());
    throw failure;
  }
  void ignoreFailure(user.saveCredentials(login, password));
  finishSignIn(user, profile);
}

/** Completes a sign-in. Doesn't wait for the session to load. */
export function finishSignIn(user: User, profile: UserProfile | null | undefined) {
  if (profile) {
    void ignoreFailure(user.cacheUserProfile(profile));
    void ignoreFailure(user.postLogin(profile));
    return;
  }
  runInAction(() => {
    user.loginModal.disableAutoLogin = false;
    user.loginModal.promptBiometricAuth = false;
    user.isAuthenticated = true;
  });
}
