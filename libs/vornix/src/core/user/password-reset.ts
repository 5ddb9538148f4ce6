import ApiServices from "vornix/api/api-services";
import { ERROR_STRINGS, Errors } from "vornix/foundation/error-texts";
import { handle } from "vornix/foundation/handle";
import { attempt } from "./attempt";
import { loadProfile } from "./profile";
import type { User } from "./user";

const readable = (failure: unknown) =>
  ApiServices.Common.checkAndGetErrorDescription(failure) ?? Errors.RESET_PASSWORD_FAILED;

/** Requests a mail with a link for setting a new password. */
export async function requestReset({ userProfileModel }: User) {
  const form = { login: userProfileModel.resetPasswordEmailAddress };
  const [failure, response] = await handle(ApiServices.User.resetPasswordRequest(form));
  if (failure) throw readable(failure);
  return response;
}

/** Sets the new password; `uid` and `fptoken` come from the link. */
export async function resetPassword(user: User, uid: string, fptoken: string) {
  const { userProfileModel, rootStore } = user;
  const login = userProfileModel.resetPasswordEmailAddress;
  const password = userProfileModel.resetPasswordNewPassword;
  const confirmPassword = userProfileModel.resetPasswordConfirmNewPassword;
  const form = { login, password, confirmPassword, uid, fptoken };
  const [failure] = await handle(ApiServices.User.resetPassword(form));
  if (failure) {
    const error = readable(failure);
    rootStore.appMessages.showError(ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG, error.message);
    throw error;
  }
  // The password is changed now, so later failures are only logged.
  if (login) await attempt("save the credentials", user.saveCredentials(login, password));
  const profile = await attempt("load the profile", loadProfile(user));
  if (profile) await attempt("load the session", user.postLogin(profile));
}
