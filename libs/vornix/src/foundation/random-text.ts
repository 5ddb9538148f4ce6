const upperCase = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";
const smallChar = "abcdefghijklmnopqrstuvwxyz";
const numeric = "0123456789";

const alphabets = { upperCase, smallChar, numeric, symbol: "!@#$%^&*" } as const;

/** Returns all characters of a kind, such as "numeric", or an empty text for an unknown kind. */
export const getCharacterString = (kind: string): string =>
  Object.hasOwn(alphabets, kind) ? alphabets[kind as keyof typeof alphabets] : "";

/** Returns `count` random letters and digits. They can be guessed: never use them as a secret. */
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

/** Returns a random password for an account that is created with the Apple sign-in. */
export const randomPaswwordGenerator = (): string =>
  passwordPattern.map((kind) => secretCharacter(getCharacterString(kind))).join("");

function secretCharacter(alphabet: string): string {
  // Draws again for the highest bytes, which would make the first characters more likely.
  const limit = 256 - (256 % alphabet.length);
  const [byte] = crypto.getRandomValues(new Uint8Array(1));
  return byte < limit ? alphabet[byte % alphabet.length] : secretCharacter(alphabet);
}
