import { expect } from "vitest";
import type { Reservation } from "../../../reservations/reservation";
import type { Road, Steps, Traveller } from "../traveller";

const confirmationPage = "/reservations/reservation-confirmation";

/** Tables that the guest reserves, changes and cancels. */
export class TableRoad implements Road {
  /** By their numbers, how many guests they are for; nothing for a table that is given back. */
  private readonly told = new Map<string, number | null>();
  /** The app has ended while a change was on its way. Then an e-mail tells what came of it. */
  private isUnsure = false;

  constructor(private readonly guest: Traveller) {}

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
      ...{ firstName: "Ana", lastName: "Ortega" },
      ...{ phoneNumber: "(407) 555-0142", email: "ana@example.com" },
    });
    await this.press();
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
    this.isUnsure = true;
    await Promise.all([store.handleReservation(), guest.happens(0.5) && store.handleReservation()]);
    this.isUnsure = false;
    const isTold = guest.routes.slice(before).some(({ path }) => path === confirmationPage);
    if (isTold && model.confirmationNumber) this.told.set(model.confirmationNumber, size);
    guest.note(`  ${isTold ? model.confirmationNumber : "no table"} for ${size}`);
  }

  private async cancel(number: string) {
    const { store } = this;
    store.reservationModel.confirmationNumber = number;
    this.isUnsure = true;
    if (await store.cancelReservation(false, true)) this.told.set(number, null);
    this.isUnsure = false;
    if (store.reservationModel.showReservationCancelSuccessModal.showModal) {
      await store.handleReservationCancellationSuccessConfirm();
    }
  }

  compare() {
    if (this.isUnsure) return;
    const { bookings } = this.guest.app.sandbox.world;
    const booked = [...bookings.values()]
      .filter(({ cancelled }) => !cancelled)
      .map(({ confirmationNumber, partySize }) => [confirmationNumber, partySize]);
    expect([...this.told].filter(([, size]) => size !== null).sort()).toEqual(booked.sort());
  }
}
