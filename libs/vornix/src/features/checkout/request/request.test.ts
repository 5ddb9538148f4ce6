import { runInAction } from "mobx";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { beginCheckout, press, shopOpens, waysToPay } from "../testing/checkout-guest";
import { orderRequest } from "./order-request";
import { completeContact } from "./wallet-contact";

beforeEach(() => {
  vi.useFakeTimers({ now: shopOpens, toFake: ["Date"] });
});
afterEach(() => vi.useRealTimers());

describe("an order's request", () => {
  it("names the car of who waits outside, and their phone", async () => {
    const { store } = await beginCheckout("curbside");
    store.contactInfoModel.phoneNumber = "(407) 555-0100";
    store.pickupInfoModel.vehicleType = "";
    expect(orderRequest(store, new Date("2026-05-01T21:05:00"))).toMatchObject({
      carColor: "Red",
      carType: "",
      carService: false,
      phoneNumber: "(407) 555-0142",
      requestedPickupDate: "05/01/2026",
      requestedPickupTime: "09:05 PM",
    });
  });

  it("counts utensils by the guests, at least one", async () => {
    const { store } = await beginCheckout();
    store.orderInstructionModel.quantity = 0;
    store.orderInstructionModel.plates = true;
    expect(orderRequest(store, shopOpens).utensilsBean).toMatchObject({
      noOfGuests: 0,
      plateQty: 1,
      platesIncluded: true,
      bowlsQty: 0,
      bowlsIncluded: false,
    });
  });

  it("tells the driver of a catering who receives it", async () => {
    const { store } = await beginCheckout("catering delivery");
    store.pickupInfoModel.pickupPerson = "Leo";
    const request = orderRequest(store, shopOpens);
    expect(request).toMatchObject({ receiverName: "Leo", utensilsBean: { noOfGuests: 12 } });
    expect(request).not.toHaveProperty("pickupName");
  });

  it("joins the eClub with the whole birthday or none", async () => {
    const { store, root } = await beginCheckout();
    const { contactInfoModel: contact } = store;
    const attributes = root.common.appAttributes;
    if (!attributes) throw new Error("No settings");
    store._processAppAttributes({
      ...attributes,
      dOBMandatoryonSignup: true,
      configs: { ...attributes.configs, onlineorder_enable_crm_precheck: "true" } as never,
    });
    contact.eclubeYear = "1990";
    const joined = { brandOptin: true, emailSignupSource: "pq_dovu_togo_trans" };
    expect(orderRequest(store, shopOpens)).toMatchObject(joined);
    expect(orderRequest(store, shopOpens)).not.toHaveProperty("dobYear");
    Object.assign(contact, { eclubeMonth: "3", eclubeDate: "15" });
    expect(orderRequest(store, shopOpens)).toMatchObject({ dobYear: "1990", dobMonth: "3" });
  });
});

it("A wallet fills in what the guest has left empty, and the security code never goes along", async () => {
  const checkout = await beginCheckout();
  const { store, orders } = checkout;
  waysToPay.PayPal.choose(checkout);
  runInAction(() => {
    store.contactInfoModel.emailId = "";
    store.contactInfoModel.fName = "Leo";
  });
  await press(checkout, waysToPay.PayPal);
  expect(orders()[0].body).toMatchObject({
    firstName: "Leo",
    emailId: "ana@example.com",
    confirmEmailId: "ana@example.com",
    paymentCollection: [{ wallet: { transType: "PPP", transactionInfo: { payerId: "payer-1" } } }],
  });
  expect(completeContact({ firstName: "" }, { firstName: " ", lastName: undefined })).toEqual({
    firstName: " ",
  });
});
