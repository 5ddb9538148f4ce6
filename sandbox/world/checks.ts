import type { PaymentGroup } from "vornix/api/types/order-types";
import type { ConceptCode } from "./brands";
import { findRestaurant, restaurantsOf } from "./restaurants";
import type { World } from "./world";

interface CheckLine {
  name: string;
  /** The price of a single item, in cents. */
  price: number;
  quantity: number;
  options?: { name: string; price: number }[];
}

export interface Check {
  /** Without hyphens. */
  code: string;
  number: number;
  restaurant: number;
  table: number;
  openedAt: number;
  lines: CheckLine[];
  coupon?: string;
  payments: PaymentGroup[];
  closed?: boolean;
}

export const withoutHyphens = (code: string) => code.replace(/-/g, "");

const sampleLines: CheckLine[] = [
  { name: "Crispy Calamari", price: 1199, quantity: 1 },
  {
    name: "Center-Cut Sirloin",
    price: 1999,
    quantity: 2,
    options: [
      { name: "Medium rare", price: 0 },
      { name: "Garlic butter", price: 149 },
    ],
  },
  { name: "Iced Tea", price: 329, quantity: 2 },
  { name: "Tiramisu", price: 899, quantity: 1 },
];

const day = 24 * 60 * 60_000;

/**
 * A paid check that the web site's receipt search finds: $75.46, plus a tip of $12, on a card that
 * ends in 1111.
 */
export const paidCheck = "100200300004";

const paidLines: CheckLine[] = [
  { name: "Crispy Calamari", price: 1199, quantity: 1 },
  {
    name: "Center-Cut Sirloin",
    price: 1999,
    quantity: 2,
    options: [
      { name: "Medium rare", price: 0 },
      { name: "Extra", price: 149 },
      { name: "Garlic butter", price: 0 },
    ],
  },
  { name: "VoZe See Server", price: 0, quantity: 1 },
  { name: "D Iced Tea", price: 329, quantity: 2 },
  { name: "TG Tiramisu*", price: 899, quantity: 1 },
];

/** Sample checks by their codes. */
const samples: Record<string, Partial<Check>> = {
  "100200300001": { table: 14 },
  "100200300002": {
    table: 15,
    payments: [
      { paymentMethod: "creditCard", creditCardType: "VISA", amount: 71.95, tipAmount: 12 },
    ],
  },
  "100200300003": { table: 16, closed: true },
  [paidCheck]: {
    table: 18,
    lines: paidLines,
    payments: [
      { paymentMethod: "creditCard", creditCardType: "VISA", amount: 75.46, tipAmount: 12 },
    ],
  },
  // A code that the phone scans at the table.
  table0014sandbox0001: { table: 21 },
};

/** True for codes that each open a new check. */
const isFreshCode = (code: string) => /^1002004\d{5}$/.test(code);

const sampleOf = (code: string) => {
  if (Object.hasOwn(samples, code)) return samples[code];
  return isFreshCode(code) ? { table: 17 } : undefined;
};

/**
 * Finds a check by its code. Creates the check if the code is a sample's, or one that opens a new
 * check.
 */
export function findCheck(world: World, brand: ConceptCode, typed: string): Check | undefined {
  const code = withoutHyphens(typed);
  const key = `${brand} ${code}`;
  const known = world.checks.get(key);
  const sample = sampleOf(code);
  if (known || !sample) return known;
  const check: Check = {
    code,
    number: world.nextId(),
    restaurant: restaurantsOf(brand)[0].number,
    table: 1,
    openedAt: world.clock.now() - (code === paidCheck ? day : 70 * 60_000),
    lines: sampleLines,
    payments: [],
    ...sample,
  };
  world.checks.set(key, check);
  return check;
}

export const restaurantOfCheck = (brand: ConceptCode, check: Check) =>
  findRestaurant(brand, check.restaurant);
