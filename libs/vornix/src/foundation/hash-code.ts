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
 * Returns a hash that serves as the key of a cached response or the id of an endpoint. Ignores the
 * order of members, and members that are null. Returns null for falsy values.
 */
export function hashCode(value: unknown): string | null {
  if (!value) return null;
  return String(hasCode(typeof value === "string" ? value : sortedStringify(value)));
}
