/**
 * Splits the server's price text into leading words and amount: "Starting at" and "$9.99". Texts
 * such as "$12 - $18" and "2 for $20" are all amount.
 */
export function priceParts(displayPrice = ""): { words: string; amount: string } {
  const [, words = "", amount = ""] = /^\s*([A-Za-z][^\d$]*)?(.*?)\s*$/s.exec(displayPrice) ?? [];
  return { words: words.trim(), amount };
}
