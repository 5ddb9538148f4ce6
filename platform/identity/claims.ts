import { fromBase64 } from "vornix/api/encryption/bytes";

/**
 * What the identity provider says of a guest. The signature isn't checked: the token comes from
 * the provider itself, and nothing is granted for what it says.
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
