/** Requests that accept only certificates with a pinned key. */
export interface PinnedRequests {
  /** Rejects if the request fails, for example because of another certificate. */
  get(url: string, timeout: number): Promise<void>;
}
