/** A key-value store for texts. */
export interface TextStore {
  get(key: string): Promise<string | null>;
  save(key: string, text: string): Promise<void>;
  remove(keys: string[]): Promise<void>;
  keys(): Promise<string[]>;
}

/** Reading and writing reject while the store is locked. */
export interface SecureStore {
  get(key: string): Promise<string | null>;
  save(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
  isAvailable(): Promise<boolean>;
}
