/** Parses a table that is written as text, with a row on each line and "|" between the cells. */
export const readTable = (text: string) =>
  text
    .trim()
    .split("\n")
    .map((row) => row.split("|").map((cell) => cell.trim()));

/** Splits a cell that holds a comma-separated list. */
export const listOf = (cell: string | undefined) =>
  (cell ?? "")
    .split(",")
    .map((entry) => entry.trim())
    .filter(Boolean);
