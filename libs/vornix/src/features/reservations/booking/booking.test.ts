import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { PlatformType } from "vornix/foundation/platform-type";
import type { Effect } from "../../../../../../sandbox/frame/faults";
import { ReservationSelectedCTA } from "../form/form-parts";
import { atlanta, kissimmee, mia, openReservations } from "../testing/open-reservations";

const noon = "2026-05-01T16:00:00Z";
const confirmationPage = "/reservations/reservation-confirmation";

type App = Awaited<ReturnType<typeof openReservations>>;
let guest: App;

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(noon), toFake: ["Date"] });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

/** The times of the phone's reminders, such as [12, 24, 17, 30] for December 24, 17:30. */
const remindedAt = () =>
  [...guest.reminders.values()].map(({ at }) => {
    const moment = new Date(at);
    return [moment.getMonth() + 1, moment.getDate(), moment.getHours(), moment.getMinutes()];
  });

describe("a new table", () => {
  it.each(["America/New_York", "Asia/Tokyo"])("three presses book it once in %s", async (zone) => {
    vi.stubEnv("TZ", zone);
    guest = await openReservations();
    const { model, store } = guest;
    await guest.search();
    await store.handleDateChange(new Date(2026, 11, 24));
    Object.assign(model, mia, { eclubOption: false, secondarySubscriptions: ["DZ"] });
    await Promise.all([store.handleReservation(), store.handleReservation()]);
    await store.handleReservation();

    expect(guest.sent("POST")).toHaveLength(1);
    expect(guest.sent("POST")[0].body).toMatchObject({
      reservationInfo: {
        restaurantNum: "1002",
        subscription: { secondarySubscriptions: [], signupSource: "pq_dovu_reservation" },
        userDetail: { phone: mia.phoneNumber, dob: "" },
        timeSlot: { reservationDate: "12/24/2026", reservationTime: "06:30 PM" },
        partySize: 2,
        eventInfo: { specialRequests: "", isBusiness: null },
      },
    });
    expect(guest.routes).toEqual([confirmationPage]);
    expect(guest.bookings()).toHaveLength(1);
    expect(guest.app.phone.texts.local.get("RESERVATION_EMAIL")).toBe(mia.email);
    expect(remindedAt()).toEqual([[12, 24, 17, 30]]);
    expect(guest.reminders.get("reminder 1")?.body).toBe(
      "Reminder that you have a reservation for 2 guests at the Pennafor - Kissimmee West December 24, 2026 at 06:30 PM",
    );
    expect(guest.events("ReservationComplete")).toEqual([
      expect.objectContaining({
        reservationConfirmationNumber: model.confirmationNumber,
        dayOfWeek: "4",
      }),
    ]);
  });

  it("is refused if somebody else has taken it, and the guest can book another time", async () => {
    guest = await openReservations();
    const { model, store } = guest;
    await guest.search();
    await store.handleDateChange(new Date(2026, 4, 10));
    Object.assign(model, mia);
    const at = new Date("2026-05-10T18:30:00-04:00").getTime();
    for (const number of ["A", "B", "C", "D"]) {
      guest.app.sandbox.world.bookings.set(number, {
        confirmationNumber: number,
        restaurant: kissimmee,
        at,
        partySize: 2,
        seatingType: "STANDARD",
        eventInfo: {},
        visitor: { ...mia, email: number },
      });
    }
    await guest.press();
    expect(guest.dialog).toBe("This table has just been taken.");
    expect(guest.events("errorCode")).toHaveLength(1);
    expect([model.reservationTime, model.isReservationLoading]).toEqual(["18:30:00", false]);
    expect([guest.reminders.size, guest.routes]).toEqual([0, []]);

    model.reservationTime = "20:00:00";
    await guest.press();
    expect(guest.bookings()).toHaveLength(5);
  });

  it.each([
    ["confirmed if the guest's reservations contain it", 9_000, [confirmationPage], null],
    ["unconfirmed if they don't", 90_000, [], expect.stringMatching("Not Confirmed Yet")],
  ])("after a gateway timeout, it is %s", async (_, delay, routes, dialog) => {
    guest = await openReservations();
    const { faults } = guest.app.sandbox;
    await guest.search();
    Object.assign(guest.model, mia);
    vi.useFakeTimers({ now: new Date(noon) });
    faults.add({ effect: "abandoned", status: 504, delay, endpoint: "RESERVATIONS" });
    void guest.press();
    await vi.advanceTimersByTimeAsync(32_000);
    expect([guest.routes, guest.dialog, guest.sent("POST").length]).toEqual([routes, dialog, 1]);
  });

  it.each<Effect>([
    { effect: "broken", as: "page" },
    { effect: "abandoned", status: 504, delay: 10 },
  ])("is booked only once if the response is lost: %j", async (effect) => {
    guest = await openReservations();
    guest.app.sandbox.faults.add({ ...effect, endpoint: "RESERVATIONS", times: 1 });
    const number = await guest.book("2026-05-02");
    expect([guest.dialog, guest.routes]).toEqual([null, [confirmationPage]]);
    expect(guest.bookings().map(({ confirmationNumber }) => confirmationNumber)).toEqual([number]);
  });

  it.each([
    ["lost", [confirmationPage], null],
    ["unreachable", [], expect.stringMatching("Taken")],
  ] as const)("is looked up after a refused RETRY: %s", async (effect, routes, dialog) => {
    guest = await openReservations();
    const { root, sandbox } = guest.app;
    root.network.enableNetworkRetryOnError = true;
    await guest.search();
    Object.assign(guest.model, mia);
    vi.useFakeTimers({ now: new Date(noon) });
    const call = { endpoint: "RESERVATIONS", method: "POST", times: 1 } as const;
    sandbox.faults.add({ ...call, effect });
    sandbox.faults.add({ ...call, effect: "refused", status: 400, message: "Taken" });
    void guest.press();
    await vi.advanceTimersByTimeAsync(1_000);
    root.network.flush();
    await vi.advanceTimersByTimeAsync(1_000);
    expect([guest.routes, guest.dialog]).toEqual([routes, dialog]);
  });

  it("stays at its restaurant if the list of restaurants loads late", async () => {
    guest = await openReservations();
    const { model, store, app } = guest;
    await guest.search();
    Object.assign(model, mia);
    app.sandbox.faults.add({
      effect: "slow",
      delay: 60,
      endpoint: "RESERVATION_RESTAURANTS",
      times: 1,
    });
    const late = store.getAllReservationRestaurants(atlanta);
    await guest.press();
    await late;
    expect(model.restDetails?.restaurantNumber).toBe(kissimmee);
    expect(guest.bookings()).toMatchObject([{ restaurant: kissimmee }]);
  });

  it("loads its restaurant's PDF menu, and the way back opens the guest's reservations", async () => {
    guest = await openReservations({ brand: "QN", login: "ana@example.com" });
    const { model, store } = guest;
    await guest.search(5002);
    await guest.press();
    await vi.waitFor(() => expect(model.pdfMenuUrl).toMatch(/5002$/));
    store.handleBackToMyReservations();
    expect(guest.app.phone.openedRoutes.at(-1)).toEqual({
      path: "/ReservationsWithTopTabsInBottomTab",
      params: [{ name: "tabIndex", value: 1 }],
    });
    expect(model).toMatchObject({ confirmationNumber: "", noOfGuests: "2", firstName: "Ana" });
  });

  it("on the web page, a missing time returns its section, and the confirmation opens by its number", async () => {
    guest = await openReservations({ platform: { PLATFORM_TYPE: PlatformType.WEB } });
    const { model } = guest;
    await guest.search();
    Object.assign(model, mia, { reservationTime: "" });
    model.setErrorsYPosition("email", 40);
    expect(await guest.press()).toBe("RESERVATION_TIME_REF");
    model.reservationTime = "18:30:00";
    await guest.press();
    const query = `confirmationNumber=${model.confirmationNumber}&action=confirm`;
    expect(guest.routes).toEqual([`${confirmationPage}?${query}`]);
    expect(guest.reminders.size).toBe(0);
  });

  it("isn't sent while a field is missing or invalid, and the form scrolls there", async () => {
    guest = await openReservations();
    const { model, store } = guest;
    await guest.search();
    Object.assign(model, mia, { email: "mia", seatingOptions: ["STANDARD"] });
    const positions = { reservationDetailsError: 100, reservationTime: 100, email: 40 };
    for (const [field, position] of Object.entries(positions)) {
      model.setErrorsYPosition(field, position);
    }
    expect(await guest.press()).toBe(100 + 40 + 30 + 550);
    model.forgetTime();
    expect(await guest.press()).toBe(300);
    expect(model.errObj?.errKey).toBe(ReservationSelectedCTA.SEATING_OPTION);
    expect(store.isReserveClicked).toBe(2);
    expect(guest.sent("POST")).toHaveLength(0);
  });
});

describe("with several tables booked", () => {
  let [first, second]: string[] = [];
  beforeEach(async () => {
    guest = await openReservations();
    first = await guest.book("2026-05-10");
    second = await guest.book("2026-05-20");
    expect(remindedAt()).toEqual([
      [5, 10, 17, 30],
      [5, 20, 17, 30],
    ]);
  });

  const cancel = (number: string) => {
    guest.model.confirmationNumber = number;
    return guest.store.cancelReservation(false);
  };

  it("cancelling one after a restart removes only its own reminder", async () => {
    await guest.restart();
    expect(await Promise.all([cancel(first), cancel(first)])).toEqual([true, true]);
    expect(await guest.store.cancelReservation()).toBe(false);
    expect(guest.sent("DELETE")).toHaveLength(1);
    expect(guest.events("ReservationCancel")).toMatchObject([
      { reservationConfirmationNumber: first },
    ]);
    // The reminder is removed while the dialog is still open.
    await vi.waitFor(() => expect(remindedAt()).toEqual([[5, 20, 17, 30]]));
    expect(guest.model.showReservationCancelSuccessModal.showModal).toBe(true);
    await guest.store.handleReservationCancellationSuccessConfirm();
    expect(guest.model.showReservationCancelSuccessModal.showModal).toBe(false);
    expect(guest.bookings()).toMatchObject([{ confirmationNumber: second }]);
  });

  it("the dialog about a cancelled reservation closes when another one is changed", async () => {
    const { model, store } = guest;
    model.confirmationNumber = first;
    await store.cancelReservation();
    expect(model.showReservationCancelSuccessModal.showModal).toBe(true);
    await store.handleEditReservationLink({ confirmationNumber: second });
    await guest.press();
    expect(guest.routes.at(-1)).toBe("/reservations/reservation-confirmation");
    expect(model.showReservationCancelSuccessModal.showModal).toBe(false);
  });

  it("a slow cancellation keeps the reservation opened meanwhile, and its message names the other one", async () => {
    const { model, store, app } = guest;
    model.confirmationNumber = first;
    app.sandbox.faults.add({ effect: "slow", delay: 200, method: "DELETE", times: 1 });
    const cancelled = store.cancelReservation();
    await store.handleEditReservationLink({ confirmationNumber: second });
    expect(await cancelled).toBe(true);
    expect(app.root.appMessages.subTitles?.[0]).toMatch("Your other reservation");
    await store.handleReservationCancellationSuccessConfirm();
    expect(model.confirmationNumber).toBe(second);
  });

  it("two reservations can be cancelled at the same time", async () => {
    expect(await Promise.all([cancel(first), cancel(second)])).toEqual([true, true]);
    expect(guest.bookings()).toEqual([]);
    await vi.waitFor(() => expect(guest.reminders.size).toBe(0));
  });

  it.each([
    ["refused", { status: 200, body: { statusCode: 200, statusMessage: "Too late" } }],
    ["failed", { status: 500, body: {} }],
  ])("a %s cancellation shows an error and keeps table and reminder", async (_, answer) => {
    guest.app.sandbox.faults.add({ effect: "refused", endpoint: "RESERVATIONS", ...answer });
    expect(await cancel(first)).toBe(false);
    expect(guest.dialog).toBe("Unable to cancel your reservation at the moment.");
    expect(guest.model.confirmationNumber).toBe(first);
    guest.app.root.appMessages.dialogOptions?.okBtnOnClick?.();
    expect(guest.routes.at(-1)).toBe("/home");
    expect(guest.reminders.size).toBe(2);
  });

  it("a change moves only its own reminder, and a failed change moves none", async () => {
    // An invalid phone number mustn't block the change, because the form locks it.
    guest.bookings()[0].visitor.phoneNumber = "555";
    await guest.restart();
    const { model, store, app } = guest;
    await store.handleEditReservationLink({ confirmationNumber: first });
    expect(store.isReservationCtaDisabled).toBe(true);
    await store.handleDateChange(new Date(2026, 4, 12));
    expect(store.isReservationCtaDisabled).toBe(false);

    app.sandbox.faults.add({ effect: "refused", endpoint: "RESERVATIONS", message: "", times: 1 });
    await guest.press();
    expect(guest.dialog).toBe("Unable to update your reservation at the moment");
    expect([guest.reminders.size, store.isEditReservation]).toEqual([2, true]);

    await guest.press();
    expect(guest.bookings()).toHaveLength(2);
    expect([model.confirmationNumber, store.isEditReservation]).toEqual([first, false]);
    expect(guest.routes).toEqual([confirmationPage]);
    await vi.waitFor(() =>
      expect(remindedAt()).toEqual([
        [5, 20, 17, 30],
        [5, 12, 17, 30],
      ]),
    );
  });
});
