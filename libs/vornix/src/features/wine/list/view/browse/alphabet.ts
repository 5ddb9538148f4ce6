import { withoutAccents } from "../../../plain-text";
import type { SubCategory } from "../../group-wines";

interface Letter {
  title: string;
  /** The index of its first row. */
  index: number;
}

const others = "#";

const letterOf = ({ value }: SubCategory) => {
  const first = withoutAccents(value).charAt(0).toUpperCase();
  return /[A-Z]/.test(first) ? first : others;
};

/**
 * Sorts the rows by their first letter, and returns them with the letters that occur. Rows that
 * begin with something else come last, under "#".
 */
export function alphabetOf(items: readonly SubCategory[]) {
  const rows = items
    .map((item) => ({ item, letter: letterOf(item), text: item.value.toUpperCase() }))
    .sort((a, b) => {
      if (a.letter !== b.letter) {
        if (a.letter === others) return 1;
        return b.letter === others || a.letter < b.letter ? -1 : 1;
      }
      return a.text < b.text ? -1 : Number(a.text > b.text);
    });
  const letters: Letter[] = [];
  for (const [index, { letter }] of rows.entries()) {
    if (letters.at(-1)?.title !== letter) letters.push({ title: letter, index });
  }
  return { rows: rows.map(({ item }) => item), letters };
}
