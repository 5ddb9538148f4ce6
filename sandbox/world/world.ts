import type { Clock } from "../frame/clock";
import type { Random } from "../frame/random";
import { addSampleGuests, type Guest } from "./guests";
import type { Order } from "./orders";
import { createPayments, type Payments } from "./payments";
import type { Session } from "./session";

/** Everything that the services know and that changes with what guests do. */
export interface World {
  clock: Clock;
  random: Random;
  /** A number that nothing else in this world has. */
  nextId(): number;
  sessions: Map<string, Session>;
  guests: Map<string, Guest>;
  /** Guests by the tokens that the sign-in page gave them. */
  tokens: Map<string, string>;
  orders: Map<string, Order>;
  /** Dishes, sizes and options that a restaurant has run out of, by its number. */
  soldOut: Map<number, Set<string>>;
  payments: Payments;
  /** Times that a test has filled up, as `slotKey` names them. */
  fullSlots: Set<string>;
  /** What the services have mailed, the newest last. */
  mails: { to: string; subject: string; link?: string }[];
}

export function createWorld(clock: Clock, random: Random): World {
  let lastId = 1000;
  const world: World = {
    clock,
    random,
    nextId: () => ++lastId,
    sessions: new Map(),
    guests: new Map(),
    tokens: new Map(),
    orders: new Map(),
    soldOut: new Map(),
    payments: createPayments(),
    fullSlots: new Set(),
    mails: [],
  };
  addSampleGuests(world);
  return world;
}
