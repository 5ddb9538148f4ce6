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

/** Adds a reservation for 18:30 on a day in May. */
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

  it("keeps its contact data when changed, and a new form has the signed-in guest's own again", async () => {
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
    // The form's screen clears the number when it opens again.
    model.confirmationNumber = "";
    expect(model).toMatchObject(ana);
  });

  it("keeps its contact data when the guest signs in on its confirmation", async () => {
    guest = await openReservations();
    addBooking("R1", 20);
    await guest.store.handleReservationConfirmationUsingParams({ confirmationNumber: "R1" });
    guest.app.mockSignIn("ana@example.com");
    await guest.app.root.user.doLogin();
    expect(guest.model).toMatchObject(mia);
  });
});

it("a phone number that a member has typed stays when their account loads again", async () => {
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

  it("shows the reservation that was opened last, even if another one loads later", async () => {
    const { model, store } = guest;
    slowLookUp();
    const late = store.handleReservationConfirmationUsingParams({ confirmationNumber: "R1" });
    await store.handleReservationConfirmationUsingParams({ confirmationNumber: "R2" });
    await late;
    // The form holds this reservation already, so changing it needs no further look-up.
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

  it("leaves the form alone if the guest goes back before it has loaded", async () => {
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
  ])("shows an error and opens the home screen if it %s", async (_, number, prepare) => {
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
  it("are found by the account, or without one by the e-mail address of the last booking", async () => {
    guest = await openReservations();
    addBooking("R1", 20);
    addBooking("R2", 21, "ana@example.com");
    const numbers = () =>
      guest.model.activeReservations?.map(({ confirmationNumber }) => confirmationNumber);
    guest.app.phone.texts.local.set("RESERVATION_EMAIL", mia.email);
    expect(await guest.store.getReservations(false)).toBe(true);
    expect(numbers()).toEqual(["R1"]);

    guest.app.mockSignIn("ana@example.com");
    await guest.app.root.user.doLogin();
    expect(await guest.store.getReservations(false)).toBe(true);
    expect(numbers()).toEqual(["R2"]);
    failLookUp();
    expect(await guest.store.getReservations(false)).toBe(false);
    expect([guest.dialog, numbers()]).toEqual(["No", ["R2"]]);
  });

  it("all stay in the list when one of them is shown", async () => {
    guest = await openReservations({ login: "ana@example.com" });
    addBooking("R1", 20, "ana@example.com");
    addBooking("R2", 21, "ana@example.com");
    await guest.store.getReservations(false);
    await guest.store.handleReservationConfirmationUsingParams({ confirmationNumber: "R1" });
    expect(guest.model.activeReservations).toHaveLength(2);
  });

  it("show no error if they can't be reloaded after a booking", async () => {
    guest = await openReservations({ login: "ana@example.com" });
    failLookUp();
    await guest.book("2026-05-20");
    await vi.waitFor(() => expect(guest.events("errorCode")).toHaveLength(1));
    expect([guest.bookings().length, guest.dialog]).toEqual([1, null]);
  });

  it("are counted again for the account's menu after a cancellation", async () => {
    guest = await openReservations({ login: "ana@example.com" });
    addBooking("R1", 20, "ana@example.com");
    const { user } = guest.app.root;
    await user.getReservations();
    expect(user.userProfileModel.activeReservations).toBe(1);
    guest.model.confirmationNumber = "R1";
    await guest.store.cancelReservation(false);
    await vi.waitFor(() => expect(user.userProfileModel.activeReservations).toBe(0));
  });

  it("are mailed only once after two presses, and a failure shows in the form", async () => {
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
