/** A payment that the services have accepted. */
interface Charge {
  /** The order or check that was paid. */
  subject: string;
  method: string;
  lastDigits: string;
  /** `amount` and `tip` are in cents. The amount doesn't include the tip. */
  amount: number;
  tip: number;
}

export interface Payments {
  charges: Charge[];
  /** Gift cards by number, with balances in cents. */
  giftCards: Map<string, { balance: number; pin: string }>;
  /** The gateway's keys by token id. `response` is what a retry gets. */
  keys: Map<string, { apiKey: string; privateKey: string; response?: unknown }>;
  /** Whether a saved card was valid, by the nonce that its validation returned. */
  nonces: Map<string, boolean>;
}

/** Test cards that fail, by their last four digits. */
export const badCards: Record<string, "refused" | "broken" | "declined" | "wrong code"> = {
  "0400": "refused",
  "0500": "broken",
  "0402": "declined",
  "0300": "wrong code",
};

export const createPayments = (): Payments => ({
  charges: [],
  giftCards: new Map([
    ["6006491000000025", { balance: 2500, pin: "1234" }],
    ["6006491000000100", { balance: 10_000, pin: "1234" }],
    ["6006491000000010", { balance: 1000, pin: "1234" }],
    ["6006491000000050", { balance: 5000, pin: "1234" }],
    ["6006491000000000", { balance: 0, pin: "1234" }],
  ]),
  keys: new Map(),
  nonces: new Map(),
});
