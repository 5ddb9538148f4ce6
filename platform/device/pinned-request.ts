/** Requests that accept only the pinned certificate. */
export interface PinnedRequests {
  /** Rejects if the request fails, for example because the certificate is another one. */
  get(url: string, timeout: number): Promise<void>;
}
