import type { IdentityProvider } from "../platform-util";
import type { StoredTexts } from "./memory-storage";

type SignIn = Awaited<ReturnType<IdentityProvider["authenticateUser"]>>;

const tokenKey = "MEMORY_IDENTITY_TOKEN";

/**
 * The identity provider without its pages. A test says what the guest does on the sign-in page;
 * the provider then remembers them, also when the app starts again on the same texts.
 */
export class MemoryIdentity implements IdentityProvider {
  /** What the sign-in page ends with. A guest who closes it makes it reject. */
  signInPage: (forCreateAccount: boolean) => Promise<Partial<SignIn> & { accessToken: string }> =
    async () => {
      throw new Error("User cancelled");
    };
  /** The remembered guest has to sign in anew. */
  hasExpired = false;

  constructor(private readonly texts: StoredTexts) {}

  createAuthInstance = () => {};

  authenticateUser = async (forCreateAccount = false) => {
    const signIn = await this.signInPage(forCreateAccount);
    this.texts.secure.set(tokenKey, signIn.accessToken);
    this.hasExpired = false;
    return { isNewUser: false, isSocialFlow: false, ...signIn };
  };

  trySilentAuthentication = async () => {
    if (!this.hasExpired) return this.texts.secure.get(tokenKey) ?? null;
    this.texts.secure.delete(tokenKey);
    throw new Error("Interaction_required");
  };

  signOutUser = async () => void this.texts.secure.delete(tokenKey);
  removeAzureAuthUserID = this.signOutUser;
  isUserLoggedIn = () => this.texts.secure.has(tokenKey);
}
