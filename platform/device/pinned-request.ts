/** Requests that accept only the pinned certificate. */
export interface PinnedRequests {
  /** Rejects if the certificate is another one, or after the timeout. */
  get(url: string, timeout: number): Promise<void>;
}
