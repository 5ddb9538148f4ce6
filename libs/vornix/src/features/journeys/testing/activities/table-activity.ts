import { expect } from "vitest";
import type { Reservation } from "vornix/features/reservations/reservation";
import type { Activity, SimulatedGuest, Steps } from "../simulated-guest";

const confirmationPage = "/reservations/reservation-confirmation";

/** Reserves, changes and cancels tables. */
export class TableActivity implements Activity {
  /**
   * The party size that the app has confirmed for each reservation number. Null after a
   * cancellation.
   */
  private readonly told = new Map<string, number | null>();

  constructor(private readonly guest: SimulatedGuest) {}

  private get store() {
    return this.guest.root.reservation as Reservation;
  }
  private get held() {
    return [...this.told].filter(([, size]) => size !== null).map(([number]) => number);
  }

  steps(): Steps {
    const { store } = this;
    return {
      "reserve a table": () => this.reserve(),
      "look at their tables": () => store.getReservations(false),
      ...(this.held.length && {
        "change a table": () => this.change(this.guest.oneOf(this.held)),
        "give a table back": () => this.cancel(this.guest.oneOf(this.held)),
      }),
    };
  }

  private async reserve() {
    const { guest, store } = this;
    const { reservationModel: model } = store;
    store.isEditReservation = false;
    model.reset();
    store.validateDefaultValues();
    await store.getAllReservationRestaurants(guest.restaurantWithTables);
    if (!model.restDetails) return;
    const day = new Date(Date.now() + guest.oneOf([1, 2, 3, 4]) * 86_400_000);
    await store.handleDateChange(day);
    Object.assign(model, {
      firstName: "Ana",
      lastName: "Ortega",
      phoneNumber: "(407) 555-0142",
      email: "ana@example.com",
    });
    const { held } = this;
    await this.press();
    // Without a response, the app finds an earlier reservation like this one. The request can still
    // arrive after that one is cancelled.
    if (held.includes(model.confirmationNumber ?? "")) guest.unsureOf.add(this);
  }

  private async change(number: string) {
    const { guest, store } = this;
    const { reservationModel: model } = store;
    await store.handleEditReservationLink({ confirmationNumber: number });
    if (model.confirmationNumber !== number) return;
    model.noOfGuests = guest.oneOf(["3", "4"]);
    await store.getRestaurantAvailableSlots(false);
    await this.press();
    store.isEditReservation = false;
  }

  private async press() {
    const { guest, store } = this;
    const { reservationModel: model } = store;
    const size = Number(model.noOfGuests);
    const before = guest.routes.length;
    const press = () => store.handleReservation();
    await guest.send(this, Promise.all([press(), guest.happens(0.5) && press()]));
    const isTold = guest.routes.slice(before).some(({ path }) => path === confirmationPage);
    if (isTold && model.confirmationNumber) this.told.set(model.confirmationNumber, size);
    guest.note(`  ${isTold ? model.confirmationNumber : "no table"} for ${size}`);
  }

  private async cancel(number: string) {
    const { guest, store } = this;
    store.reservationModel.confirmationNumber = number;
    const isCancelled = await guest.send(this, store.cancelReservation(false, true));
    if (isCancelled) this.told.set(number, null);
    if (store.reservationModel.showReservationCancelSuccessModal.showModal) {
      await store.handleReservationCancellationSuccessConfirm();
    }
  }

  async compare() {
    const { reservationModel: model } = this.store;
    const booked = [...this.guest.app.sandbox.world.bookings.values()].filter(
      ({ cancelled }) => !cancelled,
    );
    // After an unclear result, the app may not know all reservations.
    if (!this.guest.unsureOf.has(this)) {
      const told = [...this.told].filter(([, size]) => size !== null);
      expect(told.sort()).toEqual(
        booked.map((table) => [table.confirmationNumber, table.partySize]).sort(),
      );
    }
    // Without an account, the list depends on the e-mail address in the form.
    const { isLoggedIn, userProfile } = this.guest.root.user;
    if (!isLoggedIn) return;
    await this.store.getReservations(false);
    const shown = model.activeReservations?.map(({ confirmationNumber }) => confirmationNumber);
    expect(shown?.sort()).toEqual(
      booked
        .filter(({ visitor }) => visitor.email === userProfile?.login)
        .map(({ confirmationNumber }) => confirmationNumber)
        .sort(),
    );
  }
}
