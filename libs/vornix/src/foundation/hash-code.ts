import { sortedStringify } from "./sorted-stringify";

/** Returns a signed 32-bit hash of a text. */
export function hasCode(text: string): number {
  let hash = 0;
  for (let index = 0; index < text.length; index++) {
    hash = (Math.imul(hash, 31) + text.charCodeAt(index)) | 0;
  }
  return hash;
}

/**
 * Returns the hash of a text or of a record's JSON. Ignores the order of the record's members.
 * Returns null for falsy values.
 */
export function hashCode(value: unknown): string | null {
  if (!value) return null;
  return String(hasCode(typeof value === "string" ? value : sortedStringify(value)));
}
