/** Answers at once, because screens read it while they draw. */
export interface LocalStore {
  get(key: string): string | null;
  save(key: string, text: string): void;
  remove(key: string): void;
  keys(): string[];
}

export interface SessionStore {
  get(key: string): Promise<string | null>;
  save(key: string, text: string): Promise<void>;
  remove(keys: string[]): Promise<void>;
  keys(): Promise<string[]>;
}

/** Encrypted by the system; it may be locked, and then fails. */
export interface SecureStore {
  get(key: string): Promise<string | null>;
  save(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
  isAvailable(): Promise<boolean>;
}
