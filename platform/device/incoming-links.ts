/** Links that the guest follows from elsewhere into the app. */
export interface IncomingLinks {
  /** The link that started the app. */
  getOpening(): Promise<string | null>;
  onOpen(listener: (url: string) => void): () => void;
}
