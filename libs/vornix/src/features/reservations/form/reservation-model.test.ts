import { afterEach, beforeEach, describe, expect, it } from "vitest";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { Reservation } from "vornix/api/types/reservation-types";
import type { RestaurantRecord } from "vornix/api/types/restaurant-types";
import { forgetTexts, initi18n } from "vornix/foundation/texts";
import { likelyTime, timeNear } from "./preferred-times";
import { ReservationModel } from "./reservation-model";

let model: ReservationModel;
beforeEach(() => {
  model = new ReservationModel();
});

const restaurant = (stateName: string, ...phones: [type: string, phoneNumber: string][]) =>
  ({
    restaurantName: stateName,
    contactDetail: {
      address: { stateName },
      phoneDetail: phones.map(([type, phoneNumber]) => ({ type, phoneNumber })),
    },
  }) as RestaurantRecord;

const reservation: Reservation = {
  confirmationNumber: "R1",
  restaurantDetail: restaurant("Florida"),
  details: { date: "2026-05-03", time: "06:30 PM", partySize: 4 },
  seatingType: "PATIO",
  userDetail: { firstName: "Leo", lastName: "Marsh", phone: "+1 407-555-0101", email: "leo@x.com" },
  eventInfo: { specialRequests: "A quiet table", isBusiness: true },
};

describe("the preferred times to choose from", () => {
  it.each([
    ["start at a full five minutes", "17:02", "18:00", 0, "5:05 PM, 5:20 PM, 5:35 PM, 5:50 PM"],
    ["include the end", "6:00 PM", "8:00 PM", 60, "6:00 PM, 7:00 PM, 8:00 PM"],
    ["continue after noon", "11:58:00", "13:00:00", 60, "12:00 PM, 1:00 PM"],
    ["are empty if the hours end after midnight", "17:00", "01:00", 30, ""],
    ["are empty if the end is missing", "17:00", "", 30, ""],
    ["ignore a negative interval", "17:00", "17:15", -5, "5:00 PM, 5:15 PM"],
    ["are empty if the hours can't be parsed", "noon", "25:00", 30, ""],
  ])("%s", (_, startTime, endTime, interval, times) => {
    model.restTimeSlotsResp = { startTime, endTime, interval };
    expect(model.availableSlots.join(", ")).toBe(times);
  });

  it.each([
    [["5:00 PM", "9:00 PM"], "6:30 PM"],
    [["11:00 AM", "6:30 PM"], "6:30 PM"],
    [["11:00 AM", "2:00 PM"], "11:00 AM"],
    [[], "No Slots"],
  ])("among %j, %s is preselected", (times, likely) => {
    expect(likelyTime(times)).toBe(likely);
  });

  it("the preferred time is rounded down to one in the list", () => {
    const times = ["5:00 PM", "6:00 PM", "7:00 PM"];
    const preferred = ["06:00 PM", "6:30 PM", "4:00 PM", "No Slots"];
    expect(preferred.map((time) => timeNear(times, time))).toEqual([
      "6:00 PM",
      "6:00 PM",
      "5:00 PM",
      "5:00 PM",
    ]);
  });
});

describe("the form", () => {
  afterEach(forgetTexts);

  it("has an error for each invalid field, with the brand's own message if there is one", async () => {
    const mandatory = "This field is mandatory";
    model.noOfGuests = "11+";
    expect(model.errors).toEqual({
      firstName: mandatory,
      lastName: mandatory,
      email: mandatory,
      phoneNumber: mandatory,
      reservationTime: mandatory,
      noOfGuests: "Please Enter your Party-size",
    });
    await initi18n({
      appConfigData: {
        "error.reserve_table.invalidFirstName": "Your name?",
        "error.reserve_table.invalidEmail": "",
      },
    });
    Object.assign(model, { firstName: " A ", lastName: "B", email: "abc", phoneNumber: "407.555" });
    Object.assign(model, { noOfGuests: "2", reservationTime: "18:30:00" });
    expect(model.errors).toEqual({
      firstName: "Your name?",
      email: "Please enter a valid email",
      phoneNumber: "Phone number is not valid",
    });
    Object.assign(model, { firstName: "Al", email: "al@korvel.com", phoneNumber: "" });
    model.phoneNumber = "4075550101";
    expect([model.isValid, model.isModelValid]).toEqual([true, true]);
  });

  it("is filled from a reservation, with its guest's phone number", () => {
    model.phoneNumber = "(407) 555-9999";
    model.updatevalues(reservation);
    expect(model).toMatchObject({
      phoneNumber: "(407) 555-0101",
      noOfGuests: "4",
      showSpecialRequests: true,
      reservationTime: "18:30:00",
      preferredTime: "06:30 PM",
      confirmationNumber: "R1",
      reservationDateinTimestamp: new Date(2026, 4, 3),
      reservationTypeIsBusiness: true,
    });
    const withoutGuest = { ...reservation, userDetail: null, eventInfo: null };
    model.updatevalues(withoutGuest as unknown as typeof reservation);
    expect([model.firstName, model.specialRequestsText]).toEqual(["", ""]);
  });

  it.each<[string, boolean, () => void]>([
    ["nothing", true, () => {}],
    ["the preferred time", true, () => Object.assign(model, { preferredTime: "7:00 PM" })],
    ["clubs to the same", true, () => Object.assign(model, { secondarySubscriptions: ["DZ"] })],
    ["the party", false, () => Object.assign(model, { noOfGuests: "5" })],
    ["an answer", false, () => Object.assign(model, { reservationTypeIsBusiness: false })],
    ["the requests' switch", false, () => Object.assign(model, { showSpecialRequests: false })],
    [
      "the date to the same",
      false,
      () => Object.assign(model, { reservationDateinTimestamp: new Date(2026, 4, 3) }),
    ],
  ])("counts as unchanged after changing %s: %s", (_, isUnchanged, change) => {
    model.updatevalues(reservation);
    model.secondarySubscriptions = ["DZ"];
    expect(model.updateCTADisabled).toBe(false);
    model.setDetailsClone();
    change();
    expect(model.updateCTADisabled).toBe(isUnchanged);
  });

  it("loses the guest and the table in a reset, but keeps the restaurant", () => {
    model.updatevalues(reservation);
    model.reset();
    expect(model).toMatchObject({
      noOfGuests: "",
      phoneNumber: "",
      confirmationNumber: "",
      eclubOption: false,
      reservationTime: "",
      showSpecialRequests: false,
      restDetails: { restaurantName: "Florida" },
    });
  });
});

describe("the computed values", () => {
  it("restaurants are grouped by state", () => {
    const nowhere = { restaurantNumber: 9, contactDetail: {} } as ReturnType<typeof restaurant>;
    const known = ["Texas", "Florida", "Texas"].map((state) => restaurant(state));
    model.locationsList = [nowhere, ...known];
    const groups = () =>
      model.sortedReservationLocations.map(({ state, restaurants }) => [state, restaurants.length]);
    expect(groups()).toEqual([
      ["Florida", 1],
      ["Texas", 2],
      ["", 1],
    ]);
    model.selectedLocationState = "florida";
    expect(groups()).toEqual([["florida", 1]]);
  });

  it.each([
    [[["STANDARD"], ["DEFAULT"]], false, true],
    [[["DEFAULT"]], false, false],
    [[["STANDARD"], ["STANDARD", "PATIO"]], true, true],
    [[["PATIO"]], true, false],
    [[[]], true, false],
  ])("times %j have special seats: %s, one standard only: %s", (seats, needsNote, isOrdinary) => {
    model.restAvailableSlotsResp = seats.map((seatingTypes) => ({ time: "", seatingTypes }));
    expect(model.showAdditionalSeatingMsg).toBe(needsNote);
    expect(model.isSeatingTypeOnlyStandard).toBe(isOrdinary);
  });

  it("the phone number is the secondary one if there is no primary one", () => {
    expect(model.getRestContactInfo()).toBe("");
    model.restDetails = restaurant("Texas", ["Third", "1"], ["Secondary", "4075550101"]);
    expect(model.getRestContactInfo()).toBe("(407) 555-0101");
  });

  it("the sister brands' clubs come from the settings, and the latest reservation is first", () => {
    const setting = `"general-quarr-logo",'general-nuvamar--logo', "general-jx-logo"`;
    model.setAttributes({
      currentConceptCode: "PQ",
      configs: { "orderconf-secondary-signup": setting },
    } as unknown as AppAttributes);
    expect(model.secondarySignupSources).toEqual([
      { clubName: "QN", imageName: "quarr-club" },
      { clubName: "NQ", imageName: "nuvamar-club" },
      { clubName: undefined, imageName: "jx-club" },
    ]);
    const second = { ...reservation, confirmationNumber: "R2" };
    model.activeReservations = [reservation, second];
    expect(model.activeReservations).toEqual([second, reservation]);
  });
});
