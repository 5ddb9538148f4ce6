import { runInAction } from "mobx";
import type { WaitlistEntry } from "vornix/api/types/waitlist-types";
import type { JoinWaitlist } from "../join-waitlist";
import type { JoinWaitlistModel } from "../join-waitlist-model";

/** What a guest may change of their entry. */
const fields = ["firstName", "lastName", "email", "_phoneNumber", "partySize"] as const;

/** The form that changes the entry. It stands open while news of the entry is still on its way. */
export class EntryChange {
  /** The entry without what the guest has entered; nothing while no form is open. */
  private known: Partial<JoinWaitlistModel> | null = null;

  constructor(private readonly store: JoinWaitlist) {}

  begin() {
    this.known = this.read();
  }

  /** What has been sent is part of the entry. */
  end() {
    this.known = null;
  }

  /** What was entered and not sent is not. */
  giveUp() {
    const { known, store } = this;
    if (known) runInAction(() => Object.assign(store.joinWaitlistModel, known));
    this.end();
  }

  /** Shows how the entry stands, and leaves what the guest has entered. */
  show(entry: WaitlistEntry) {
    const { joinWaitlistModel: model } = this.store;
    const { known } = this;
    const shown = this.read();
    model.setWaitlistDetails(entry);
    if (!known) return;
    this.begin();
    const entered = fields.filter((name) => shown[name] !== known[name]);
    for (const name of entered) Object.assign(model, { [name]: shown[name] });
  }

  private read(): Partial<JoinWaitlistModel> {
    const { joinWaitlistModel: model } = this.store;
    return Object.fromEntries(fields.map((name) => [name, model[name]]));
  }
}
