import ApiServices from "vornix/api/api-services";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import { readJson } from "vornix/foundation/guards/read-json";
import { storageKeys } from "../persistence/storage-keys";
import type { PlatformUtil } from "../platform-util";

const key = storageKeys.APPLE_SIGN_IN_CREDENTIALS;

/** The result of an Apple sign-in on the phone. It may lack the e-mail and the name. */
export interface AppleCredential {
  /** The account's id. */
  user: string;
  email?: string | null;
  fullName?: { givenName?: string | null; familyName?: string | null } | null;
}

const isCredential = (value: unknown): value is AppleCredential =>
  typeof (value as AppleCredential).user === "string";

/** Adds the stored e-mail and name if the credential has no e-mail. */
export async function completeCredential(
  platform: PlatformUtil,
  credential: AppleCredential,
): Promise<AppleCredential> {
  const save = (complete: AppleCredential) =>
    ignoreFailure(platform.saveInSecureStore(key, JSON.stringify(complete)));
  if (credential.email) {
    await save(credential);
    return credential;
  }
  const saved = readJson(await platform.getFromSecureStore(key), isCredential);
  // Another person may have signed in on this phone before.
  if (saved) return saved.user === credential.user ? saved : credential;

  const recovered = await recoverFromOldApp(platform, credential);
  const { email, fullName } = recovered;
  if (email && fullName?.givenName && fullName.familyName) await save(recovered);
  return recovered;
}

/** Reads the e-mail and the name that an old version of the app stored in the key chain. */
export async function recoverFromOldApp(
  platform: PlatformUtil,
  credential: AppleCredential,
): Promise<AppleCredential> {
  const read = async (oldKey: string) => {
    const encrypted = await platform.getFromOldKeyChain(oldKey);
    return encrypted ? ApiServices.User.decryptLegacyEncryptedData(encrypted) : null;
  };
  const { email, fullName } = credential;
  return {
    ...credential,
    email: (await read("userEmailSiwa")) ?? email,
    fullName: {
      givenName: (await read("firstNameSiwa")) ?? fullName?.givenName,
      familyName: (await read("lastNameSiwa")) ?? fullName?.familyName,
    },
  };
}
