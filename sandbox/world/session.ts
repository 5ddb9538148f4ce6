import type { ConceptCode } from "./brands";
import type { Order } from "./orders";
import type { World } from "./world";

/** A caller's session with the services of one brand, identified by the cookie. */
export interface Session {
  id: string;
  brand: ConceptCode;
  /** The guest that is logged in to the session. A call's access token takes precedence. */
  guestId?: string;
  orderId?: string;
}

const SESSION_COOKIE = "JSESSIONID";

/**
 * Returns the session that the cookie names, or a new one. `cookie` is set if the caller has none
 * yet.
 */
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
 * Returns the session's order. Signed-in guests with an empty cart can get an earlier, unfinished
 * order back.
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
