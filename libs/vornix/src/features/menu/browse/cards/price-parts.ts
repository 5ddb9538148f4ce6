/**
 * Cuts a price of the servers into the words before it and the rest: "Starting at" and "$9.99". A
 * range or a price for several ("$12 - $18", "2 for $20") stays whole.
 */
export function priceParts(displayPrice = ""): { words: string; amount: string } {
  const [, words = "", amount = ""] = /^\s*([A-Za-z][^\d$]*)?(.*?)\s*$/s.exec(displayPrice) ?? [];
  return { words: words.trim(), amount };
}
