import type { Root } from "vornix/core/root";
import { ignoreFailure } from "vornix/foundation/guards/ignore-failure";
import type { LinkInbox } from "../../navigation/links/link-inbox";
import type { ServicesGuard } from "../../platform/start/services-guard";

type PauseReason = "background" | "offline";

/**
 * Reports the app's state to the stores: "active" or "background". Without a connection, the app
 * counts as in the background.
 */
export class AppStateReporter {
  private readonly pauseReasons = new Set<PauseReason>();

  constructor(
    private readonly guard: Pick<ServicesGuard, "noteAppState">,
    private readonly root: Pick<Root, "lastPauseTimeStamp" | "onStateChange" | "reloadInProgress">,
    private readonly links: Pick<LinkInbox, "openAgain">,
  ) {}

  pause(absence: PauseReason) {
    if (!this.pauseReasons.size) this.report("background");
    this.pauseReasons.add(absence);
  }

  resume(absence: PauseReason) {
    this.pauseReasons.delete(absence);
    if (!this.pauseReasons.size) this.report("active");
  }

  private report(state: string) {
    const now = Date.now();
    void this.guard.noteAppState(state, () => {
      const { links, root } = this;
      void ignoreFailure(root.onStateChange(state, now));
      // Phones deliver a link before they report that the app is active, so a reload would lose it.
      if (root.reloadInProgress) links.openAgain(root.lastPauseTimeStamp ?? now);
    });
  }
}
