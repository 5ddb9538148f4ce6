import type { Root } from "vornix/core/root";
import { handle } from "vornix/foundation/handle";
import type { LinkInbox } from "../../navigation/links/link-inbox";
import type { ServicesGuard } from "../../platform/start/services-guard";

type Absence = "background" | "offline";

/**
 * Reports to the stores when the app goes to the background and when it returns. A lost connection
 * counts as background: the screens keep their content, and outdated data is refreshed afterwards.
 */
export class AppStateReporter {
  private readonly absences = new Set<Absence>();

  constructor(
    private readonly guard: Pick<ServicesGuard, "noteAppState">,
    private readonly root: Pick<Root, "lastPauseTimeStamp" | "onStateChange" | "reloadInProgress">,
    private readonly links: Pick<LinkInbox, "openAgain">,
  ) {}

  leave(absence: Absence) {
    if (!this.absences.size) this.tell("background");
    this.absences.add(absence);
  }

  comeBack(absence: Absence) {
    this.absences.delete(absence);
    if (!this.absences.size) this.tell("active");
  }

  private tell(state: string) {
    const now = Date.now();
    void this.guard.noteAppState(state, () => {
      const { links, root } = this;
      void handle(root.onStateChange(state, now));
      // Phones deliver a link before they report that the app is active.
      if (root.reloadInProgress) links.openAgain(root.lastPauseTimeStamp ?? now);
    });
  }
}
