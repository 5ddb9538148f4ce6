export interface Connectivity {
  /**
   * Reports the current state first, then each change. Returns a function that removes the
   * listener.
   */
  onChange(listener: (isConnected: boolean) => void): () => void;
  getIpAddress(): Promise<string | undefined>;
}
