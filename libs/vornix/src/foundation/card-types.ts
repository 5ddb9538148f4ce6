interface CardTypeInfo {
  /** The name and the number of digits of the security code. */
  code: { name: string; size: number };
}

const codes: Readonly<Record<string, CardTypeInfo["code"]>> = {
  visa: { name: "CVV", size: 3 },
  mastercard: { name: "CVC", size: 3 },
  "american-express": { name: "CID", size: 4 },
  discover: { name: "CID", size: 3 },
  "diners-club": { name: "CVV", size: 3 },
  jcb: { name: "CVV", size: 3 },
  unionpay: { name: "CVN", size: 3 },
  maestro: { name: "CVC", size: 3 },
};

/** Returns null for a missing or unknown type. */
export function getCardTypeInfo(cardType: string | null | undefined): CardTypeInfo | null {
  const type = cardType?.toLowerCase() ?? "";
  const name = type === "amex" ? "american-express" : type;
  return Object.hasOwn(codes, name) ? { code: codes[name] } : null;
}
