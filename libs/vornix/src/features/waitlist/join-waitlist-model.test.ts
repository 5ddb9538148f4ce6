import { expect, it, test } from "vitest";
import type { WaitlistRestaurant } from "vornix/api/types/waitlist-types";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { JoinWaitlistModel } from "./join-waitlist-model";

const filled = {
  firstName: "Ana",
  lastName: "Ortega",
  email: "ana@example.com",
  phoneNumber: "4075550142",
  partySize: 2,
};

const openModel = (fields: Partial<JoinWaitlistModel>) =>
  Object.assign(new JoinWaitlistModel(createMemoryPlatform().platform), filled, fields);

const mandatory = "This field is mandatory";

test.each([
  [{}, {}],
  [{ firstName: "A" }, { firstName: "Min. 2 characters required" }],
  [{ firstName: "A".repeat(33) }, { firstName: "Max. characters allowed are 32" }],
  [
    { firstName: "", lastName: "", email: "" },
    { firstName: mandatory, lastName: mandatory, email: mandatory },
  ],
  [{ email: "ana" }, { email: "Please enter a valid email" }],
  [{ partySize: 0 }, { partySize: "Please Enter your Party-size" }],
  [{ partySize: undefined }, { partySize: mandatory }],
  [{ phoneNumber: "555-0142" }, { phoneNumber: "Phone number is not valid" }],
  [{ phoneNumber: "" }, { phoneNumber: mandatory }],
])("the form's errors with %o", (fields, errors) => {
  const model = openModel(fields);
  expect(model.errors).toEqual(errors);
  const { partySize: _, ...contactErrors } = errors as Record<string, string>;
  expect(model.isJWFormNotValid).toBe(Object.keys(contactErrors).length > 0);
});

it("the wait and the restaurant's promotion depend on the party size", () => {
  const promoInfo = { enableWebaheadPromo: true, webAheadPromoThreshold: 20 };
  const row = { lowQuote: 10, highQuote: 20, waitTimeStatus: "AVAILABLE" };
  const model = openModel({
    waitListTimeDetails: [2, 4].map((partySize) => ({ ...row, partySize })),
    restaurantDetail: { promoInfo } as WaitlistRestaurant,
  });
  expect([model.estimatedWaitTime.highQuote, model.showWWYWBanner]).toEqual([20, true]);
  model.partySize = 3;
  expect(model.estimatedWaitTime).toMatchObject({ partySize: 3, waitTimeStatus: "UNAVAILABLE" });
  expect([model.showWWYWBanner, model.minPartySize, model.maxPartySize]).toEqual([false, 1, 1]);
});
