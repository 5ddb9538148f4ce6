// @vitest-environment jsdom
import { screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import {
  soon,
  storesWithoutMenu,
  type WayToOrder,
} from "vornix/features/checkout/testing/checkout-guest";
import { PickupDetails } from "../pickup-details/pickup-details";
import { PickupMethod } from "../pickup-method/pickup-method";
import { press, renderCheckout, type } from "../testing/render-checkout";
import { OrderDetails } from "./order-details";

const questions = ["Pickup Details", "Delivery Details", "Ordering From", "Edit"].concat(
  ["Delivery Estimated Arrival", "Delivery Date and Time", "Number of Guests *", "Plates"],
  ["Heating Chafing kits", "Vehicle Type*", "Driver Instructions", "Meet at my door"],
  ["Is someone else picking up the order?", "Is someone else receiving the order?"],
);

const pickup = ["Pickup Details", "Ordering From", "Number of Guests *"];
const asks: [WayToOrder, string[]][] = [
  ["pickup", [...pickup, "Is someone else picking up the order?"]],
  [
    "catering pickup",
    [...pickup, "Plates", "Vehicle Type*", "Is someone else picking up the order?"],
  ],
  [
    "to-go delivery",
    [
      "Delivery Details",
      "Edit",
      "Delivery Estimated Arrival",
      "Driver Instructions",
      "Meet at my door",
    ],
  ],
  [
    "catering delivery",
    ["Delivery Details", "Edit", "Delivery Date and Time", "Plates", "Heating Chafing kits"].concat(
      ["Driver Instructions", "Is someone else receiving the order?"],
    ),
  ],
];

test.each(asks)("a %s shows only the fields that it needs", async (way, expected) => {
  const isCatering = way === "catering delivery";
  await renderCheckout(
    <>
      <PickupDetails />
      <PickupMethod />
    </>,
    way,
    // In the app, the menu store changes a catering delivery to a pickup.
    isCatering ? { factories: storesWithoutMenu } : {},
  );
  const shown = questions.filter((text) => document.body.textContent.includes(text));
  expect(shown.sort()).toEqual([...expected].sort());
});

test("the payment page opens only once all details are complete", async () => {
  const moveToPayment = vi.fn();
  const { dialog } = await renderCheckout(
    <OrderDetails moveToPayment={moveToPayment} />,
    "curbside",
    {
      prepare({ store }) {
        Object.assign(store.orderInstructionModel, { includeSilverware: null, noOfGuest: null });
        Object.assign(store.pickupInfoModel, { vehicleColor: "", curbSideMobile: "407555" });
      },
    },
  );
  const proceed = () => press("Proceed to payment");
  proceed();
  await screen.findByText("Please specify a number");
  expect(screen.getByText("Please select an option")).toBeTruthy();
  type("Number of Guests", "4");
  type("Number of Guests", "1000");
  press("+");
  expect(screen.getByLabelText<HTMLInputElement>("Number of Guests").value).toBe("5");
  for (const no of screen.getAllByText("No")) no.click();
  proceed();
  expect(dialog()).toContain("Missing Details");
  expect(screen.getByText("Please select vehicle color")).toBeTruthy();
  expect(screen.getByText("Phone number is not valid")).toBeTruthy();
  expect(moveToPayment).not.toHaveBeenCalled();
  press("Select");
  press("Other");
  type("Mobile Phone*", "4075550142");
  proceed();
  await soon(() => expect(moveToPayment).toHaveBeenCalledOnce());
});

test("the first choice of a vehicle type opens the choice of its colour", async () => {
  const { store } = await renderCheckout(<PickupMethod />, "curbside");
  press("SUV");
  press("Truck");
  press("Blue");
  press("button.in_restaurant");
  press("button.lotside");
  press("Truck");
  press("Van");
  await soon(() => expect(screen.queryByText("Gold")).toBeNull());
  const { vehicleType, vehicleColor } = store.pickupInfoModel;
  expect([vehicleType, vehicleColor]).toEqual(["Van", "Blue"]);
});
