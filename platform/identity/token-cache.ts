import { storageKeys } from "vornix/core/persistence/storage-keys";
import { readJson } from "vornix/foundation/guards/read-json";
import type { SecureStore } from "../device/storage";
import { logFailure } from "../log-failure";

export interface Tokens {
  userId: string;
  accessToken: string;
  refreshToken?: string;
  /** The provider's claims about the guest, as a JSON web token. */
  idToken?: string;
  /** When the tokens were received and when they expire, in milliseconds by the phone's clock. */
  received: number;
  expires: number;
}

const KEY = storageKeys.IDENTITY_TOKENS;

const isKept = (value: unknown): value is { userId: string; refreshToken: string } =>
  typeof (value as Tokens).userId === "string" &&
  typeof (value as Tokens).refreshToken === "string";

/** Keeps the guest's tokens in memory, and the refresh token in the secure store, too. */
export class TokenCache {
  private inMemory: Tokens | null = null;

  constructor(private readonly store: SecureStore) {}

  isFilled() {
    return this.inMemory !== null;
  }

  async read(userId: string): Promise<Tokens | null> {
    if (this.inMemory?.userId === userId) return this.inMemory;
    const kept = readJson(await this.store.get(KEY), isKept);
    return kept?.userId === userId ? { ...kept, accessToken: "", received: 0, expires: 0 } : null;
  }

  async save(tokens: Tokens) {
    this.inMemory = tokens;
    const { userId, refreshToken } = tokens;
    try {
      if (refreshToken) await this.store.save(KEY, JSON.stringify({ userId, refreshToken }));
    } catch (failure) {
      logFailure("The sign-in lasts for this run only:", failure);
    }
  }

  async clear() {
    this.inMemory = null;
    await this.store.remove(KEY);
  }
}
