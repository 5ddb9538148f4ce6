import type { Clock } from "../frame/clock";
import type { Random } from "../frame/random";
import type { ConceptCode } from "./brands";
import type { Check } from "./checks";
import { addSampleGuests, type Guest } from "./guests";
import type { Cellar } from "./lockers";
import type { Order } from "./orders";
import { createPayments, type Payments } from "./payments";
import type { Session } from "./session";
import type { SignIns } from "./sign-ins";
import type { Booking, Party } from "./tables";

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
  /** What the sign-in pages have handed out. */
  signIns: SignIns;
  orders: Map<string, Order>;
  /** The codes of dishes, and the ids of options, that a restaurant has run out of, by its number. */
  soldOut: Map<number, Set<string>>;
  /** Parties on waitlists, by their waitlist id. */
  parties: Map<string, Party>;
  /** Tables that are booked, by confirmation number. */
  bookings: Map<string, Booking>;
  /** Wine lockers by brand. */
  cellars: Map<ConceptCode, Cellar>;
  /** Guests by the tokens with which they open their lockers; nothing else knows these. */
  lockerTokens: Map<string, string>;
  /** Members of the e-mail clubs, as "brand e-mail". */
  clubMembers: Set<string>;
  payments: Payments;
  /** Table checks by brand and code. */
  checks: Map<string, Check>;
  /** Times that a test has filled up, as `slotKey` names them. */
  fullSlots: Set<string>;
  /**
   * Nobody promises what becomes of an order's second copy. With a refusal here, the service knows no
   * request's tag, and says this to every copy of a placed order.
   */
  copyRefusal?: { code: string; message: string; status: number };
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
    signIns: { codes: new Map(), refreshTokens: new Map(), socialTokens: new Map() },
    orders: new Map(),
    soldOut: new Map(),
    parties: new Map(),
    bookings: new Map(),
    cellars: new Map(),
    lockerTokens: new Map(),
    clubMembers: new Set(),
    payments: createPayments(),
    checks: new Map(),
    fullSlots: new Set(),
    mails: [],
  };
  addSampleGuests(world);
  return world;
}
