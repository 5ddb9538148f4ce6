import { runInAction } from "mobx";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { beginCheckout, noonInOrlando, press, waysToPay } from "../testing/checkout-guest";
import { orderRequest } from "./order-request";
import { completeContact } from "./wallet-contact";

beforeEach(() => {
  vi.useFakeTimers({ now: noonInOrlando, toFake: ["Date"] });
});
afterEach(() => vi.useRealTimers());

describe("an order's request", () => {
  it("contains the car and its phone number for curbside pickup", async () => {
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

  it("contains utensils for each guest, and for at least one", async () => {
    const { store } = await beginCheckout();
    const { orderInstructionModel: wishes } = store;
    Object.assign(wishes, { noOfGuest: 3, includeSilverware: true, plates: true });
    expect(orderRequest(store, noonInOrlando).utensilsBean).toMatchObject({ silverwareQty: 3 });
    wishes.noOfGuest = 0;
    expect(orderRequest(store, noonInOrlando).utensilsBean).toMatchObject({
      noOfGuests: 0,
      plateQty: 1,
      platesIncluded: true,
      bowlsQty: 0,
      bowlsIncluded: false,
    });
  });

  it("contains the receiver of a delivered catering", async () => {
    const { store } = await beginCheckout("catering delivery");
    store.pickupInfoModel.pickupPerson = "Leo";
    const request = orderRequest(store, noonInOrlando);
    expect(request).toMatchObject({ receiverName: "Leo", utensilsBean: { noOfGuests: 12 } });
    expect(request).not.toHaveProperty("pickupName");
  });

  it("contains an empty suite if the guest has deleted the order's own", async () => {
    const { root, store } = await beginCheckout("to-go delivery");
    const { locationModel } = store;
    locationModel.deliveryAddress = { ...locationModel.deliveryAddress, address2: "" };
    await root.initComponent("Checkout", true);
    expect(orderRequest(store, noonInOrlando)).toHaveProperty("address2", "");
  });

  it("contains a complete birthday for the eClub, or none", async () => {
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
    expect(orderRequest(store, noonInOrlando)).toMatchObject(joined);
    expect(orderRequest(store, noonInOrlando)).not.toHaveProperty("dobYear");
    Object.assign(contact, { eclubeMonth: "3", eclubeDate: "15" });
    expect(orderRequest(store, noonInOrlando)).toMatchObject({ dobYear: "1990", dobMonth: "3" });
  });
});

it("a wallet's contact details fill in what the guest has left empty", async () => {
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
