import { expect, it } from "vitest";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { DineInConfirmationModel } from "./dine-in-confirmation-model";
import { DineInOrderModel } from "./dine-in-order-model";

it("the models format prices in the brand's format", () => {
  const checkout = new DineInOrderModel();
  const confirmation = new DineInConfirmationModel();
  const attributes = { currentConceptCode: "PQ" } as AppAttributes;
  checkout.setAppAttributesData(attributes);
  confirmation.setAppAttributesData(attributes);
  const prices = [0, "", null, "0", 12.5, "$12.5", "-$5", "$1,234.5"];
  expect(prices.map((price) => checkout.getFormattedPrice(price))).toEqual([
    undefined,
    undefined,
    undefined,
    "$0.00",
    "$12.50",
    "$12.50",
    "-$5.00",
    "$1234.50",
  ]);
  expect(confirmation.showFormattedPrice("12.5")).toBe("$12.50");
});

it("the confirmation model returns the guest's name, the restaurant's address and the total", () => {
  const model = new DineInConfirmationModel();
  expect([model.location.zip, model.location.lat, model.paymentDetails]).toEqual(["", null, []]);
  const address = { street1: "1 Main", zipCode: "32801-1234", country: "US" };
  const order = {
    orderId: "o1",
    orderType: 5,
    priceInfo: { total: 20.1 },
    restaurantAddres: { address: { ...address, coordinates: { latitude: 0, longitude: -81 } } },
    shippingGroup: { firstName: "Ana" },
  };
  model.setLastOrderData({ order });
  expect(model.location).toMatchObject({ address1: "1 Main", zip: "32801", lat: null, lng: -81 });
  expect([model.userFullName, model.priceInfo.orderTotal]).toEqual(["Ana ", 20.1]);
});
