import type { Root } from "vornix/core/root";
import { handle } from "vornix/foundation/handle";
import type { LinkInbox } from "../../navigation/links/link-inbox";
import type { ServicesGuard } from "../../platform/start/services-guard";

type Absence = "background" | "offline";

/**
 * Tells the stores when the guest leaves the app, and when they are back. A lost connection counts as
 * leaving: what stands on the screens stays, and what has grown old meanwhile is refreshed.
 */
export class AppStateReporter {
  private readonly absences = new Set<Absence>();

  constructor(
    private readonly guard: Pick<ServicesGuard, "noteAppState">,
    private readonly root: Pick<Root, "lastPauseTimeStamp" | "onStateChange" | "reloadInProgress">,
    private readonly links: Pick<LinkInbox, "leadAgain">,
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
      // Phones hand over a link first, and then say that the guest is back.
      if (root.reloadInProgress) links.leadAgain(root.lastPauseTimeStamp ?? now);
    });
  }
}
