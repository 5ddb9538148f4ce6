import { InputAction } from "./input-action";

/**
 * Puts delimiters into a number while it is typed. Positions count the characters without
 * delimiters: `insertDelimiters("12345", [4, 8, 12], "-", action)` returns "1234-5". While the
 * guest deletes, a delimiter at the end can be deleted, too.
 */
export function insertDelimiters<T extends string | null | undefined>(
  typed: T,
  positions: readonly number[] | null | undefined,
  delimiter: string,
  action: InputAction,
): T | string {
  if (!typed || !positions?.length || !delimiter) return typed;
  const result = [...typed.replaceAll(delimiter, "")]
    .map((character, index) => character + (positions.includes(index + 1) ? delimiter : ""))
    .join("");
  const isAtPosition = result === typed + delimiter;
  return isAtPosition && action === InputAction.DELETE ? typed : result;
}
