import { createHash } from "node:crypto";
import { bodyOf, type Call } from "../frame/call";
import { Reply } from "../frame/http";
import { issueToken, nextSecret } from "../world/guests";
import type { SignIn } from "../world/sign-ins";

interface TokenRequest {
  grant_type: string;
  client_id: string;
  code: string;
  code_verifier: string;
  redirect_uri: string;
  refresh_token: string;
}

const refusal = (error: string, error_description: string) =>
  new Reply(400, { error, error_description });

/** Exchanges a code or a refresh token for new tokens. Codes and refresh tokens work only once. */
export function issueTokens(call: Call) {
  const request = bodyOf<TokenRequest>(call);
  const { codes, refreshTokens } = call.world.signIns;
  if (request.grant_type === "refresh_token") {
    const signIn = refreshTokens.get(request.refresh_token ?? "");
    refreshTokens.delete(request.refresh_token ?? "");
    return signIn ? tokens(call, signIn) : refusal("invalid_grant", "Please sign in again.");
  }
  if (request.grant_type !== "authorization_code") {
    return refusal("unsupported_grant_type", "Ask with a code or a refresh token.");
  }
  const grant = codes.get(request.code ?? "");
  codes.delete(request.code ?? "");
  const proof = createHash("sha256").update(request.code_verifier ?? "");
  const isRight =
    grant &&
    grant.expires > call.world.clock.now() &&
    grant.clientId === request.client_id &&
    grant.redirectUri === request.redirect_uri &&
    grant.challenge === proof.digest("base64url");
  if (!isRight) return refusal("invalid_grant", "The code is wrong, used or too old.");
  const { guestId, newUser, idp } = grant;
  return tokens(call, { guestId, newUser, idp });
}

function tokens({ world }: Call, signIn: SignIn) {
  const guest = world.guests.get(signIn.guestId);
  if (!guest) return refusal("invalid_grant", "This account is closed.");
  const refreshToken = nextSecret(world);
  world.signIns.refreshTokens.set(refreshToken, { ...signIn, newUser: false });
  return {
    token_type: "Bearer",
    access_token: issueToken(world, guest),
    refresh_token: refreshToken,
    id_token: idToken({
      sub: guest.id,
      oid: guest.id,
      newUser: signIn.newUser,
      isSocialLoginFlow: Boolean(signIn.idp),
      idp: signIn.idp,
    }),
    expires_in: 3600,
  };
}

/** Returns an unsigned token. The services don't accept it as a proof of identity. */
const idToken = (claims: object) =>
  `${[{ alg: "none" }, claims].map((part) => Buffer.from(JSON.stringify(part)).toString("base64url")).join(".")}.`;
