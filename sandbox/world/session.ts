import type { ConceptCode } from "./brands";
import type { Order } from "./orders";
import type { World } from "./world";

/** One visit to the services of a brand, held together by the cookie. */
export interface Session {
  id: string;
  brand: ConceptCode;
  /** The guest that signed in with a password; a token names the guest call by call. */
  guestId?: string;
  orderId?: string;
}

const SESSION_COOKIE = "JSESSIONID";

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

export function startOrder(world: World, session: Session, given: Partial<Order> = {}): Order {
  const order: Order = {
    id: `o${world.nextId()}`,
    brand: session.brand,
    type: 0,
    lines: [],
    asap: false,
    hasBag: false,
    scheduled: false,
    ...given,
  };
  world.orders.set(order.id, order);
  session.orderId = order.id;
  return order;
}

/**
 * The order that a session is about. A signed-in guest finds an unfinished one again, on another
 * phone or after a restart as well, unless they have just begun one for a table. A filled cart that
 * they sign in with takes the place of that one.
 */
export function openOrder(world: World, session: Session, guestId?: string): Order | undefined {
  const isUnfinished = (order: Order) =>
    guestId !== undefined &&
    order.guestId === guestId &&
    order.brand === session.brand &&
    !order.placed &&
    !order.isReplaced &&
    order.lines.length > 0;
  const unfinished = () => [...world.orders.values()].filter(isUnfinished);
  const own = session.orderId ? world.orders.get(session.orderId) : undefined;
  if (own && !own.placed) {
    if (guestId && own.guestId !== guestId) {
      if (own.lines.length) for (const former of unfinished()) former.isReplaced = true;
      own.guestId = guestId;
    }
    if (own.lines.length || !guestId || own.type === 5) return own;
  }
  const kept = unfinished().at(-1);
  if (kept) session.orderId = kept.id;
  return kept ?? (own?.placed ? undefined : own);
}
