import ApiServices from "vornix/api/api-services";
import type { UserProfile } from "vornix/api/types/user-types";
import { ERROR_STRINGS, Errors } from "vornix/foundation/error-texts";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { handle } from "vornix/foundation/handle";
import { attempt } from "./attempt";
import { birthdayParts } from "./birthday";
import { tokenOrSignIn } from "./identity-sign-in";
import type { User } from "./user";

type Edit = (edit: { jwtToken: string | null; payload: object }) => Promise<UserProfile>;

/** Builds the request's data from the latest known profile. */
type Fill = (profile: UserProfile | null) => object;

export async function editName(user: User) {
  const { updatedUserFirstName, userLastName } = user.userProfileModel;
  const fill: Fill = (profile) => ({
    firstName: updatedUserFirstName.trim() || profile?.firstName,
    lastName: userLastName.trim() || profile?.lastName,
    suffix: profile?.suffix,
    salutation: profile?.salutation,
  });
  const emptyForm = emptyingForm(user);
  const failed = userLastName ? Errors.UPDATE_LAST_NAME_FAILED : Errors.UPDATE_FIRST_NAME_FAILED;
  await edit(user, ApiServices.User.updateProfileName, fill, failed);
  emptyForm();
}

export function addPhone(user: User) {
  const fill = phoneOf(user);
  return edit(user, ApiServices.User.addPhoneNumber, fill, Errors.UPDATE_PHONE_NUMBER_FAILED);
}

export function editPhone(user: User) {
  const phone = phoneOf(user);
  const fill: Fill = (profile) => ({ phoneId: profile?.defaultPhone?.phoneId, ...phone(profile) });
  return edit(user, ApiServices.User.updatePhoneNumber, fill, Errors.UPDATE_PHONE_NUMBER_FAILED);
}

function phoneOf({ userProfileModel }: User): Fill {
  const { updatedUserMobileNumber: phonenumber } = userProfileModel;
  return (profile) => ({
    phoneextension: profile?.defaultPhone?.phoneExt,
    phonenumber,
    phoneType: profile?.defaultPhone?.phoneType ?? "Mobile",
    default: "true",
  });
}

export function editEmail(user: User) {
  const { newUserEmailAddress: email, subscrpTransferStatus } = user.userProfileModel;
  const fill = () => ({ confirmemail: email, email, subscrpTransferStatus });
  return edit(user, ApiServices.User.updateEmailAddress, fill, Errors.UPDATE_EMAIL_ADDRESS_FAILED);
}

export async function editPassword(user: User) {
  const { userNewPassword: password, userConfirmPassword: confirmPassword } = user.userProfileModel;
  const changePassword: Edit = async (change) => {
    const profile = await ApiServices.User.updatePassword(change);
    // The next biometric sign-in needs the new password.
    await attempt("save the credentials", user.saveCredentials(profile.login ?? "", password));
    return profile;
  };
  const fill = () => ({ confirmPassword, password });
  const emptyForm = emptyingForm(user);
  await edit(user, changePassword, fill, Errors.UPDATE_PASSWORD_FAILED);
  emptyForm();
}

export async function editBirthday(user: User, source: string) {
  const { userProfileModel, signUpModel } = user;
  const birthday = source === "PROFILE" ? userProfileModel.scheduledDOB : signUpModel.dob;
  const { month = "", day = "", year = "" } = birthdayParts(birthday);
  userProfileModel.userDobDay = day;
  userProfileModel.userDobMonth = month;
  userProfileModel.userDobYear = year;
  const fill = () => ({ dobYear: Number(year), dobMonth: Number(month), dobDay: Number(day) });
  const emptyForm = emptyingForm(user);
  await edit(user, ApiServices.User.updateDob, fill, Errors.UPDATE_DOB_FAILED);
  emptyForm();
}

/** Returns a function that clears the form, unless the guest has opened another one meanwhile. */
function emptyingForm({ userProfileModel }: User) {
  const { openedForms } = userProfileModel;
  return () => {
    if (openedForms === userProfileModel.openedForms) userProfileModel.resetValues();
  };
}

async function edit(user: User, send: Edit, fill: Fill, { message }: Error) {
  const [failure] = await handle(change(user, send, fill));
  if (!failure) return;
  explain(user, failure, message);
  throw failure;
}

async function change(user: User, send: Edit, fill: Fill) {
  const jwtToken = await tokenOrSignIn(user);
  const profile = await user.accountChanges.next(async () => {
    user.userProfile = await send({ jwtToken, payload: fill(user.userProfile) });
    return user.userProfile;
  });
  void ignoreFailure(user.cacheUserProfile(profile));
}

/** Shows a dialog for a failed change, but doesn't reject. */
export async function editPreferredRestaurant(user: User, restaurantNum: string | number) {
  const payload = { restaurantNum, isDefault: true };
  const jwtToken = await tokenOrSignIn(user);
  const [failure] = await handle(
    user.accountChanges.next(async () => {
      user.userProfile = await ApiServices.User.updatePreferredLocation({ jwtToken, payload });
    }),
  );
  if (failure) return explain(user, failure, "Please try again later");
  user.userProfileModel.isChangeLocationModalOpen = false;
  user.rootStore.platformUtil.dispatchEvent("AnalyticsEvent", "SetPreferredLocation", payload);
}

function explain({ rootStore, userProfileModel }: User, failure: unknown, message: string) {
  const title = ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG;
  const dialog = ApiServices.Common.handleUIErrorAndOverride(failure, { title, message });
  rootStore.appMessages.showError(dialog.title, dialog.message, null, {
    okBtnText: "Okay",
    okBtnOnClick: () => userProfileModel.resetModals(),
  });
}
