import { expect, it } from "vitest";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { PickupInfoModel } from "./pickup-info-model";

const openModel = (values: object = {}) =>
  Object.assign(new PickupInfoModel(createMemoryPlatform().platform), values);

const curbside = { isPickupEligible: true, isCurbsidePickupSelected: true };
const car = { vehicleType: "SUV", vehicleColor: "Red", curbSideMobile: "(407) 555-0100" };
const person = (pickupPerson: string) => ({ isPickingOrder: true, pickupPerson });

it.each([
  ["inside the restaurant", {}, {}],
  [
    "at the car",
    curbside,
    {
      vehicleType: "Please select vehicle type",
      vehicleColor: "Please select vehicle color",
      curbSideMobile: "Please enter phone number",
    },
  ],
  ["at the car, with its details", { ...curbside, ...car }, {}],
  [
    "of a delivered catering",
    { ...curbside, isPickupEligible: false },
    { curbSideMobile: "Please enter phone number" },
  ],
  ["by somebody without a name", person(""), { pickupPerson: "This field is mandatory" }],
  [
    "by a name with a hyphen",
    person("Ana-Li"),
    { pickupPerson: "Only alphabets are allowed for this field" },
  ],
  [
    "by a name that is too long",
    person("a".repeat(33)),
    { pickupPerson: "Max. characters allowed are 32" },
  ],
  [
    "of a delivered catering by Leo, with half a phone number",
    { ...person("Leo"), pickupPersonMobile: "(407) 555" },
    { pickupPersonMobile: "Phone number is not valid" },
  ],
  [
    "by Leo, with half a phone number left over from a catering",
    { ...person("Leo"), pickupPersonMobile: "(407) 555", isPickupEligible: true },
    {},
  ],
])("validates a pickup %s", (_kind, values, errors) => {
  const model = openModel(values);
  expect(model.errors).toEqual(errors);
  expect(model.isValid).toBe(Object.keys(errors).length === 0);
});

it("clears the other person's name when the guest picks the order up after all", () => {
  const model = openModel({ ...person("Leo"), pickupPersonMobile: "+1 407 555 0100" });
  model.isPickingOrder = false;
  expect([model.pickupPerson, model.pickupPersonMobile]).toEqual(["", "(407) 555-0100"]);
});
