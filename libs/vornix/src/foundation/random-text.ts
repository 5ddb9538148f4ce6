const upperCase = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";
const smallChar = "abcdefghijklmnopqrstuvwxyz";
const numeric = "0123456789";

const alphabets = { upperCase, smallChar, numeric, symbol: "!@#$%^&*" } as const;

/** The alphabet of a kind of character; the empty text for a kind that doesn't exist. */
export const getCharacterString = (kind: string): string =>
  Object.hasOwn(alphabets, kind) ? alphabets[kind as keyof typeof alphabets] : "";

/** Random letters and digits that distinguish guests in analytics. Not for secrets. */
export function generateFiveRandomCharacters(count: number): string {
  const alphabet = upperCase + smallChar + numeric;
  return Array.from(
    { length: count },
    () => alphabet[Math.floor(Math.random() * alphabet.length)],
  ).join("");
}

const passwordPattern = [
  "upperCase",
  ...Array<string>(6).fill("smallChar"),
  "symbol",
  ...Array<string>(3).fill("numeric"),
];

/** The password of an account that is only ever opened through the guest's Apple sign-in. */
export const randomPaswwordGenerator = (): string =>
  passwordPattern.map((kind) => secretCharacter(getCharacterString(kind))).join("");

function secretCharacter(alphabet: string): string {
  // A byte beyond the last whole multiple would make the first characters likelier.
  const limit = 256 - (256 % alphabet.length);
  const [byte] = crypto.getRandomValues(new Uint8Array(1));
  return byte < limit ? alphabet[byte % alphabet.length] : secretCharacter(alphabet);
}
