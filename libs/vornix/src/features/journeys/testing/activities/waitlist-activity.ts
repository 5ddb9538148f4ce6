import { expect } from "vitest";
import type { JoinWaitlist } from "vornix/features/waitlist/join-waitlist";
import { handle } from "vornix/foundation/handle";
import type { Activity, SimulatedGuest, Steps } from "../simulated-guest";

/** Joins, changes and leaves the waitlist of a restaurant. */
export class WaitlistActivity implements Activity {
  constructor(private readonly guest: SimulatedGuest) {}

  private get store() {
    return this.guest.root.joinWaitlist as JoinWaitlist;
  }
  private get parties() {
    return [...this.guest.app.sandbox.world.parties.values()].filter(({ cancelled }) => !cancelled);
  }

  steps(): Steps {
    const { guest, store, parties } = this;
    const link = parties.length > 0 && {
      "follow the link to their place in the line": () => this.openVisit(),
    };
    if (!store.joinWaitlistModel.waitListId) {
      return { ...link, "join a waitlist": () => this.join() };
    }
    return {
      ...link,
      "look at their place in the line": () => store.getWaitlist(),
      "come with more": () => store.editPartySize(guest.oneOf([3, 4, 5])),
      "leave the line": () => store.deleteWaitlist(),
    };
  }

  private async join() {
    const { store, guest } = this;
    const { joinWaitlistModel: model } = store;
    await store.getJoinWaitListData();
    if (!model.restaurantDetail) return;
    model.firstName = "Ana";
    model.lastName = "Ortega";
    model.email = "ana@example.com";
    model.phoneNumber = "4075550142";
    if (!model.isValid || store.shouldDisableJoinWL) return;
    const press = () => handle(store.createWaitlist());
    await guest.send(this, Promise.all([press(), guest.happens(0.5) && press()]));
  }

  private async openVisit() {
    const { guest } = this;
    const { root } = guest;
    const { token } = guest.oneOf(this.parties);
    await root.initComponent("WaitListVisibility", true);
    await root.waitListVisibility?.tryAutoCheckin({ token });
    if (guest.happens(0.3)) await root.waitListVisibility?.leaveTheLine();
  }

  async compare() {
    const { store } = this;
    // After an unclear result, the app may not know the guest's place in line.
    if (this.guest.unsureOf.has(this)) return;
    await store.getWaitlist();
    const { waitListId, partySize } = store.joinWaitlistModel;
    const shown = waitListId ? [[waitListId, partySize]] : [];
    expect(shown).toEqual(this.parties.map((party) => [party.waitListId, party.partySize]));
  }
}
