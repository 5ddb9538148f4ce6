/** A key-value store for texts. Operations take effect in the order of the calls. */
export interface TextStore {
  get(key: string): Promise<string | null>;
  save(key: string, text: string): Promise<void>;
  remove(keys: string[]): Promise<void>;
  keys(): Promise<string[]>;
}

/** Encrypted by the system. Rejects while the store is locked. */
export interface SecureStore {
  get(key: string): Promise<string | null>;
  save(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
  isAvailable(): Promise<boolean>;
}
