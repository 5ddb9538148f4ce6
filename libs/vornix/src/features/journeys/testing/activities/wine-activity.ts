import { expect } from "vitest";
import type { WineLocker } from "vornix/features/wine/locker/wine-locker";
import { handle } from "vornix/foundation/handle";
import { cellarOf } from "../../../../../../../sandbox/world/lockers";
import type { Activity, SimulatedGuest, Steps } from "../simulated-guest";
import type { AccountActivity } from "./account-activity";
import type { OrderActivity } from "./order-activity";

/** Gives away wine from Ana's locker, which is at the brand's first restaurant. */
export class WineActivity implements Activity {
  /** The number of bottles that the app has reported as sent. */
  private given = 0;

  constructor(
    private readonly guest: SimulatedGuest,
    private readonly accounts: AccountActivity,
    private readonly orders: OrderActivity,
  ) {}

  private get store() {
    return this.guest.root.wineLocker as WineLocker;
  }

  private get isAna() {
    const { isLoggedIn, userProfile } = this.guest.root.user;
    return isLoggedIn && userProfile?.login === "ana@example.com";
  }
  private get isOpen() {
    const here = this.store?.currentRestaurant?.restaurantNumber;
    return this.isAna && String(here) === String(this.guest.firstRestaurant);
  }

  steps(): Steps {
    if (this.isOpen) {
      return { "look into their locker": () => this.look(), "give wine away": () => this.give() };
    }
    const { guest } = this;
    if (!guest.root.isWineLockerAvailable) return {};
    if (this.isAna) {
      return { "go to their locker": () => this.orders.chooseRestaurant(guest.firstRestaurant) };
    }
    return guest.root.user.isLoggedIn
      ? {}
      : { "sign in for their locker": () => this.accounts.signIn("ana@example.com") };
  }

  private look = () => handle(this.store.getCurrentUserCurrentLocationWineLockers());

  private async give() {
    const { guest, store } = this;
    const { wineLockerModel: model } = store;
    await this.look();
    const wines = model.wineLockerDetails?.lockerWines ?? [];
    if (!wines.length) return;
    model.resetGiftAWine();
    store.addWineToGift(guest.oneOf(wines));
    model.gifteeEmail = "leo@example.com";
    model.recipientFirstName = "Leo";
    model.recipientLastName = "Park";
    for (let tries = 1; tries <= 3; tries += 1) {
      const [failure] = await guest.send(this, handle(store.createGift()));
      guest.note(`  ${failure ? failure.message : "sent"}`);
      if (!failure) {
        this.given += 1;
        return;
      }
      if (guest.unsureOf.has(this)) return;
      await guest.closeDialogs();
    }
  }

  async compare() {
    const { guest } = this;
    const { lockers, gifts } = cellarOf(guest.app.sandbox.world, guest.brand);
    const own = lockers.find(({ name }) => name === "Ana's Locker");
    const sent = gifts.filter(({ from }) => from === own);
    if (!guest.unsureOf.has(this)) {
      expect(sent.flatMap(({ bottles }) => bottles)).toHaveLength(this.given);
    }
    if (!this.isOpen) return;
    await this.look();
    const shown = this.store.wineLockerModel.wineLockerDetails?.lockerWines ?? [];
    const held = own?.bottles.filter(({ consumed }) => !consumed) ?? [];
    expect(shown.map(({ lockerWineID }) => lockerWineID)).toEqual(held.map(({ id }) => id));
  }
}
