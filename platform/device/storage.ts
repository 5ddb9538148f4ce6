/** Keeps texts under keys. What is asked of it takes effect in the order of asking. */
export interface TextStore {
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
