import type { IncomingLinks } from "../../platform/device/incoming-links";

type Follow = (link: string) => void;
/** Opens the target of a link or a notification. */
type OpenTarget = (follow: Follow) => unknown;

/** Keeps a link or a notification until the screens have mounted. */
export class LinkInbox {
  private follow: Follow | null = null;
  private waiting: OpenTarget | null = null;
  private latest: { open: OpenTarget; time: number } | null = null;

  constructor(links: IncomingLinks) {
    const receive = (link: string) => void this.open((follow) => follow(link));
    links.onOpen(receive);
    void links.getOpening().then((link) => link && receive(link));
  }

  /** Opens links with `follow`, first the one that waits. Returns a function that disconnects. */
  connect(follow: Follow) {
    const { waiting } = this;
    this.follow = follow;
    this.waiting = null;
    this.latest = null;
    if (waiting) this.open(waiting);
    return () => {
      if (this.follow === follow) this.follow = null;
    };
  }

  open(open: OpenTarget) {
    if (this.follow) {
      this.latest = { open, time: Date.now() };
      return open(this.follow);
    }
    this.waiting = open;
  }

  /** Opens the latest target again when the screens next mount, unless it is older than `since`. */
  openAgain(since = 0) {
    if (this.latest && this.latest.time >= since) this.waiting = this.latest.open;
  }
}
