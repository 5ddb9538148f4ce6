import type { ConceptCode } from "./brands";
import type { World } from "./world";

/** One visit to the services of a brand, held together by the cookie. */
export interface Session {
  id: string;
  brand: ConceptCode;
  /** The guest that signed in; absent while the visitor is unknown. */
  guestId?: string;
}

export const SESSION_COOKIE = "JSESSIONID";

/** Finds the session that a cookie names. A caller without one gets a new one, with its cookie. */
export function openSession(world: World, brand: ConceptCode, cookies: string | undefined) {
  const known = new RegExp(`(?:^|; *)${SESSION_COOKIE}=([\\w-]+)`).exec(cookies ?? "")?.[1];
  const id = known ?? `${world.nextId()}-${Math.floor(world.random() * 2 ** 32).toString(36)}`;
  const key = `${brand} ${id}`;
  let session = world.sessions.get(key);
  if (!session) {
    session = { id, brand };
    world.sessions.set(key, session);
  }
  return { session, cookie: known ? undefined : `${SESSION_COOKIE}=${id}; Path=/; SameSite=Lax` };
}
