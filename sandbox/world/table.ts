/** Reads a table that is written as text: a row each line, cells between "|". */
export const readTable = (text: string) =>
  text
    .trim()
    .split("\n")
    .map((row) => row.split("|").map((cell) => cell.trim()));

/** A cell that holds several texts, between commas. */
export const listOf = (cell: string | undefined) =>
  (cell ?? "")
    .split(",")
    .map((entry) => entry.trim())
    .filter(Boolean);
