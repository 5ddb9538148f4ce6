export interface Connectivity {
  /** Calls the listener at once, and at every change. Returns a function that removes it. */
  onChange(listener: (isConnected: boolean) => void): () => void;
  getIpAddress(): Promise<string | undefined>;
}
