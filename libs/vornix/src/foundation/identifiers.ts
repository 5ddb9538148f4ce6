import { sha1 } from "@noble/hashes/legacy.js";
import { getEnvProps } from "./environment";
import { hasCode } from "./hash-code";

const hexDigit = (value: number) => value.toString(16);
const randomDigit = () => Math.floor(Math.random() * 16);

/** A fresh version-4 UUID. It is unique, not secret: never use it as a key or a token. */
export const getGUID = (): string =>
  "xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx"
    .replace(/x/g, () => hexDigit(randomDigit()))
    .replace("y", () => hexDigit((randomDigit() & 0x3) | 0x8));

/** The version of persisted data: a setting, or else one for each day. */
export function getUniqueId(): string {
  const version = getEnvProps().APP_PERSIST_VER;
  if (version) return version;
  const today = new Date();
  return String(hasCode(`${today.getDate()}${today.getMonth()}${today.getFullYear()}`));
}

/** The time stamp of requests that carry one, in ISO 8601. */
export const getTimeInUTC = (): string => new Date().toISOString();

/** A short id for analytics: the beginning of a name-based UUID in a namespace of its own. */
export function getUniqueSessionID(name: string): string | null {
  try {
    const namespace = getGUID().replaceAll("-", "").match(/../g) ?? [];
    const bytes = namespace.map((pair) => Number.parseInt(pair, 16));
    const hash = sha1(Uint8Array.from([...bytes, ...new TextEncoder().encode(name)]));
    const version = 5;
    hash[6] = (hash[6] & 0x0f) | (version << 4);
    return Array.from(hash.subarray(0, 8), (byte) => byte.toString(16).padStart(2, "0")).join("");
  } catch {
    return null;
  }
}
