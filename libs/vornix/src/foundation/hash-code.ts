import { sortedStringify } from "./sorted-stringify";

/** A signed 32-bit hash of a text; 0 for the empty text. */
export function hasCode(text: string): number {
  let hash = 0;
  for (let index = 0; index < text.length; index++) {
    hash = (Math.imul(hash, 31) + text.charCodeAt(index)) | 0;
  }
  return hash;
}

/**
 * The hash used as a key for cached responses and endpoints. Ignores the order of members and
 * members that are null. Returns null for falsy values.
 */
export function hashCode(value: unknown): string | null {
  if (!value) return null;
  return String(hasCode(typeof value === "string" ? value : sortedStringify(value)));
}
