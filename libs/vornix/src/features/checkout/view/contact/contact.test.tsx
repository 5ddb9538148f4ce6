// @vitest-environment jsdom
import { act, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { PaymentButton } from "../../payment/view/pay/payment-button";
import { soon, waysToPay } from "../../testing/checkout-guest";
import { press, renderCheckout, type } from "../testing/render-checkout";
import { ContactDetails } from "./contact-details";

const page = (
  <>
    <ContactDetails isPlaceOrderClicked={1} />
    <PaymentButton handleIsPlaceOrderClicked={() => {}} />
  </>
);

test("an order is sent only with a valid name, email address and phone number", async () => {
  const checkout = await renderCheckout(page, "pickup", {
    prepare(checkout) {
      waysToPay["at the restaurant"].choose(checkout);
    },
  });
  const { orders, store } = checkout;
  type("First Name", "  (Ana");
  type("Last Name", "O");
  type("Email", "ana@example");
  type("ghosttext.phone", "407555");
  expect(store.contactInfoModel.fName).toBe("Ana");
  press("Place Order");
  await screen.findByText("Must be minimum 2 characters");
  expect(screen.getByText("Please enter valid email")).toBeTruthy();
  expect(screen.getByText("Phone number is not valid")).toBeTruthy();
  type("Last Name", "Ortega");
  type("Email", " ana@example.com ");
  type("ghosttext.phone", "4075550142");
  expect(orders()).toEqual([]);
  press("Place Order");
  await soon(() => expect(orders()).toHaveLength(1));
  expect(orders()[0].body).toMatchObject({
    firstName: "Ana",
    lastName: "Ortega",
    emailId: "ana@example.com",
    phoneNumber: "(407) 555-0142",
  });
});

test("the form stays open while a member types a missing name", async () => {
  const { root, mockSignIn, store } = await renderCheckout(page);
  mockSignIn("ana@example.com");
  await act(() => root.user.doLogin());
  act(() => {
    store.contactInfoModel.lName = "";
  });
  type("Last Name", "Or");
  type("Last Name", "Ortega");
  expect(store.contactInfoModel.lName).toBe("Ortega");
});

test("an incomplete birthday shows errors until the guest declines special offers", async () => {
  const { orders, store } = await renderCheckout(page, "pickup", {
    prepare(checkout) {
      waysToPay["at the restaurant"].choose(checkout);
      const { appAttributes, contactInfoModel } = checkout.store;
      const attributes = structuredClone(appAttributes);
      if (!attributes) return;
      attributes.dOBMandatoryonSignup = true;
      const settings = { startYear: "1930", endYear: "2026" };
      Object.assign(attributes.configs, settings, { onlineorder_enable_crm_precheck: "true" });
      contactInfoModel.setAppAttributes(attributes);
    },
  });
  press("Year");
  press("1990");
  press("Place Order");
  await screen.findByText("Please select month");
  expect(screen.getByText("Please select date")).toBeTruthy();
  press(/^Yes, send me/);
  await soon(() => expect(screen.queryByText("Date of Birth")).toBeNull());
  press("Place Order");
  await soon(() => expect(orders()).toHaveLength(1));
  expect(store.contactInfoModel.splOffer).toBe(false);
});

test("the checkbox for special offers is hidden if the brand has none", async () => {
  await renderCheckout(page, "pickup", {
    prepare({ store: { appAttributes, contactInfoModel } }) {
      const attributes = structuredClone(appAttributes);
      if (!attributes) return;
      attributes.configs.onlineorder_enable_crm_precheck = "false";
      contactInfoModel.setAppAttributes(attributes);
    },
  });
  expect(screen.getByLabelText("First Name")).toBeTruthy();
  expect(screen.queryByText(/^Yes, send me/)).toBeNull();
});

test("an order with alcohol needs the age confirmation", async () => {
  const { dialog, orders } = await renderCheckout(page, "pickup", {
    prepare(checkout) {
      waysToPay["at the restaurant"].choose(checkout);
      checkout.store.ageConfirmModel.isOrderContainAlcoholItem = true;
    },
  });
  press("Place Order");
  await soon(() => expect(dialog()).toContain("Please certify your age"));
  expect(orders()).toEqual([]);
  press("text.alcohol_disclaiimer");
  press("Place Order");
  await soon(() => expect(orders()).toHaveLength(1));
  expect(orders()[0].body).toMatchObject({ legalDrinkingAgeConfirmation: "yes" });
});
