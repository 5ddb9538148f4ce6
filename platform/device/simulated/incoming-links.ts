import type { IncomingLinks } from "../incoming-links";

export class SimulatedLinks implements IncomingLinks {
  opening: string | null = null;
  private readonly listeners = new Set<(url: string) => void>();

  async getOpening() {
    return this.opening;
  }

  onOpen(listener: (url: string) => void) {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  }

  follow(url: string) {
    for (const listener of this.listeners) listener(url);
  }
}
