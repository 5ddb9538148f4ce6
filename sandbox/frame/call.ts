import type { Session } from "../world/session";
import type { World } from "../world/world";

/** What a handler knows of the call that it answers. */
export interface Call {
  method: string;
  path: string;
  /** The values of the path's placeholders. */
  params: Record<string, string>;
  query: Record<string, string>;
  headers: Record<string, string>;
  /** The JSON body; handlers say by its type what they read of it. */
  body: unknown;
  /** Where the caller reaches this server: pictures need whole addresses. */
  origin: string;
  /** The same with the brand, if the caller named one: where the brand's web site begins. */
  site: string;
  session: Session;
  world: World;
}

/** Reads the body as what a service sends; a missing one reads as an empty record. */
export const bodyOf = <Body extends object>(call: Call) => (call.body ?? {}) as Partial<Body>;
