import ApiServices from "vornix/api/api-services";
import type { UserProfile } from "vornix/api/types/user-types";
import { ERROR_STRINGS, Errors } from "vornix/foundation/error-texts";
import { handle } from "vornix/foundation/handle";
import { PlatformType } from "vornix/foundation/platform-type";
import { attempt } from "./attempt";
import { birthdayParts } from "./birthday";
import type { User } from "./user";

/* Changes of the guest's account. Each sends what its form holds, and gets the whole new profile. */

type Edit = (edit: { jwtToken: string | null; payload: object }) => Promise<UserProfile>;

export async function editName(user: User) {
  const { userProfile, userProfileModel } = user;
  const payload = {
    firstName: userProfileModel.updatedUserFirstName || userProfile?.firstName,
    lastName: userProfileModel.userLastName || userProfile?.lastName,
    suffix: userProfile?.suffix,
    salutation: userProfile?.salutation,
  };
  await edit(user, ApiServices.User.updateProfileName, payload, Errors.UPDATE_FIRST_NAME_FAILED);
  userProfileModel.resetValues();
}

export function addPhone(user: User) {
  return edit(
    user,
    ApiServices.User.addPhoneNumber,
    phoneOf(user),
    Errors.UPDATE_PHONE_NUMBER_FAILED,
  );
}

export function editPhone(user: User) {
  const payload = { phoneId: user.userProfile?.defaultPhone?.phoneId, ...phoneOf(user) };
  return edit(user, ApiServices.User.updatePhoneNumber, payload, Errors.UPDATE_PHONE_NUMBER_FAILED);
}

const phoneOf = ({ userProfile, userProfileModel }: User) => ({
  phoneextension: userProfile?.defaultPhone?.phoneExt,
  phonenumber: userProfileModel.updatedUserMobileNumber,
  phoneType: userProfile?.defaultPhone?.phoneType ?? "Mobile",
  default: "true",
});

export function editEmail(user: User) {
  const { newUserEmailAddress, subscrpTransferStatus } = user.userProfileModel;
  const payload = {
    confirmemail: newUserEmailAddress,
    email: newUserEmailAddress,
    subscrpTransferStatus,
  };
  return edit(
    user,
    ApiServices.User.updateEmailAddress,
    payload,
    Errors.UPDATE_EMAIL_ADDRESS_FAILED,
  );
}

export async function editPassword(user: User) {
  const { userProfileModel } = user;
  const { userNewPassword: password, userConfirmPassword: confirmPassword } = userProfileModel;
  const changePassword: Edit = async (change) => {
    const profile = await ApiServices.User.updatePassword(change);
    // The next sign-in by fingerprint uses the new one.
    await attempt("save the credentials", user.saveCredentials(profile.login ?? "", password));
    return profile;
  };
  await edit(user, changePassword, { confirmPassword, password }, Errors.UPDATE_PASSWORD_FAILED);
  userProfileModel.resetValues();
}

export async function editBirthday(user: User, source: string) {
  const { userProfileModel, signUpModel } = user;
  const birthday = source === "PROFILE" ? userProfileModel.scheduledDOB : signUpModel.dob;
  const { month = "", day = "", year = "" } = birthdayParts(birthday);
  userProfileModel.userDobDay = day;
  userProfileModel.userDobMonth = month;
  userProfileModel.userDobYear = year;
  const payload = { dobYear: Number(year), dobMonth: Number(month), dobDay: Number(day) };
  await edit(user, ApiServices.User.updateDob, payload, Errors.UPDATE_DOB_FAILED);
  userProfileModel.resetValues();
}

async function edit(user: User, send: Edit, payload: object, { message }: Error) {
  const jwtToken = await user.ensureAuth();
  const [failure, profile] = await handle(send({ jwtToken, payload }));
  if (failure) {
    explain(user, failure, message);
    throw failure;
  }
  user.userProfile = profile;
  void handle(user.cacheUserProfile(profile));
}

/** Never rejects: the confirmation of a new account goes on without it. */
export async function editPreferredRestaurant(user: User, restaurantNum: string | number) {
  const payload = { restaurantNum, isDefault: true };
  const jwtToken = await user.ensureAuth();
  const [failure, profile] = await handle(
    ApiServices.User.updatePreferredLocation({ jwtToken, payload }),
  );
  if (failure) return explain(user, failure, "Please try again later");
  user.userProfile = profile;
  user.userProfileModel.isChangeLocationModalOpen = false;
  user.rootStore.platformUtil.dispatchEvent("AnalyticsEvent", "SetPreferredLocation", payload);
}

function explain({ rootStore, userProfileModel }: User, failure: unknown, message: string) {
  const title = ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG;
  const dialog = ApiServices.Common.handleUIErrorAndOverride(failure, { title, message });
  const isApp = rootStore.platformUtil.PLATFORM_TYPE === PlatformType.APP;
  const options = isApp
    ? { okBtnText: "Home", okBtnOnClick: () => void handle(rootStore.reloadApp()) }
    : { okBtnText: "Okay", okBtnOnClick: () => userProfileModel.resetModals() };
  rootStore.appMessages.showError(dialog.title, dialog.message, null, options);
}
