import type { Session } from "../world/session";
import type { World } from "../world/world";

/** A parsed request with its session, as handlers get it. */
export interface Call {
  method: string;
  path: string;
  /** The values of the path's placeholders. */
  params: Record<string, string>;
  query: Record<string, string>;
  headers: Record<string, string>;
  /** `bodyOf` gives it a type. */
  body: unknown;
  /** The server's origin as the caller sees it. */
  origin: string;
  /** The base URL of the brand's web site. */
  site: string;
  session: Session;
  world: World;
}

/** Returns the body with the given type, or an empty object if there is none. */
export const bodyOf = <Body extends object>(call: Call) => (call.body ?? {}) as Partial<Body>;
