import ApiServices from "vornix/api/api-services";
import { SocialMediaType, type SocialProfile } from "vornix/api/types/user-types";
import { ERROR_STRINGS, Errors } from "vornix/foundation/error-texts";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { handle } from "vornix/foundation/handle";
import { storageKeys } from "../persistence/storage-keys";
import { type AppleCredential, completeCredential } from "./apple-credential";
import { attempt } from "./attempt";
import { tokenOrSignIn } from "./identity-sign-in";
import { finishSignIn, isFreshlySignedIn } from "./password-sign-in";
import type { User } from "./user";

/** Signs in with a social account. If it isn't registered, fills in the sign-up form. */
export async function signInSocially(user: User) {
  if (isFreshlySignedIn(user)) return finishSignIn(user, user.userProfile);
  const { socialUID, email } = user.loginModal;
  const token = await tokenOrSignIn(user);
  const [failure, profile] = await handle(
    ApiServices.User.socialLoginAndGetUserProfile(socialUID, email.toLowerCase(), false, token),
  );
  if (failure) {
    if (profileStatusOf(failure) === "The account is not registered") {
      fillSignUp(user);
    }
    throw failure;
  }
  await saveSocialCredentials(user);
  finishSignIn(user, profile);
}

const profileStatusOf = (failure: unknown) =>
  (failure as { response?: { data?: { profileStatus?: string } } }).response?.data?.profileStatus;

/** Doesn't reject, because the guest is already signed in. */
const saveSocialCredentials = (user: User) => {
  const { email, socialUID, socialMediaType } = user.loginModal;
  const save = user.saveCredentials(email, socialUID, socialMediaType);
  return attempt("save the credentials", save);
};

export async function signInWithApple(user: User, given: AppleCredential) {
  const credential = await completeCredential(user.rootStore.platformUtil, given);
  return signInAs(user, {
    id: credential.user,
    type: SocialMediaType.APPLE,
    email: credential.email ?? undefined,
    firstName: credential.fullName?.givenName ?? undefined,
    lastName: credential.fullName?.familyName ?? undefined,
    picture: {},
  });
}

export const signInWithGoogle = async (user: User, accessToken: string) =>
  signInAs(user, await ApiServices.User.getGoogleUserInfo(accessToken));

export const signInWithFacebook = async (user: User, accessToken: string) =>
  signInAs(user, await ApiServices.User.getFacebookUserInfo(accessToken));

function signInAs(user: User, profile: SocialProfile) {
  const { loginModal } = user;
  loginModal.socialUID = profile.id ?? "";
  loginModal.email = profile.email ?? "";
  loginModal.socialMediaType = profile.type;
  loginModal.socialProfile = profile;
  return signInSocially(user);
}

/** Fills in the sign-up form from the guest's social profile. */
export function fillSignUp({ loginModal, signUpModel }: User) {
  const { socialProfile, socialMediaType: mediaType, socialUID } = loginModal;
  const { firstName = "", lastName = "", email = "" } = socialProfile ?? {};
  signUpModel.firstName = firstName.trim();
  signUpModel.lastName = lastName.trim();
  signUpModel.email = email;
  signUpModel.socialLinkData = { email, mediaType, socialUID };
}

/** Links the social account to the guest's existing account, and signs in. */
export async function linkSocialAccount(user: User) {
  const { loginModal } = user;
  const saved = await user.getSavedCredentials();
  const isAppleGuest = saved?.socialMediaType === SocialMediaType.APPLE;
  const login = isAppleGuest ? saved.username : loginModal.email.toLowerCase();
  const password = isAppleGuest ? saved.password : loginModal.password;

  const token = await tokenOrSignIn(user);
  const [refusal, profile] = await handle(
    ApiServices.User.loginAndGetUserProfile(login, password, false, token),
  );
  if (refusal) throw readableRefusal(refusal);

  const { email, socialUID, socialMediaType = "" } = loginModal;
  const [linkFailure, response] = await handle(
    ApiServices.User.performSocialLink(email, socialUID, socialMediaType),
  );
  if (!response?.response) loginModal.socialProfile = null;
  if (linkFailure) throw readableRefusal(linkFailure);
  if (!response.response) return;
  await saveSocialCredentials(user);
  finishSignIn(user, profile);
}

const readableRefusal = (refusal: unknown) =>
  ApiServices.Common.checkAndGetErrorDescription(refusal) ?? Errors.SOCIAL_LINK_FAILED;

export async function linkOrExplain(user: User) {
  const { platformUtil, appMessages } = user.rootStore;
  const [failure] = await handle(linkSocialAccount(user));
  if (!failure) return;
  if (!user.hasEnrolledBiometrics) {
    await ignoreFailure(platformUtil.deleteFromSecureStore(storageKeys.APP_CRDS));
  }
  appMessages.showError(ERROR_STRINGS.SORRY_SOMETHING_WENT_WRONG, failure.message, null, {
    okBtnText: "Okay",
    okBtnOnClick: () => void ignoreFailure(ApiServices.User.logout()),
  });
  throw failure;
}

/** Opens the page that creates an account from a social one. */
export function openSocialRegistration(
  { rootStore }: User,
  { _profile: profile }: { _profile: SocialProfile },
) {
  const names = rootStore.isMobile
    ? ["regSocialUID", "regSocialFirstName", "regSocialLastName", "regSocialEmailId"]
    : ["socialUid", "socialFirstName", "socialLastName", "socialEmailId"];
  const values = [profile.id, profile.firstName, profile.lastName, profile.email];
  const query = names.map((name, index) => `${name}=${encodeURIComponent(values[index] ?? "")}`);
  rootStore.refreshInProgress = true;
  rootStore.platformUtil.redirectToURL(`/customer-service/social-registration?${query.join("&")}`);
}
