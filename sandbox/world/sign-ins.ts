import type { SocialAccount } from "./social-accounts";

/** What the sign-in page tells the app of a guest. */
export interface SignIn {
  guestId: string;
  /** The guest has just created the account. */
  newUser: boolean;
  /** The social network that vouched for the guest. */
  idp?: string;
}

/** A code that the app exchanges for tokens, once, and only the app that asked for it. */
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
