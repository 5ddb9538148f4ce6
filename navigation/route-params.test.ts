import { expect, test } from "vitest";
import { readParam } from "./route-params";
import { findDestination } from "./web-paths";

test("reads a parameter of a record by name, and of a list by name or position", () => {
  const list = [
    { name: "slug", value: "pasta" },
    { name: "id", value: "prod7" },
  ];
  const read = (params: object | undefined, name: string, position?: number) =>
    readParam(params as Record<string, unknown>, name, position);
  expect(read({ id: "prod7" }, "id")).toBe("prod7");
  expect(read(list, "id")).toBe("prod7");
  expect(read(list, "restaurantNumber", 0)).toBe("pasta");
  expect(read(list, "restaurantNumber")).toBeUndefined();
  expect(read(undefined, "id", 0)).toBeUndefined();
  // React Navigation passes a list to a navigator's initial screen as a record.
  expect(read({ ...list }, "restaurantNumber", 0)).toBe("pasta");
});

test("two paths replace the parameters that they are given", () => {
  const onRestaurantSelect = () => {};
  const given = [
    { name: "isPreferredLocationScreen", value: true },
    { name: "onRestaurantSelect", value: onRestaurantSelect },
  ];
  expect(findDestination("/PreferredLocation", given)?.params).toEqual({
    isPreferredLocationScreen: true,
    onRestaurantSelect,
  });
  expect(findDestination("/AddCheckoutCreditCard", given)?.params).toEqual({ source: "PAYMENT" });
  expect(findDestination("AddCard", given)?.params).toBe(given);
});
