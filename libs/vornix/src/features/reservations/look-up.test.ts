import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import type { UserProfile } from "vornix/api/types/user-types";
import { kissimmee, mia, openReservations } from "./testing/open-reservations";

type App = Awaited<ReturnType<typeof openReservations>>;
let guest: App;

beforeEach(() => {
  vi.useFakeTimers({ now: new Date("2026-05-01T16:00:00Z"), toFake: ["Date"] });
});
afterEach(() => {
  vi.useRealTimers();
});

/** A table in the services' book, on a day of May at half past six. */
function addBooking(confirmationNumber: string, day: number, email = mia.email) {
  const at = new Date(`2026-05-${day}T18:30:00-04:00`).getTime();
  guest.app.sandbox.world.bookings.set(confirmationNumber, {
    confirmationNumber,
    restaurant: kissimmee,
    at,
    partySize: 4,
    seatingType: "STANDARD",
    eventInfo: {},
    visitor: { ...mia, email },
  });
}
const slowLookUp = () =>
  guest.app.sandbox.faults.add({
    effect: "slow",
    delay: 60,
    endpoint: "GET_RESERVATIONS",
    times: 1,
  });
const failLookUp = () =>
  guest.app.sandbox.faults.add({ effect: "refused", endpoint: "GET_RESERVATIONS", message: "No" });

describe("somebody else's reservation", () => {
  const ana = { firstName: "Ana", email: "ana@example.com", phoneNumber: "(407) 555-0142" };

  it("is changed in their name, and the guest's next table is booked in the guest's own", async () => {
    guest = await openReservations({ login: "ana@example.com" });
    const { model, store, app } = guest;
    expect(model).toMatchObject(ana);
    addBooking("R1", 20);
    await store.handleEditReservationLink({ confirmationNumber: "R1" });
    app.root.user.userProfile = { ...(app.root.user.userProfile as UserProfile), suffix: "Jr" };
    model.specialRequestsText = "A quiet table";
    model.showSpecialRequests = true;
    await guest.press();
    const { phoneNumber: phone, ...names } = mia;
    expect(guest.sent("PUT")[0].body).toMatchObject({
      reservationInfo: { confirmationNumber: "R1", userDetail: { ...names, phone } },
    });

    await store.handleReservationConfirmationUsingParams({ confirmationNumber: "R1" });
    expect(model.firstName).toBe("Mia");
    // The form's screen does this when it opens again.
    model.confirmationNumber = "";
    expect(model).toMatchObject(ana);
  });
});

it("A member's contact stays as they type it, though their account is loaded again", async () => {
  const { model, app } = await openReservations({ login: "ana@example.com" });
  model.phoneNumber = "(407) 555-0199";
  await app.root.user.fetchAndUpdateUserProfile();
  expect(model.phoneNumber).toBe("(407) 555-0199");
});

describe("a link to a reservation", () => {
  beforeEach(async () => {
    guest = await openReservations();
    addBooking("R1", 20);
    addBooking("R2", 21);
  });

  it("shows the one that was opened last", async () => {
    const { model, store } = guest;
    slowLookUp();
    const late = store.handleReservationConfirmationUsingParams({ confirmationNumber: "R1" });
    await store.handleReservationConfirmationUsingParams({ confirmationNumber: "R2" });
    await late;
    // It is there to be changed without another look-up.
    await store.handleEditReservationLink({ confirmationNumber: "R2" });
    expect(guest.app.sandbox.calls.to("GET_RESERVATIONS")).toHaveLength(2);
    expect(model).toMatchObject({
      confirmationNumber: "R2",
      reservationDateinTimestamp: new Date(2026, 4, 21),
      reservationTime: "18:30:00",
      noOfGuests: "4",
      updateCTADisabled: true,
    });
    expect(guest.dialog).toBeNull();
  });

  it("opens nothing any more once the guest has gone back", async () => {
    const { model, store } = guest;
    await guest.search();
    slowLookUp();
    const late = store.handleEditReservationLink({ confirmationNumber: "R1" });
    store.isEditReservation = false;
    await late;
    expect([model.noOfGuests, model.detailsClone.noOfGuests]).toEqual(["2", ""]);
  });

  it.each([
    ["is over", "R3", () => addBooking("R3", 10)],
    ["can't be loaded", "R1", failLookUp],
  ])("that %s shows no other reservation, and ends at home", async (_, number, prepare) => {
    const { model, store } = guest;
    vi.setSystemTime("2026-05-15T16:00:00Z");
    model.email = mia.email;
    await store.getReservations(false);
    expect(model.activeReservations).toHaveLength(2);
    prepare();
    await guest.search();
    await store.handleReservationConfirmationUsingParams({ confirmationNumber: number });
    expect([guest.dialog, model.noOfGuests]).toEqual(["Unable to fetch your reservation.", "2"]);

    model.confirmationNumber = "";
    await store.handleEditReservationLink({ confirmationNumber: number });
    expect(guest.dialog).toBe("Unable to fetch your reservation.");
    guest.app.root.appMessages.dialogOptions?.okBtnOnClick?.();
    expect([guest.routes, store.isEditReservation]).toEqual([["/home"], false]);
  });
});

describe("the guest's reservations", () => {
  it("are found by the account, and without one by the address that was booked with", async () => {
    guest = await openReservations();
    addBooking("R1", 20);
    addBooking("R2", 21, "ana@example.com");
    const numbers = () =>
      guest.model.activeReservations?.map(({ confirmationNumber }) => confirmationNumber);
    guest.app.phone.texts.local.set("RESERVATION_EMAIL", mia.email);
    expect(await guest.store.getReservations(false)).toBe(true);
    expect(numbers()).toEqual(["R1"]);

    guest.app.signInPageAnswers("ana@example.com");
    await guest.app.root.user.doLogin();
    expect(await guest.store.getReservations(false)).toBe(true);
    expect(numbers()).toEqual(["R2"]);
    failLookUp();
    expect(await guest.store.getReservations(false)).toBe(false);
    expect([guest.dialog, numbers()]).toEqual(["No", ["R2"]]);
  });

  it("don't spoil a booking when they can't be loaded after it", async () => {
    guest = await openReservations({ login: "ana@example.com" });
    failLookUp();
    await guest.book("2026-05-20");
    await vi.waitFor(() => expect(guest.events("errorCode")).toHaveLength(1));
    expect([guest.bookings().length, guest.dialog]).toEqual([1, null]);
  });

  it("are mailed once, and a refusal is shown in the form", async () => {
    guest = await openReservations();
    const { model, store, app } = guest;
    model.reviewReservationsEmail = mia.email;
    const presses = [store.sendNotification(), store.sendNotification()];
    expect(await Promise.all(presses)).toEqual([true, undefined]);
    expect(app.sandbox.world.mails).toEqual([{ to: mia.email, subject: "Your reservations" }]);
    expect([model.reviewReservationsEmail, model.lookupReservationErrorResp]).toEqual(["", ""]);

    const endpoint = "RESERVATION_NOTIFICATION";
    app.sandbox.faults.add({ effect: "refused", endpoint, status: 500, body: {} });
    expect(await store.sendNotification()).toBe(true);
    expect(model.lookupReservationErrorResp).toMatch("Unable to look up your reservation");
  });
});
