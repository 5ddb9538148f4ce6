/** Links that open the app from outside. */
export interface IncomingLinks {
  /** The link that started the app. */
  getOpening(): Promise<string | null>;
  onOpen(listener: (url: string) => void): () => void;
}
