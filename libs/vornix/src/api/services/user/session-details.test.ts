import { expect, it } from "vitest";
import { sessionDetails } from "./session-details";

it("adds default settings to a session without an order", () => {
  expect(sessionDetails(null)).toEqual({
    orderContext: {
      orderTypeValue: 0,
      showCalories: true,
      actualPickupDateTime: null,
      updated_EDateTime: null,
    },
    deliveryGroup: { deliveryServiceDateTime: { actualDeliveryDateTime: null } },
  });
});

it("adds the dates of an order and keeps all other values", () => {
  const details = sessionDetails({
    asapSelected: true,
    orderContext: {
      orderTypeValue: 6,
      actualPickupDate: "05/17/2024",
      actualPickupTime: "06:30 PM",
      updated_EDate: "05/17/2024",
    },
    deliveryGroup: {
      city: "Salem",
      deliveryServiceDateTime: { deliveryDate: "05/18/2024", deliveryTime: "12:00 AM" },
    },
  });
  expect(details).toMatchObject({
    asapSelected: true,
    orderContext: {
      orderTypeValue: 6,
      actualPickupDateTime: new Date(2024, 4, 17, 18, 30),
      updated_EDateTime: null,
    },
    deliveryGroup: {
      city: "Salem",
      deliveryServiceDateTime: { actualDeliveryDateTime: new Date(2024, 4, 18) },
    },
  });
  expect(details.orderContext.showCalories).toBeUndefined();
});
