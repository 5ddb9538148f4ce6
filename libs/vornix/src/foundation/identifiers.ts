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
