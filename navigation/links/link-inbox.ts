import type { IncomingLinks } from "../../platform/device/incoming-links";

type Follow = (link: string) => void;

/**
 * Keeps the link that the guest has followed until the screens stand that it leads to: they come
 * after the loading, and are away while the app reloads. Each link is followed once.
 */
export class LinkInbox {
  private waiting: string | null = null;
  private follow: Follow | null = null;

  constructor(links: IncomingLinks) {
    links.onOpen((link) => this.receive(link));
    void links.getOpening().then((link) => link && this.receive(link));
  }

  /** Hands over the waiting link and every later one, until the returned function is called. */
  connect(follow: Follow) {
    this.follow = follow;
    if (this.waiting) follow(this.waiting);
    this.waiting = null;
    return () => {
      if (this.follow === follow) this.follow = null;
    };
  }

  private receive(link: string) {
    if (this.follow) this.follow(link);
    else this.waiting = link;
  }
}
