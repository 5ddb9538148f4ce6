/** Requests that only the server with the certificate shipped in the app can answer. */
export interface PinnedRequests {
  /** Fails when another certificate answers, and when nothing does within the time. */
  get(url: string, timeout: number): Promise<void>;
}
