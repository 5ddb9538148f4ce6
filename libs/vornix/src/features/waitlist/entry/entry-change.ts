import { runInAction } from "mobx";
import type { WaitlistEntry } from "vornix/api/types/waitlist-types";
import type { JoinWaitlist } from "../join-waitlist";
import type { JoinWaitlistModel } from "../join-waitlist-model";

/** The fields of an entry that the guest can change. */
const fields = ["firstName", "lastName", "email", "_phoneNumber", "partySize"] as const;

/** Keeps what the guest enters while the entry reloads. */
export class EntryChange {
  /** The values that the guest's input is compared with. Null before and after a change. */
  private known: Partial<JoinWaitlistModel> | null = null;

  constructor(private readonly store: JoinWaitlist) {}

  begin() {
    this.known = this.read();
  }

  /** Ends the change and keeps the input. */
  end() {
    this.known = null;
  }

  /** Ends the change and discards the input. */
  giveUp() {
    const { known, store } = this;
    if (known) runInAction(() => Object.assign(store.joinWaitlistModel, known));
    this.end();
  }

  /** Copies a loaded entry into the model, except for fields that were changed since `begin`. */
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
