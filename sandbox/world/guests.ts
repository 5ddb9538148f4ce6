/*
 * Creates the sandbox's guests, checks their passwords and issues their sign-in tokens. All state
 * lives in the given world: guests are stored by id, and tokens point to those ids. Logins are
 * normalized when a guest is stored and again when one is looked up, so both sides compare the
 * same form. The sample guests build on the same functions, and a member must be stored as a guest
 * before past orders are added.
 */
import { createHash } from "node:crypto";
import type { SavedCreditCard, SavedGiftCard } from "vornix/api/types/payment-types";
import { brands, type ConceptCode } from "./brands";
import { addPastOrders } from "./past-orders";
import { restaurantsOf } from "./restaurants";
import { networks, socialAccounts } from "./social-accounts";
import type { World } from "./world";

export interface Guest {
  id: string;
  /** The e-mail address, in lower case. */
  login: string;
  /**
   * A SHA-256 digest of the id and the password, in hex. Changing the id of a stored guest makes
   * the password stop matching.
   */
  passwordHash: string;
  firstName: string;
  lastName: string;
  suffix: string;
  salutation: string;
  phone?: { phoneId: string; phoneNumber: string; phoneExt: string; phoneType: string };
  birthday?: { day: number; month: number; year: number };
  preferredRestaurant?: number;
  favoriteRestaurants: number[];
  favoriteProducts: string[];
  creditCards: SavedCreditCard[];
  /** The cards' balances are in `Payments.giftCards`. */
  giftCards: Omit<SavedGiftCard, "giftCardBalance">[];
  /** Social accounts that sign this guest in, as "type:id". */
  socialAccounts: string[];
  hasWineLocker: boolean;
}

/**
 * The id is part of the input, so two guests with the same password get different hashes.
 */
const hash = (guestId: string, password: string) =>
  createHash("sha256").update(`${guestId} ${password}`).digest("hex");

export const passwordMatches = (guest: Guest, password: string) =>
  guest.passwordHash === hash(guest.id, password);

export function setPassword(guest: Guest, password: string) {
  guest.passwordHash = hash(guest.id, password);
}

/**
 * The given fields replace the empty defaults. The password is split off first, so that the plain
 * text doesn't end up on the guest. Nothing here checks whether the login is taken, and findGuest
 * returns just the first match.
 */
export function addGuest(
  world: World,
  { password, ...given }: Partial<Guest> & { login: string; password: string },
): Guest {
  const id = String(world.nextId());
  const guest: Guest = {
    id,
    passwordHash: hash(id, password),
    firstName: "",
    lastName: "",
    suffix: "",
    salutation: "",
    favoriteRestaurants: [],
    favoriteProducts: [],
    creditCards: [],
    giftCards: [],
    socialAccounts: [],
    hasWineLocker: false,
    ...given,
  };
  guest.login = given.login.trim().toLowerCase();
  world.guests.set(guest.id, guest);
  return guest;
}

/**
 * An undefined login matches nobody, since a stored login is a string.
 */
export const findGuest = (world: World, login: string | undefined) =>
  [...world.guests.values()].find((guest) => guest.login === login?.trim().toLowerCase());

/** Returns a unique random text. */
export const nextSecret = (world: World) =>
  `${world.nextId()}.${Math.floor(world.random() * 2 ** 48).toString(36)}`;

/**
 * Stores the guest's id instead of the guest. Tokens issued earlier stay in place, so a guest can
 * hold several.
 */
export function issueToken(world: World, guest: Guest) {
  const token = nextSecret(world);
  world.tokens.set(token, guest.id);
  return token;
}

/** Adds a guest with saved cards and past orders. The password is "Welcome1!". */
export function addMember(world: World, given: Partial<Guest> & { login: string }) {
  const codes = Object.keys(brands) as ConceptCode[];
  // Takes the restaurant at the same position from each code and drops repeated numbers. Each code
  // needs at least four restaurants, because position 3 is read below.
  const perBrand = (index: number) => [
    ...new Set(codes.map((code) => restaurantsOf(code)[index].number)),
  ];
  const billingAddress = {
    firstName: "Ana",
    lastName: "Ortega",
    address1: "120 Lake Avenue",
    address2: "",
    city: "Orlando",
    state: "FL",
    postalCode: "32801",
    country: "US",
  };
  // The given fields come last, so a caller can replace any of these samples, including the name
  // and the password.
  const member = addGuest(world, {
    password: "Welcome1!",
    firstName: "Ana",
    lastName: "Ortega",
    phone: { phoneId: "p1", phoneNumber: "4075550142", phoneExt: "", phoneType: "Mobile" },
    birthday: { day: 15, month: 3, year: 1990 },
    favoriteRestaurants: [...perBrand(0), ...perBrand(3)],
    creditCards: [
      {
        paymentCardToken: "4444333322221111",
        creditCardType: "VISA",
        expirationMonth: "08",
        expirationYear: "31",
        isDefault: true,
        billingAddress,
      },
      {
        paymentCardToken: "5555444433332222",
        creditCardType: "MASTERCARD",
        expirationMonth: "02",
        expirationYear: "24",
        isDefault: false,
        billingAddress,
      },
    ],
    giftCards: [
      {
        giftCardNumber: "6006491000000025",
        giftCardInfoId: "gc1",
        giftCardName: "Birthday",
      },
    ],
    ...given,
  });
  for (const code of codes) addPastOrders(world, member, restaurantsOf(code)[0]);
}

/** Adds the sample guests of a new world. Their password is "Welcome1!". */
export function addSampleGuests(world: World) {
  // This login is also looked up by cellarOf, which adds a wine locker and a gift for it. Change
  // both together.
  addMember(world, {
    login: "ana@example.com",
    hasWineLocker: true,
    socialAccounts: Object.values(networks).map((network) => `${network}:${socialAccounts[0].id}`),
  });
  // Has no phone, cards, favorites or past orders, unlike the member above.
  addGuest(world, {
    login: "leo@example.com",
    password: "Welcome1!",
    firstName: "Leo",
    lastName: "Park",
  });
}
