import { storageKeys } from "../persistence/storage-keys";
import type { IdentityProvider } from "../platform-util";
import type { StoredTexts } from "./memory-storage";

type SignIn = Awaited<ReturnType<IdentityProvider["authenticateUser"]>> & {
  /** The account that the phone remembers after the sign-in. */
  userId?: string;
};

const tokenKey = "MEMORY_IDENTITY_TOKEN";

/** An identity provider for tests. Stores the guest's token in `texts`. */
export class MemoryIdentity implements IdentityProvider {
  /** Replaces the sign-in page. By default, the guest closes the page. */
  signInPage: (forCreateAccount: boolean) => Promise<Partial<SignIn> & { accessToken: string }> =
    async () => {
      throw new Error("User cancelled");
    };
  /** The remembered guest has to sign in again. */
  hasExpired = false;
  /** After a restart, this is false until a sign-in, or until the stored token is read. */
  private isKnown = false;

  constructor(private readonly texts: StoredTexts) {}

  createAuthInstance = () => {};

  authenticateUser = async (forCreateAccount = false) => {
    const signIn = await this.signInPage(forCreateAccount);
    this.texts.secure.set(tokenKey, signIn.accessToken);
    this.texts.local.set(storageKeys.AZURE_AUTH_USER_ID, signIn.userId ?? signIn.accessToken);
    this.hasExpired = false;
    this.isKnown = true;
    return { isNewUser: false, isSocialFlow: false, ...signIn };
  };

  trySilentAuthentication = async () => {
    if (this.hasExpired) {
      this.texts.secure.delete(tokenKey);
      this.isKnown = false;
      throw new Error("Interaction required");
    }
    const token = this.texts.secure.get(tokenKey) ?? null;
    this.isKnown = token !== null;
    return token;
  };

  signOutUser = async () => {
    this.texts.secure.delete(tokenKey);
    this.texts.local.delete(storageKeys.AZURE_AUTH_USER_ID);
    this.hasExpired = false;
    this.isKnown = false;
  };
  removeAzureAuthUserID = this.signOutUser;
  isUserLoggedIn = () => this.isKnown;
}
