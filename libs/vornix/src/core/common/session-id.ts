import { readJson } from "vornix/foundation/guards/read-json";
import { getUniqueSessionID } from "vornix/foundation/identifiers";
import { storageKeys } from "../persistence/storage-keys";
import type { PlatformUtil } from "../platform-util";

const storageKey = storageKeys.CURRENT_USER_SESSION_ID;

/** The id of an analytics session. */
export interface SessionId {
  sessionID: string | null;
  /** When the session began, in milliseconds. */
  timestamp: string;
}

const isSessionId = (value: unknown): value is SessionId => {
  const { sessionID, timestamp } = (value ?? {}) as Partial<SessionId>;
  return Boolean(sessionID) && Number.isFinite(Number.parseInt(timestamp ?? "", 10));
};

export const readSessionId = async (platform: PlatformUtil) =>
  readJson(await platform.getFromLocalStorage(storageKey), isSessionId);

/** A session lasts for `limit` milliseconds, even if the guest is active. */
export const isCurrent = (id: SessionId | null | undefined, limit: number): id is SessionId =>
  isSessionId(id) && Date.now() - Number.parseInt(id.timestamp, 10) < limit;

export async function startSession(platform: PlatformUtil, brandName: string) {
  const id = { sessionID: getUniqueSessionID(brandName), timestamp: String(Date.now()) };
  await platform.saveInLocalStorage(storageKey, JSON.stringify(id));
  return id;
}
