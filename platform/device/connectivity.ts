export interface Connectivity {
  /**
   * Calls the listener at once and after every change. Returns a function that removes the
   * listener.
   */
  onChange(listener: (isConnected: boolean) => void): () => void;
  getIpAddress(): Promise<string | undefined>;
}
