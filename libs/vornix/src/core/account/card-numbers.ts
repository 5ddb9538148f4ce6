import { DEFAULT_MAX_CC_NUMBER_LENGTH } from "vornix/foundation/card-form";
import { digitsOf } from "vornix/foundation/digits";

/** The number format of a card type. */
interface CardNumbers {
  type: string;
  begin: RegExp;
  digits: number;
  /** How many digits precede each hyphen. */
  hyphens: readonly number[];
}

const groupsOfFour = { digits: DEFAULT_MAX_CC_NUMBER_LENGTH, hyphens: [4, 8, 12] };

const cards: readonly CardNumbers[] = [
  { type: "visa", begin: /^4/, ...groupsOfFour },
  { type: "mastercard", begin: /^(5[1-5]|222[1-9]|22[3-9]|2[3-6]|27[01]|2720)/, ...groupsOfFour },
  { type: "discover", begin: /^(6011|64[4-9]|65)/, ...groupsOfFour },
  { type: "jcb", begin: /^35(2[89]|[3-8])/, ...groupsOfFour },
  { type: "american-express", begin: /^3[47]/, digits: 15, hyphens: [4, 10] },
  { type: "diners-club", begin: /^3(0[0-59]|[689])/, digits: 14, hyphens: [4, 10] },
];

const unknownCard: CardNumbers = { type: "", begin: /^/, ...groupsOfFour };

/** Recognises the card type by the first digits. The type is empty if it is unknown. */
export const cardNumbersOf = (number: string): CardNumbers =>
  cards.find(({ begin }) => begin.test(digitsOf(number))) ?? unknownCard;

/** Formats the number while it is typed, with hyphens between its groups of digits. */
export function formatCardNumber(typed: string): string {
  const { digits, hyphens } = cardNumbersOf(typed);
  return [...digitsOf(typed).slice(0, digits)]
    .map((digit, index) => (hyphens.includes(index) ? `-${digit}` : digit))
    .join("");
}

export function isCardNumber(text: string): boolean {
  const { type, digits } = cardNumbersOf(text);
  const number = digitsOf(text);
  return type !== "" && number.length === digits && hasCheckDigit(number);
}

/** Validates the check digit with the Luhn algorithm. */
function hasCheckDigit(number: string): boolean {
  const sum = [...number].reverse().reduce((total, digit, index) => {
    const value = Number(digit) * (index % 2 === 1 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
}
