export interface Connectivity {
  /** Reports at once, and at every change. */
  onChange(listener: (isConnected: boolean) => void): () => void;
  getIpAddress(): Promise<string | undefined>;
}
