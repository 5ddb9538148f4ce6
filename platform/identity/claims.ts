import { fromBase64 } from "vornix/api/encryption/bytes";

/**
 * Claims of the ID token. The signature isn't checked, because the token comes directly from the
 * provider.
 */
interface Claims {
  sub: string;
  oid?: string;
  newUser?: boolean;
  isSocialLoginFlow?: boolean;
  /** The social provider that the guest signed in with. */
  idp?: string;
}

export function readClaims(idToken: string): Claims {
  const [, body = ""] = idToken.split(".");
  const text = body.replace(/-/g, "+").replace(/_/g, "/");
  return JSON.parse(new TextDecoder().decode(fromBase64(text)));
}
