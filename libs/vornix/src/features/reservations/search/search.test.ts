import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import type { EndpointKey } from "vornix/api/endpoints";
import type { SessionDetails } from "vornix/api/types/user-types";
import { ReservationSelectedCTA } from "../form/form-parts";
import { atlanta, kissimmee, newYork, openReservations } from "../testing/open-reservations";

type App = Awaited<ReturnType<typeof openReservations>>;
let guest: App;

beforeEach(async () => {
  vi.useFakeTimers({ now: new Date("2026-05-01T16:00:00Z"), toFake: ["Date"] });
  guest = await openReservations();
});
afterEach(() => {
  vi.useRealTimers();
});

const withoutTables = 1001;
const slow = (endpoint: EndpointKey, delay = 60) =>
  guest.app.sandbox.faults.add({ effect: "slow", delay, endpoint, times: 1 });
const refused = (endpoint: EndpointKey, message: string) =>
  guest.app.sandbox.faults.add({ effect: "refused", endpoint, message, times: 1 });
const searches = () => guest.app.sandbox.calls.to("RESERVATION_AVAILABLE_TIMESLOTS");
const restaurantOf = (number: number) => {
  const { locationsList } = guest.model;
  return locationsList.find(({ restaurantNumber }) => restaurantNumber === number) as never;
};

describe("the restaurant", () => {
  it("is the order's, or else picked from a list that opens with the guest's state", async () => {
    const { model, store, app } = guest;
    app.root.user.currentUserLocation = { coords: { latitude: 33.8486, longitude: -84.3733 } };
    await store.getAllReservationRestaurants();
    await vi.waitFor(() => expect(model.selectedLocationState).toBe("georgia"));
    expect(model.isChangeLocationModalOpen).toBe(true);
    await store.handleDateChange(new Date(2026, 4, 2));
    expect(model.restAvailableSlotsError).toBeUndefined();

    model.reservationDateinTimestamp = new Date(2026, 11, 25);
    await store.selectLocation(restaurantOf(kissimmee));
    expect(model).toMatchObject({
      isChangeLocationModalOpen: false,
      selectedLocationState: "Florida",
      reservationDateinTimestamp: new Date(2026, 11, 26),
      reservationTime: "18:30:00",
    });

    const session = app.root.user.sessionDetails as SessionDetails;
    const orderAt = (number: number) => {
      const restaurantDetails = { restaurantNumber: String(number) };
      app.root.user.sessionDetails = { ...session, restaurantDetails };
      return store.getAllReservationRestaurants();
    };
    await orderAt(withoutTables);
    await vi.waitFor(() => expect(searches()).toHaveLength(2));
    expect(model).toMatchObject({
      isChangeLocationModalOpen: false,
      restDetails: { restaurantNumber: kissimmee },
    });
    await orderAt(atlanta);
    await vi.waitFor(() => expect(model.restDetails?.restaurantNumber).toBe(atlanta));
    await store.getAllReservationRestaurants(withoutTables);
    await vi.waitFor(() => expect(model.isChangeLocationModalOpen).toBe(true));
  });

  it("is listed by the state that the guest chooses before the position is known", async () => {
    const { model, store, app } = guest;
    app.root.user.currentUserLocation = { coords: { latitude: 33.8486, longitude: -84.3733 } };
    await store.getAllReservationRestaurants();
    model.selectedLocationState = "Florida";
    await store.setStateBasedOnUserCoords();
    expect(model.selectedLocationState).toBe("Florida");
  });

  it("is the one that was picked last when the site creates a new form", async () => {
    const { model, store } = guest;
    await store.getAllReservationRestaurants();
    await store.selectLocation(restaurantOf(atlanta));
    model.restDetails = undefined;
    await store.getAllReservationRestaurants();
    await vi.waitFor(() => expect(model.restDetails).toMatchObject({ restaurantNumber: atlanta }));
  });

  it("isn't asked for because an earlier form had none", async () => {
    const { model, store } = guest;
    await store.getAllReservationRestaurants();
    await vi.waitFor(() => expect(model.isChangeLocationModalOpen).toBe(true));
    await guest.search();
    expect(model.isChangeLocationModalOpen).toBe(false);
  });

  it("stays the one that the guest has picked when a list of restaurants loads late", async () => {
    const { model, store } = guest;
    await guest.search();
    slow("RESERVATION_RESTAURANTS");
    const late = store.getAllReservationRestaurants(newYork);
    await store.selectLocation(restaurantOf(atlanta));
    await late;
    expect(model.restDetails?.restaurantNumber).toBe(atlanta);
    expect(searches().map(({ query }) => query.restaurantNum)).toEqual(["1002", "1004"]);
  });

  it("can be changed after a party was too large, even if the next one has no free table", async () => {
    const { model, store } = guest;
    await guest.search();
    model.noOfGuests = "11+";
    model.currentSelectedCTA = ReservationSelectedCTA.MAX_GUESTS;
    refused("RESERVATION_AVAILABLE_TIMESLOTS", "None");
    await store.selectLocation(restaurantOf(atlanta));
    expect([model.noOfGuests, model.disableReservation]).toEqual(["2", false]);
  });

  it("can't be chosen if the list fails to load, and the error opens the home screen", async () => {
    refused("RESERVATION_RESTAURANTS", "Down");
    await guest.store.getAllReservationRestaurants();
    expect(guest.dialog).toBe("Unable to fetch restaurants.");
    guest.app.root.appMessages.dialogOptions?.okBtnOnClick?.();
    expect(guest.routes).toEqual(["/home"]);
    const empty = { effect: "refused", status: 200, body: { statusCode: 200 } } as const;
    guest.app.sandbox.faults.add({ ...empty, endpoint: "RESERVATION_RESTAURANTS" });
    await guest.store.getAllReservationRestaurants();
    expect(guest.model.restDetails).toBeUndefined();
  });
});

describe("free times", () => {
  beforeEach(() => guest.search());

  it("are those of the day chosen last, even if another day loads later", async () => {
    const { model, store } = guest;
    slow("RESERVATION_RESTAURANT_TIMESLOTS");
    const late = store.handleDateChange(new Date(2026, 4, 10));
    // The chosen time of the previous day is cleared at once.
    expect(model.reservationTime).toBe("");
    await store.handleDateChange(new Date(2026, 4, 11));
    model.reservationTime = "20:00:00";
    await late;
    expect([model.reservationTime, model.isRestAvailableSlotsLoading]).toEqual(["20:00:00", false]);
    expect(searches().at(-1)?.query.reservationDate).toBe("05/11/2026");
  });

  it("are hidden while a new day loads", async () => {
    const { model, store } = guest;
    slow("RESERVATION_AVAILABLE_TIMESLOTS");
    const late = store.handleDateChange(new Date(2026, 4, 10));
    await vi.waitFor(() => expect(searches()).toHaveLength(2));
    slow("RESERVATION_RESTAURANT_TIMESLOTS", 120);
    const newest = store.handleDateChange(new Date(2026, 4, 11));
    await late;
    expect([model.restAvailableSlotsResp, model.isRestAvailableSlotsLoading]).toEqual([[], true]);
    await newest;
    expect([model.reservationTime, model.isRestAvailableSlotsLoading]).toEqual(["18:30:00", false]);
  });

  it("leave the calendar or the party sizes open if they load late", async () => {
    const { model, store } = guest;
    for (const part of [ReservationSelectedCTA.DATE, ReservationSelectedCTA.GUESTS]) {
      const search = store.getRestaurantAvailableSlots();
      model.currentSelectedCTA = part;
      expect(await search).toBe(true);
      expect(model.currentSelectedCTA).toBe(part);
    }
  });

  it("aren't searched if the party is too large", async () => {
    const { model, store } = guest;
    slow("RESERVATION_AVAILABLE_TIMESLOTS");
    const late = store.getRestaurantAvailableSlots();
    model.noOfGuests = "11+";
    await late;
    expect([model.restAvailableSlotsResp, model.isRestAvailableSlotsLoading]).toEqual([[], false]);
    expect(await store.getRestaurantAvailableSlots()).toBe(false);
    await store.handleDateChange(new Date(2026, 4, 10));
    expect(model.currentSelectedCTA).toBe(ReservationSelectedCTA.MAX_GUESTS);
    expect(store.isReservationCtaDisabled).toBe(true);
    expect(searches()).toHaveLength(2);
  });

  it.each(["13+", ""])(
    "load for the new day once a party size of %j is corrected",
    async (size) => {
      const { model, store, app } = guest;
      const days = () => app.sandbox.calls.to("RESERVATION_RESTAURANT_TIMESLOTS");
      model.noOfGuests = size;
      await store.handleDateChange(new Date(2026, 4, 10));
      expect([model.reservationTime, days()]).toEqual(["", [expect.anything()]]);
      model.noOfGuests = "4";
      expect(await store.getRestaurantAvailableSlots()).toBe(true);
      expect(days().map(({ query }) => query.requestDate)).toEqual(["05/01/2026", "05/10/2026"]);
      expect(model.reservationTime).toBe("18:30:00");
    },
  );

  it("are replaced by today's if the chosen day is over", async () => {
    const { model, store } = guest;
    vi.setSystemTime("2026-05-02T13:00:00Z");
    await store.tables.selectTodayIfPast();
    await store.tables.selectTodayIfPast();
    expect(searches().map(({ query }) => query.reservationDate)).toEqual([
      "05/01/2026",
      "05/02/2026",
    ]);
    expect(model.reservationTime).toBe("18:30:00");
  });

  it("are today's if the app opens the form again after midnight", async () => {
    vi.setSystemTime("2026-05-02T13:00:00Z");
    await guest.search();
    expect(searches().at(-1)?.query.reservationDate).toBe("05/02/2026");
  });

  it("clear the error of a failed search", async () => {
    const { model, store } = guest;
    refused("RESERVATION_AVAILABLE_TIMESLOTS", "Try later.");
    await store.getRestaurantAvailableSlots(false);
    expect(model.restAvailableSlotsError).toBe("Try later.");
    await store.getRestaurantAvailableSlots(false);
    expect(model.restAvailableSlotsError).toBe("");
  });

  it("aren't searched if the day fails to load, and its error stays", async () => {
    const { model, store } = guest;
    refused("RESERVATION_RESTAURANT_TIMESLOTS", "No plan for that day.");
    await store.handleDateChange(new Date(2026, 4, 10));
    await store.getRestaurantAvailableSlots();
    expect(model).toMatchObject({
      restAvailableSlotsError: "No plan for that day.",
      preferredTime: "No Slots",
      reservationTime: "",
      isRestAvailableSlotsLoading: false,
    });
    expect(searches()).toHaveLength(1);

    // With `false`, the chosen time stays.
    model.reservationTime = "13:00:00";
    refused("RESERVATION_RESTAURANT_TIMESLOTS", "");
    await store.getRestaurantTimeslots(false);
    await store.getRestaurantAvailableSlots(false);
    store.resetReservationTime();
    expect(model.reservationTime).toBe("13:00:00");
    expect(model.restAvailableSlotsError).toBe("Unable to find time slots for this location.");
  });

  it.each([
    [
      "no table is left",
      { status: 200, body: { availableSlots: [] } },
      /restaurant directly at .*\d\./,
    ],
    ["the search fails", { status: 500, body: {} }, /^Unable to find available slots/],
  ])("are replaced by a message if %s", async (_, answer, reason) => {
    const { model, store, app } = guest;
    const endpoint = "RESERVATION_AVAILABLE_TIMESLOTS";
    app.sandbox.faults.add({ effect: "refused", endpoint, ...answer });
    expect(await store.getRestaurantAvailableSlots()).toBe(false);
    expect(model.restAvailableSlotsError).toMatch(reason);
    expect(model.isRestAvailableSlotsLoading).toBe(false);
  });

  it("have the preferred one selected, with its standard seating", async () => {
    const { model, store } = guest;
    // The preferred time of a loaded reservation may have a leading zero.
    for (const [wished, time] of [
      ["5:00 PM", "17:00:00"],
      ["06:00 PM", "18:00:00"],
    ]) {
      model.preferredTime = wished;
      await store.getRestaurantAvailableSlots();
      expect([model.reservationTime, model.selectedSeatingOption]).toEqual([time, "STANDARD"]);
    }
    model.seatinOptionFromUrl = "patio";
    expect(store.getSeatingOptionForDefault(["STANDARD", "PATIO"])).toBe("PATIO");
    expect(store.getSeatingOptionForDefault(["BOOTH"])).toBe("");

    await guest.search(newYork);
    model.preferredTime = "7:00 PM";
    await store.getRestaurantAvailableSlots();
    expect([model.reservationTime, model.restAvailableSlotsResp?.length]).toEqual(["", 7]);
  });
});
