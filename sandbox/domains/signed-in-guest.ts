import type { Call } from "../frame/call";
import { apiFailure, type Reply } from "../frame/http";
import type { Guest } from "../world/guests";

/** Returns the signed-in guest, identified by the access token or else by the session. */
export function guestOf({ headers, session, world }: Call): Guest | undefined {
  const token = /^Bearer (\S+)$/.exec(headers.authorization ?? "")?.[1];
  const id = (token && world.tokens.get(token)) ?? session.guestId;
  return id ? world.guests.get(id) : undefined;
}

/** Returns an error if no guest is signed in. */
export const signedIn =
  (handler: (call: Call, guest: Guest) => unknown) =>
  (call: Call): unknown => {
    const guest = guestOf(call);
    return guest ? handler(call, guest) : notSignedIn();
  };

const notSignedIn = (): Reply => apiFailure(401, "UNAUTHORIZED", "Please sign in.");
