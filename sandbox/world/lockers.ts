/*
 * Keeps the wine lockers and gifts of each brand in the world, and fills them with samples on
 * first use. Small local builders make the bottles, lockers and owners, and draw their ids from
 * the world's counter. If the sample member exists by then, she also gets a locker of her own and
 * a gift that awaits an answer. The finished cellar is stored, so later calls return the same
 * objects and changes to them last.
 */
import type { ConceptCode } from "./brands";
import { findGuest, type Guest } from "./guests";
import { restaurantsOf } from "./restaurants";
import type { World } from "./world";

export interface Bottle {
  id: number;
  wine: string;
  /**
   * In milliseconds, on the world's clock.
   */
  addedAt: number;
  addStatus: "Confirmed" | "Pending" | "Denied";
  /**
   * A consumed bottle can stay in the locker's list with this flag set, as one of the samples
   * does.
   */
  consumed?: boolean;
}

export interface KeyHolder {
  userID: string;
  firstName: string;
  lastName: string;
  email: string;
}

/** A guest's wine locker at a restaurant. */
export interface Locker {
  id: number;
  name: string;
  restaurant: number;
  isPublic: boolean;
  owner: KeyHolder;
  keyHolders: KeyHolder[];
  bottles: Bottle[];
}

export interface Gift {
  id: number;
  /**
   * Refers to the sender's locker itself, so later changes to that locker show here too.
   */
  from: Locker;
  toEmail: string;
  toLocker?: number;
  recipient: { firstName: string; lastName: string };
  message: string;
  bottles: Bottle[];
  sentAt: number;
  status: "Originated" | "Accepted" | "Declined";
}

export interface Cellar {
  lockers: Locker[];
  gifts: Gift[];
}

/**
 * Picks just these four fields, which keeps the password hash and the cards out of the locker. The
 * names are copied, so renaming the guest later doesn't change them here.
 */
const asKeyHolder = ({ id, firstName, lastName, login }: Guest): KeyHolder => ({
  userID: id,
  firstName,
  lastName,
  email: login,
});

const DAY = 86_400_000;

/** Returns a brand's lockers and gifts. The first call creates samples. */
export function cellarOf(world: World, brand: ConceptCode): Cellar {
  const known = world.cellars.get(brand);
  if (known) return known;
  const now = world.clock.now();
  // Spaces the dates nine days apart: the first bottle was added 20 days ago, the second 29 and
  // the third 38.
  const bottles = (...wines: string[]): Bottle[] =>
    wines.map((wine, index) => ({
      id: world.nextId(),
      wine,
      addedAt: now - (20 + index * 9) * DAY,
      addStatus: "Confirmed",
    }));
  const locker = (name: string, owner: KeyHolder, place: number, held: Bottle[]): Locker => ({
    id: world.nextId(),
    name,
    owner,
    bottles: held,
    keyHolders: [],
    isPublic: true,
    restaurant: restaurantsOf(brand)[place].number,
  });
  // Makes up a person who isn't stored among the world's guests, so findGuest won't find the
  // address.
  const regular = (firstName: string, lastName: string): KeyHolder => ({
    userID: String(world.nextId()),
    firstName,
    lastName,
    email: `${firstName.toLowerCase()}@example.com`,
  });
  const cellar: Cellar = {
    gifts: [],
    lockers: [
      locker("The Long Table", regular("Marta", "Lind"), 0, bottles("7001", "7010", "7016")),
      locker("Sunday Reds", regular("Oscar", "Bell"), 0, bottles("7003", "7023")),
      locker("Bubbles", regular("Priya", "Nair"), 1, bottles("7013", "7019")),
    ],
  };
  // Guests must be in the world before a brand's first call. If she is added later, the stored
  // cellar stays without her locker and gift.
  const ana = findGuest(world, "ana@example.com");
  if (ana) {
    const own = locker(
      "Ana's Locker",
      asKeyHolder(ana),
      0,
      bottles("7001", "7001", "7004", "7012", "7016"),
    );
    own.isPublic = false;
    own.keyHolders = [regular("Tomas", "Ortega")];
    own.bottles[4].consumed = true;
    cellar.lockers.push(own);
    // The first locker in the list, "The Long Table", is the sender. Reordering the samples
    // changes who sends the gift.
    const [friend] = cellar.lockers;
    cellar.gifts.push({
      id: world.nextId(),
      from: friend,
      toEmail: ana.login,
      sentAt: now - 3 * DAY,
      recipient: { firstName: ana.firstName, lastName: ana.lastName },
      message: "Thank you for a lovely evening!",
      bottles: bottles("7013"),
      status: "Originated",
    });
  }
  // Stored by code, so PQ and PQC have separate cellars although they share a brand.
  world.cellars.set(brand, cellar);
  return cellar;
}
