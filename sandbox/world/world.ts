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

/** The data of the services that can change. */
export interface World {
  clock: Clock;
  random: Random;
  /** Returns an id that is unique in this world. */
  nextId(): number;
  sessions: Map<string, Session>;
  guests: Map<string, Guest>;
  /** The ids of guests by their tokens. */
  tokens: Map<string, string>;
  signIns: SignIns;
  orders: Map<string, Order>;
  /** The codes of sold-out dishes and options, by the restaurant's number. */
  soldOut: Map<number, Set<string>>;
  /** Parties on waitlists, by their waitlist id. */
  parties: Map<string, Party>;
  /** Reservations by confirmation number. */
  bookings: Map<string, Booking>;
  /** Wine lockers and gifts, by brand. */
  cellars: Map<ConceptCode, Cellar>;
  /** The ids of guests by the separate tokens that open wine lockers. */
  lockerTokens: Map<string, string>;
  /** Members of the e-mail clubs, as "brand e-mail". */
  clubMembers: Set<string>;
  payments: Payments;
  /** Table checks by brand and code. */
  checks: Map<string, Check>;
  /** Pickup times that a test has marked as full, as `slotKey` writes them. */
  fullSlots: Set<string>;
  /** How many minutes later than chosen orders are ready, because their dishes take longer. */
  extraCookTime: number;
  /** Whether guests of the site can choose when a courier comes. */
  schedulesDeliveries: boolean;
  /** Replaces the default error for an order that is submitted again after it was placed. */
  resubmitError?: { code: string; message: string; status: number };
  /** The e-mails and text messages that the services have sent, the newest last. */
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
    extraCookTime: 0,
    schedulesDeliveries: false,
    mails: [],
  };
  addSampleGuests(world);
  return world;
}
