import { expect, it, vi } from "vitest";
import type { OrderSummary } from "vornix/api/types/curbside-types";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { Messages } from "vornix/core/messages/messages";
import { forgetTexts, initi18n } from "vornix/foundation/texts";
import { CurbsideModel } from "./curbside-model";

function openModel(orderSummary: OrderSummary = {}, numParkingSpots = 12) {
  const messages = new Messages(null);
  const model = new CurbsideModel(messages);
  model.setCheckSummaryData({ orderSummary });
  const features = { curbSideTogoEnabled: true };
  model.setRestaurantData({ numParkingSpots, features } as RestaurantDetails);
  return { model, messages };
}

it("accepts parking spots from 1 to 99 only", () => {
  const { model } = openModel();
  const kept = [7, 0, "0", 100, "1a", -3, "42", null].map((spot) => {
    model.parkingSpotValue = spot;
    return model.parkingSpotValue;
  });
  expect(kept).toEqual([7, 7, 7, 7, 7, 7, "42", null]);
});

it.each([
  ["Please select a vehicle type and color.", "OK", {}],
  ["Please select a vehicle color.", "OK", { vehicleType: "Van", parkingSpotValue: 3 }],
  ["Please enter a parking spot number.", "Add", { vehicleType: "Van", vehicleColor: "Red" }],
  [
    "Invalid parking spot number. The available parking spot range is 1 to 12.",
    "Update",
    { vehicleType: "Van", vehicleColor: "Red", parkingSpotValue: 13 },
  ],
  [
    "Please enter your parking spot details.",
    "Add",
    { vehicleType: "Van", vehicleColor: "Red", inputMode: "DESCRIPTIONINPUT" },
  ],
])("incomplete data shows one dialog: %s", (message, button, input) => {
  const { model, messages } = openModel();
  Object.assign(model, input);
  expect(model.isCheckinDataValid()).toBe(false);
  expect([messages.title, messages.subTitles]).toEqual(["", [message]]);
  expect(messages.dialogOptions).toEqual({ undismissible: true, okBtnText: button });
});

it("a description is cut at the maximum length, and is then valid", () => {
  const { model } = openModel({}, 0);
  model.parkingDescription = "x".repeat(300);
  Object.assign(model, { vehicleType: "Van", vehicleColor: "Red" });
  expect(model.parkingDescription).toHaveLength(250);
  expect(model.isCheckinDataValid()).toBe(true);
});

it("an order is named by its online number, or else by its check number", () => {
  const orderID = [
    { ID: "ab12", source: "VOSK" },
    { ID: "300", source: "KV" },
  ];
  const online = openModel({ orderIDs: { orderID }, totalAmount: 20.5, tipAmount: 2 }).model;
  expect([online.orderID, online.id, online.totalAmount]).toEqual(["300", "Order #300", "22.50"]);
  const offline = openModel({ orderIDs: { orderID: [orderID[0]] }, checkNumber: "9" }).model;
  expect([offline.orderID, offline.id, offline.orderType]).toEqual(["AB12", "Check #9", "offline"]);
  expect(openModel().model.orderID).toBeNull();
});

it.each(["UTC", "America/Los_Angeles"])(
  "the check-in and its banner are available at the right time on a phone in %s",
  (zone) => {
    vi.stubEnv("TZ", zone);
    const pickup = { pickUpDateTime: new Date(2026, 4, 1, 18, 0), fulfillmentMethod: "CURBSIDE" };
    const opensAt = (time: string) => ({ checkInAvailableAfter: `2026-05-01T${time}:00-04:00` });
    const isOpen = (summary: OrderSummary) =>
      openModel({ ...pickup, ...summary }).model.isCheckInAvailable;
    expect(["17:30", "17:00", "18:00"].map((time) => isOpen(opensAt(time)))).toEqual([
      true,
      false,
      false,
    ]);
    expect(isOpen({ ...opensAt("17:30"), checkInAvailable: false })).toBe(false);
    expect(isOpen({ ...opensAt("17:30"), checkInDateTime: new Date() })).toBe(false);

    const { model } = openModel({ ...pickup, pickUpTimestamp: "2026-05-01T18:00:00-04:00" });
    vi.useFakeTimers({ toFake: ["Date"] });
    const isShown = ["2026-05-01T21:59:00Z", "2026-05-01T22:00:00Z", "2026-04-30T20:00:00Z"].map(
      (now) => {
        vi.setSystemTime(now);
        return model.showCurbsideBanner;
      },
    );
    vi.setSystemTime("2026-05-01T22:10:00Z");
    const { model: late } = openModel({ ...pickup, ...opensAt("17:30"), checkInAvailable: true });
    isShown.push(late.showCurbsideBanner);
    vi.useRealTimers();
    vi.unstubAllEnvs();
    expect(isShown).toEqual([true, false, false, true]);
  },
);

it("eClub, survey and promotion are available only with a text for them", async () => {
  const { model } = openModel();
  await initi18n({ appConfigData: { "text.curbside_survey": "", "text.curbside_promo": "Hi" } });
  const { isEclubAvailable, isSurveyAvailable, isPromoRichTextAvailable } = model;
  forgetTexts();
  expect([isEclubAvailable, isSurveyAvailable, isPromoRichTextAvailable]).toEqual([
    false,
    false,
    true,
  ]);
});
