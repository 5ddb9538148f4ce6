import { afterEach, expect, it } from "vitest";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { RestaurantDetails } from "vornix/api/types/restaurant-types";
import { forgetTexts, initi18n } from "vornix/foundation/texts";
import { RestaurantDetailModel } from "./restaurant-detail-model";

const restaurant = (features: string, more: object = {}) =>
  ({
    restaurantNumber: "123",
    features: Object.fromEntries(features.split(" ").map((feature) => [feature, true])),
    contactDetail: { address: { stateCode: "FL", city: "New Town" } },
    operationalHours: { startTime: "11:00 AM", endTime: "10:00 PM" },
    waitlistHours: { startTime: "4:00 PM", endTime: "10:00 PM" },
    ...more,
  }) as RestaurantDetails;

function show(selected: RestaurantDetails | null, configs: Record<string, string> = {}) {
  const model = new RestaurantDetailModel();
  model.selectedRestaurantInLocation = selected;
  model.setAppAttributes({ configs } as unknown as AppAttributes);
  return model;
}

const bundle = (texts: Record<string, string>) => initi18n({ appConfigData: texts });

afterEach(forgetTexts);

it("without a restaurant, the texts are empty and the waitlist is unavailable", () => {
  const model = new RestaurantDetailModel();
  expect(model.restaurantAmenities).toEqual([]);
  expect(model.waitlistAvailabilityStatus).toBe("NOT_AVAILABLE_FOR_THIS_LOCATION");
  expect(model.happyHourLinkForRD).toBe("/happy-hour");
  expect([model.hideWaitlistSection, model.isWaitlistSectionButtonDisabled]).toEqual([true, true]);
  expect([model.restaurantStatusMessage, model.holidayMessage]).toEqual(["", ""]);
  expect(model.actionButtonsOrder).toHaveLength(6);
});

it.each([
  ["reservationEnabled waitListEnabled waitListOn", "RESERVATION_ENABLED", ""],
  [
    "waitListEnabled waitListOn",
    "AVAILABLE",
    "We’ll save your place in line to shorten the wait at the following location.",
  ],
  ["waitListEnabled", "UNAVAILABLE", "Waitlist is only available only between 4:00 PM to 10:00 PM"],
  ["waitListOn", "NOT_AVAILABLE_FOR_THIS_LOCATION", ""],
])("with %s the waitlist is %s", (features, status, text) => {
  const model = show(restaurant(features));
  expect(model.waitlistAvailabilityStatus).toBe(status);
  expect(model.waitlistAndReservationAvailabilityDescription()).toBe(text);
});

it("the hours' texts are empty for a restaurant without hours", () => {
  const closed = { startTime: null, endTime: null };
  const model = show(restaurant("waitListEnabled"));
  expect(model.restaurantStatusMessage).toBe("Open today 11:00 AM to 10:00 PM");
  model.selectedRestaurantInLocation = restaurant("waitListEnabled", {
    operationalHours: closed,
    waitlistHours: closed,
    restaurantHours: [
      { hoursInfo: [{ hourCode: "HOM_REST", overrideMessage: "<b>Closed today</b>" }] },
    ],
  });
  expect(model.restaurantStatusMessage).toBe("");
  expect(model.waitlistAndReservationAvailabilityDescription()).toBe("");
  expect(model.holidayMessage).toBe("<b>Closed today</b>");
});

it("the amenities include curbside and online orders only if the brand has a title for them", () => {
  const features = "curbSideTogoEnabled onlineTogoEnabled externalDeliveryEnabled";
  const titles = () =>
    show(restaurant(features, { amenities: [{ title: "Bar" }] })).restaurantAmenities.map(
      ({ title }) => title,
    );
  expect(titles()).toEqual(["Bar", "Delivery"]);
  bundle({ "text.lotsideamenity.title": "Curbside", "text.onlineamenity.title": "" });
  expect(titles()).toEqual(["Bar", "Curbside", "Delivery"]);
});

it("the happy hour link follows the brand's path template", () => {
  const model = () => show(restaurant("showHappyHour"));
  expect(model().happyHourLinkForRD).toBe("/happy-hour/fl/new-town-restaurant/123");
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the bundle's own placeholders
  bundle({ "label.restdetails.actionbuttons.happyhoururl": "/hh/${2}?in=${0}" });
  expect(model().happyHourLinkForRD).toBe("/hh/123?in=fl");
});

it("the buttons have the order that the settings give", () => {
  const ids = ["label.restdetails.actionbuttons.happyhour", "button.rc.pre_order_dine_in"];
  expect(show(null, { actionButtonsOrder: ids.join(" , ") }).actionButtonsOrder).toEqual(ids);
});

it.each([
  ["isReservationButtonSticky", true],
  ["isReservationButtonSticky isOrderOnlineButtonSticky", false],
  ["isReservationButtonSticky isOrderOnlineButtonSticky reservationEnabled", true],
  ["reservationEnabled", false],
])("with %s, the reservation button is sticky: %s", (features, isSticky) => {
  expect(show(restaurant(features)).isReservationButtonSticky).toBe(isSticky);
});
