import type { SocialAccount } from "./social-accounts";

/** The result of a sign-in, which the id token contains. */
export interface SignIn {
  guestId: string;
  /** True if the guest has just created the account. */
  newUser: boolean;
  /** The social network through which the guest has signed in. */
  idp?: string;
}

/**
 * A code that the app exchanges for tokens. It works once, and only for the app that requested it.
 */
interface CodeGrant extends SignIn {
  clientId: string;
  redirectUri: string;
  challenge: string;
  expires: number;
}

export interface SignIns {
  codes: Map<string, CodeGrant>;
  refreshTokens: Map<string, SignIn>;
  socialTokens: Map<string, SocialAccount>;
}
