import type { IncomingLinks } from "../../platform/device/incoming-links";

type Follow = (link: string) => void;
/** Opens what a link or a notification leads to. */
type Lead = (follow: Follow) => unknown;

/**
 * Leads guests to what they have come for as soon as the screens stand: they come after the loading,
 * and are away while the app starts anew.
 */
export class LinkInbox {
  private follow: Follow | null = null;
  private waiting: Lead | null = null;
  private latest: { lead: Lead; time: number } | null = null;

  constructor(links: IncomingLinks) {
    const receive = (link: string) => void this.lead((follow) => follow(link));
    links.onOpen(receive);
    void links.getOpening().then((link) => link && receive(link));
  }

  /** Leads on the screens that stand now, until the returned function is called. */
  connect(follow: Follow) {
    const { waiting } = this;
    this.follow = follow;
    this.waiting = null;
    this.latest = null;
    if (waiting) this.lead(waiting);
    return () => {
      if (this.follow === follow) this.follow = null;
    };
  }

  lead(lead: Lead) {
    if (this.follow) {
      this.latest = { lead, time: Date.now() };
      return lead(this.follow);
    }
    this.waiting = lead;
  }

  /** The screens go, though the guest has only just come: the next ones lead to the same place. */
  leadAgain(since = 0) {
    if (this.latest && this.latest.time >= since) this.waiting = this.latest.lead;
  }
}
