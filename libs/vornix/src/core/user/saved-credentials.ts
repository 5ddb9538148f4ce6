import ApiServices from "vornix/api/api-services";
import type { SocialMediaType } from "vornix/api/types/user-types";
import { Errors } from "vornix/foundation/error-texts";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { readJson } from "vornix/foundation/guards/read-json";
import { storageKeys } from "../persistence/storage-keys";
import type { PlatformUtil } from "../platform-util";
import type { User } from "./user";

export interface SavedCredentials {
  /** The password, or the id of a social account. */
  password: string;
  username: string;
  socialMediaType?: SocialMediaType;
}

const isCredentials = (value: unknown): value is SavedCredentials => {
  const { username, password } = value as Partial<SavedCredentials>;
  return typeof username === "string" && typeof password === "string";
};

export async function readCredentials(platform: PlatformUtil) {
  if (!(await platform.isSecureStoreAvailable())) return null;
  return readJson(await platform.getFromSecureStore(storageKeys.APP_CRDS), isCredentials);
}

export async function writeCredentials(
  platform: PlatformUtil,
  username: string,
  password: string,
  socialMediaType?: SocialMediaType | null,
) {
  if (!(await platform.isSecureStoreAvailable())) return;
  const credentials: SavedCredentials = { password, username };
  if (socialMediaType) credentials.socialMediaType = socialMediaType;
  await platform.saveInSecureStore(storageKeys.APP_CRDS, JSON.stringify(credentials));
}

/** Signs in with the saved credentials. */
export async function signInAgain(user: User) {
  const { loginModal } = user;
  const saved = await readCredentials(user.rootStore.platformUtil);
  if (!saved) throw Errors.NO_SAVED_CREDENTIALS;
  loginModal.promptBiometricAuth = false;
  loginModal.email = saved.username;
  if (!saved.socialMediaType) {
    loginModal.password = saved.password;
    return user.loginAndGetUserProfile();
  }
  loginModal.socialUID = saved.password;
  loginModal.socialMediaType = saved.socialMediaType;
  return user.socialLogin();
}

/** Starts a new session with the saved credentials. Ignores failures. */
export async function replayCredentials(user: User) {
  const saved = await readCredentials(user.rootStore.platformUtil);
  if (!saved || user.loginModal.disableAutoLogin) return;
  const { username, password, socialMediaType } = saved;
  await ignoreFailure(ApiServices.User.logout());
  await ignoreFailure(
    socialMediaType
      ? ApiServices.User.socialLogin(password, username)
      : ApiServices.User.login(username, password),
  );
}
