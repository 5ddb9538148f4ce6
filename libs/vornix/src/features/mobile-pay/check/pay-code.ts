import { InputAction } from "vornix/foundation/input-action";
import { insertDelimiters } from "vornix/foundation/insert-delimiters";

/** Groups a code's digits while it is typed. Codes with letters stay as they are. */
export function formatPayCode(typed: string, before: string): string {
  if (typed.length <= 3) return typed;
  const isDeleting = before !== "" && typed.length <= before.length;
  const direction = isDeleting ? InputAction.DELETE : InputAction.ADD;
  const grouped = insertDelimiters(typed, [3, 6, 9], "-", direction);
  return /^\d+$/.test(grouped.replaceAll("-", "")) ? grouped : typed;
}
