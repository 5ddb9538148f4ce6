import { expect, it } from "vitest";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { CheckoutAttributes } from "vornix/api/types/checkout-attributes";
import type { CommerceOrder } from "vornix/api/types/order-types";
import type { SessionDetails } from "vornix/api/types/user-types";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { OrderInstructionModel } from "./order-instruction-model";

const { TOGO_PICKUP, CATERING_DELIVERY, CATERING_PICKUP, TOGO_DELIVERY } = ORDER_TYPES;

const settings = (configs: Record<string, string>, condiments?: string[]) =>
  ({ configs, condiments }) as unknown as AppAttributes;

interface Situation {
  type?: number;
  configs?: Record<string, string>;
  attributes?: CheckoutAttributes;
}

function openModel({ type = TOGO_PICKUP, configs = {}, attributes = {} }: Situation = {}) {
  const model = new OrderInstructionModel(createMemoryPlatform().platform);
  model.setAppAttributes(settings(configs));
  model.setSessionDetails({ orderContext: { orderTypeValue: type } } as SessionDetails);
  model.setCheckoutAttributes(attributes);
  return model;
}

it.each([
  [TOGO_PICKUP, true],
  [TOGO_DELIVERY, true],
  [CATERING_PICKUP, false],
])("an order of type %s requires a choice of silverware: %s", (type, isAsked) => {
  const model = openModel({ type, attributes: { complimentaryItemEnabled: true } });
  const errors = isAsked ? { includeSilverware: "Please select an option" } : {};
  expect(model.errors).toEqual(errors);
  model.includeSilverware = false;
  expect(model.isValid).toBe(true);
});

it("requires the numbers of silverware sets and guests only while their fields are shown", () => {
  const configs = {
    complimentary_Items_Quantity_Enabled: "true",
    defaultSilverwareValue: "true",
  };
  const withoutItems = openModel({ configs, attributes: { noOfGuestEnabled: true } });
  expect([withoutItems.guestCount, withoutItems.isValid]).toEqual([1, true]);
  const model = openModel({
    configs,
    attributes: { complimentaryItemEnabled: true, noOfGuestEnabled: true },
  });
  const message = "Please specify a number";
  expect([model.guestCount, model.errors]).toEqual([1, { noOfGuest: message }]);
  model.quantity = null;
  model.noOfGuest = 6;
  expect([model.guestCount, model.errors]).toEqual([null, { quantity: message }]);
  model.includeSilverware = false;
  expect([model.guestCount, model.isValid]).toEqual([6, true]);

  const deliveryGroup = { partySize: 25 };
  const catering = openModel({ type: CATERING_DELIVERY, attributes: { deliveryGroup } });
  expect([catering.cateringOrderPartysize, catering.guestCount]).toEqual([25, 1]);
  expect(openModel({ attributes: { deliveryGroup } }).cateringOrderPartysize).toBeUndefined();
});

it("default settings don't replace the guest's choices", async () => {
  const { platform } = createMemoryPlatform();
  const stored = { _includeSilverware: true, _quantity: null, _meetAtDoor: false };
  await platform.saveInSessionStorage("ORDER_INS_INFO", JSON.stringify(stored));
  const model = new OrderInstructionModel(platform);
  await platform.hydrateUsingSessionStorage("ORDER_INS_INFO", model);
  const configs = { defaultSilverwareValue: "false", isBreadIncluded: "false" };
  model.setAppAttributes(settings({ ...configs, defaultQtyDisplay: "2 sets" }));
  const { includeSilverware, isBreadIncluded, quantity, meetAtDoor } = model;
  expect([includeSilverware, isBreadIncluded, quantity, meetAtDoor]).toEqual([
    true,
    false,
    2,
    false,
  ]);
  expect(openModel().isBreadIncluded).toBe(true);
});

it("lists the chosen condiments in the order of the settings", () => {
  const model = openModel();
  expect(model.selectedCondiments).toBe("");
  model.setAppAttributes(settings({}, ["Salt", "Pepper", "Oil"]));
  const [salt, , oil] = model.condimentsList;
  model.selectCondiment(oil, true);
  model.selectCondiment(salt, true);
  expect(model.selectedCondiments).toBe("Salt,Oil");
});

it("instructions are empty while turned off, and return when turned on again", () => {
  const model = openModel();
  model.specialInstructions = "No onions";
  expect(model.specialInstructions).toBe("");
  model.showSpecialInstructions = true;
  expect(model.specialInstructions).toBe("No onions");
});

it.each([
  [TOGO_PICKUP, "togo", 50],
  [CATERING_PICKUP, "catering", 256],
  [CATERING_DELIVERY, "delivery", 256],
])("the settings limit the length of instructions for an order of type %s", (type, name, usual) => {
  const limitBy = (setting: string) => {
    const configs = { [`${name}_checkout_special_instruction_maxlength`]: setting };
    return openModel({ type, configs }).special_instruction_maxlength;
  };
  expect(["120", "0", "many"].map(limitBy)).toEqual([120, usual, usual]);
});

it("estimates when a delivery arrives", () => {
  const model = openModel({ type: TOGO_DELIVERY });
  model.setDeliveryDropOffDateTime("2026-03-07T18:05:40");
  expect(model.timeEstimate).toBeNull();

  const quote = {
    quoteId: "q1",
    created: "2026-03-07T17:00:00",
    dropOffEta: "2026-03-07T17:37:00",
  };
  model.setTogoDeliveryQuote(quote);
  expect(model.timeEstimate).toBe("30-45 mins");
  const exact = { quoteDropOffETAPreThreshold: "0", quoteDropOffETAPostThreshold: "0" };
  model.setAppAttributes(settings(exact));
  expect(model.timeEstimate).toBe("40-40 mins");

  model.setCartOrder({ shippingGroup: { scheduledSelected: true } } as CommerceOrder);
  expect(model.timeEstimate).toBe("Mar 7 at 5:37 PM");
  model.setTogoDeliveryQuote(null);
  expect(model.timeEstimate).toBeNull();
});
