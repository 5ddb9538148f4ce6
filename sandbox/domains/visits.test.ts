import { beforeEach, describe, expect, it } from "vitest";
import { createInstance } from "vornix/api/api-services";
import { createSandbox, type Sandbox } from "../sandbox";
import { restaurantsOf } from "../world/restaurants";

let sandbox: Sandbox;
let services: ReturnType<typeof createInstance>;

const begin = (brand: "PQ" | "QN") => {
  // Six o'clock in the evening in Orlando, on a Friday.
  sandbox = createSandbox({ brand, now: "2026-05-01T22:00:00Z" });
  services = createInstance();
  sandbox.connect().attach(services);
};

beforeEach(() => begin("PQ"));

const guest = {
  firstName: "Ana",
  lastName: "Ortega",
  email: "ana@example.com",
  phoneNumber: "4075550142",
};

function present<T>(response: T | null | undefined): T {
  if (response == null) throw new Error("There was no response");
  return response;
}

const withCode = (code: string) =>
  expect.objectContaining({ errors: [expect.objectContaining({ code })] });

describe("a waitlist", () => {
  const join = () =>
    services.Waitlist.createWaitlistUser({
      ...guest,
      partySize: 2,
      restaurantNum: "1001",
      eclubOptin: false,
      signUpSource: "",
    });

  it("gets shorter as time passes, and ends once a checked-in guest has a table", async () => {
    const { waitListDetail } = present(await join());
    expect(waitListDetail).toMatchObject({ waitListPositionValue: 5, lowQuote: 24 });
    await expect(join()).rejects.toEqual(withCode("WL402"));

    const waitListId = waitListDetail?.waitListId ?? "";
    sandbox.clock.advance({ minutes: 13 });
    const later = await services.Waitlist.getWaitlistDetails({ waitListId });
    expect(later?.waitListDetail?.waitListPositionValue).toBe(3);

    const visitId = waitListDetail?.visitId ?? "";
    const visit = { concept: "PQ", corporationId: "7", locationNumber: "1001", visitId };
    await services.Waitlist.checkInVisit(visit);
    const response = await services.Waitlist.getVisitByVisitID(visit);
    expect(response.visit?.status).toBe("Arrived");
    expect(response.waitlist?.visits?.visit).toHaveLength(3);
    sandbox.clock.advance({ hours: 1 });
    await expect(services.Waitlist.getWaitlistDetails({ waitListId })).rejects.toBeDefined();
  });
});

describe("a reservation", () => {
  it("can be made, found, changed and cancelled, but not made twice for the same time", async () => {
    const reservationInfo = {
      restaurantNum: "1002",
      partySize: 4,
      seatingType: "STANDARD",
      eventInfo: {},
      userDetail: { ...guest, phone: guest.phoneNumber },
      timeSlot: { reservationDate: "05/02/2026", reservationTime: "06:30 PM" },
    };
    const slots = await services.Reservation.getRestaurantAvailableslots({
      restaurantNum: "1002",
      partySize: 4,
      reservationDate: "05/02/2026",
      reservationTime: "06:30 PM",
    });
    expect(slots).toContainEqual({ time: "18:30:00", seatingTypes: ["STANDARD"] });

    const confirmationNumber = await services.Reservation.createReservation({ reservationInfo });
    await expect(services.Reservation.createReservation({ reservationInfo })).rejects.toMatchObject(
      {
        errors: [{ message: expect.stringContaining("2.5") }],
      },
    );
    await services.Reservation.updateReservation({
      reservationInfo: { ...reservationInfo, confirmationNumber, partySize: 5 },
    });
    const found = await services.Reservation.getReservations({ email: guest.email });
    expect(found.activeReservations?.map(({ details }) => details)).toEqual([
      { date: "2026-05-02", time: "06:30 PM", partySize: 5 },
    ]);
    expect(await services.Reservation.deleteReservation({ confirmationNumber })).toBe(true);
  });
});

describe("a table's check", () => {
  it("can be paid in parts, but not overpaid", async () => {
    const paymentCode = "100-200-300-001";
    const check = await services.Check.getCheckDetails(null, { paymentCode });
    const balance = check.order?.balance?.value ?? 0;
    const pay = (amount: number) =>
      services.Check.payCheck(
        {
          paymentCode,
          paymentCollection: [{ wallet: { transType: "APP", amount, tipAmount: 2 } }],
        },
        null,
      );
    const partly = await pay(20);
    expect(partly.order?.balance?.value).toBeCloseTo(balance - 20, 5);
    await expect(pay(balance)).rejects.toEqual(withCode("ERROR_CHECK_OVER_PAID"));
    await pay(Math.round((balance - 20) * 100) / 100);
    await expect(pay(1)).rejects.toEqual(withCode("ERROR_CHECK_CLOSED"));
    await expect(services.Check.getCheckDetails(null, { paymentCode })).rejects.toEqual(
      withCode("PS419"),
    );
  });
});

describe("a wine locker", () => {
  it("opens only for its members, who can send and accept gifts", async () => {
    begin("QN");
    const { WineLocker } = services;
    const authenticate = (email: string) => WineLocker.guestAuthentication({ email });
    const { token = "", userID = "" } = present(await authenticate("ana@example.com"));
    const { lockers = [] } = present(await WineLocker.getLockersByOwner(userID, token));
    const [{ lockerID, lockerWines = [] }] = lockers;
    const stranger = await authenticate("leo@example.com");
    await expect(
      WineLocker.getWineLockerDetails(lockerID, stranger?.token ?? ""),
    ).rejects.toBeDefined();

    await WineLocker.createGift(
      {
        lockerID,
        gifterUserID: userID,
        giftMessage: "Cheers",
        bottleCount: 2,
        lockerWineIDs: [lockerWines[0].lockerWineID],
        gifteeEmail: "leo@example.com",
      },
      token,
    );
    const after = await WineLocker.getWineLockerDetails(lockerID, token);
    expect(after?.lockerWines).toHaveLength(lockerWines.length - 2);
    const { giftHistory, receivedGiftHistory } = present(
      await WineLocker.getWineLockerHistory(lockerID, token),
    );
    expect(giftHistory).toMatchObject([{ bottleCount: 2, status: "Originated" }]);
    await WineLocker.acceptGift(String(receivedGiftHistory?.[0].giftID), "true", token);
    const accepted = await WineLocker.getWineLockerDetails(lockerID, token);
    expect(accepted?.lockerWines).toHaveLength(lockerWines.length - 1);
  });
});

it.each([
  ["PQ", "03:00 PM"],
  ["QN", "04:00 PM"],
] as const)(
  "the happy hour page and the restaurant details of %s show the same start, %s",
  async (brand, startTime) => {
    begin(brand);
    const { number } = restaurantsOf(brand)[0];
    const page = present(await services.HappyHour.getHappyHourDetails(number));
    expect(page.happyHourDetails?.locationDetail?.restaurantHours).toMatchObject([
      { hourCode: "HH", dayOfWeek: 2, endDayOfWeek: 6, startTime },
      { hourCode: "LNHH", endTime: "10:00 PM" },
    ]);
    const { restaurantHours } = present(
      await services.Restaurant.getRestaurantDetailsByNumber(number),
    );
    const days = restaurantHours?.flatMap(({ hoursInfo }) => hoursInfo ?? []);
    expect(days?.filter(({ hourCode }) => hourCode === "HH")).toMatchObject(
      [6, 2, 3, 4, 5].map((dayOfWeek) => ({ dayOfWeek, startTime })),
    );
  },
);
