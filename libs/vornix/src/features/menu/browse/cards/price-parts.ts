/**
 * Splits a price text into its leading words and the amount, such as "Starting at" and "$9.99".
 * "$12 - $18" and "2 for $20" count as amounts as a whole.
 */
export function priceParts(displayPrice = ""): { words: string; amount: string } {
  const [, words = "", amount = ""] = /^\s*([A-Za-z][^\d$]*)?(.*?)\s*$/s.exec(displayPrice) ?? [];
  return { words: words.trim(), amount };
}
