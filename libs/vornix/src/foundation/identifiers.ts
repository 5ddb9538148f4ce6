import { sha1 } from "@noble/hashes/legacy.js";
import { getEnvProps } from "./environment";
import { hasCode } from "./hash-code";

const hexDigit = (value: number) => value.toString(16);
const randomDigit = () => Math.floor(Math.random() * 16);

/** Returns a random UUID (version 4). It can be guessed, so never use it as a secret. */
export const getGUID = (): string =>
  "xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx"
    .replace(/x/g, () => hexDigit(randomDigit()))
    .replace("y", () => hexDigit((randomDigit() & 0x3) | 0x8));

/** Returns the version of persisted data: a setting, or else a hash of today's date. */
export function getUniqueId(): string {
  const version = getEnvProps().APP_PERSIST_VER;
  if (version) return version;
  const today = new Date();
  return String(hasCode(`${today.getDate()}${today.getMonth()}${today.getFullYear()}`));
}

export const getTimeInUTC = (): string => new Date().toISOString();

/** Returns a random id: the start of a name-based UUID in a random namespace. */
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
