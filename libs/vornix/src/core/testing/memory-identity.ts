import { storageKeys } from "../persistence/storage-keys";
import type { IdentityProvider } from "../platform-util";
import type { StoredTexts } from "./memory-storage";

type SignIn = Awaited<ReturnType<IdentityProvider["authenticateUser"]>> & {
  /** The account that the phone then remembers. */
  userId?: string;
};

const tokenKey = "MEMORY_IDENTITY_TOKEN";

/**
 * An identity provider without its pages. A test decides what the guest does on the sign-in page.
 * The provider then remembers them, also after a restart with the same texts.
 */
export class MemoryIdentity implements IdentityProvider {
  /** What the sign-in page returns. It rejects if the guest closes the page. */
  signInPage: (forCreateAccount: boolean) => Promise<Partial<SignIn> & { accessToken: string }> =
    async () => {
      throw new Error("User cancelled");
    };
  /** The remembered guest has to sign in again. */
  hasExpired = false;
  /** Like the real provider, it knows a guest of an earlier run only after a silent sign-in. */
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
