import { afterEach, beforeEach, describe, expect, it, test, vi } from "vitest";
import type { Receipt } from "vornix/api/types/check-types";
import { openTestApp } from "vornix/core/testing/test-app";
import { pageStores } from "vornix/features/page-stores";
import { paymentOptions } from "./payment-options";
import { ReceiptPortal } from "./receipt-portal";
import { ReceiptPortalModel } from "./receipt-portal-model";

const [card, giftCard, applePay, googlePay] = paymentOptions;
const value = (amount: number) => ({ value: amount });

describe("the form", () => {
  it("accepts only amounts and digits", () => {
    const form = new ReceiptPortalModel();
    const held = ["50", "50.", "50.65", "50.655", "5,0", ".5"].map((typed) => {
      form.orderAmount = typed;
      return form.orderAmount;
    });
    expect(held).toEqual(["50", "50.", ...Array(4).fill("50.65")]);
    form.orderAmount = "";
    form.lastFourDigits = "123";
    form.lastFourDigits = "12a";
    expect([form.orderAmount, form.lastFourDigits]).toEqual(["", "123"]);
  });

  it("shows its errors after the first submission", () => {
    const form = new ReceiptPortalModel();
    expect(form.errors).toEqual({});
    form.incrementSubmitCount();
    expect(Object.entries(form.errors)).toEqual([
      ["dateOfOrder", "Please select date of order"],
      ["orderAmount", "Please enter total bill amount"],
      ["lastFourDigits", "Please enter last four digits"],
      ["paymentMethod", "Please select payment method"],
      ["location", "Please select restaurant location"],
    ]);
    form.lastFourDigits = "123";
    expect(form.errors.lastFourDigits).toBe("Minimum 4 characters required");
    form.reset();
    expect([form.errors, form.lastFourDigits]).toEqual([{}, ""]);
  });

  it("explains where to find a wallet's digits", () => {
    const form = new ReceiptPortalModel();
    const explained = [undefined, card, giftCard, applePay, googlePay].filter((option) => {
      form.paymentMethod = option;
      return form.showInfoToolTip;
    });
    expect(explained).toEqual([applePay, googlePay]);
  });
});

describe("a receipt", () => {
  const receiptOf = (receipt: Receipt) => {
    const model = new ReceiptPortalModel();
    model.setReceiptData({ receipt });
    return model;
  };

  it("has matching amounts and payments", () => {
    const model = receiptOf({
      subTotal: value(20),
      taxAmount: value(1.6),
      amount: value(19.6),
      totalAdjustmentAmount: value(2),
      paymentItems: {
        paymentItem: [
          {
            paymentClassification: "CREDIT",
            amount: value(19.6),
            tipAmount: value(4),
            paymentAccount: { wallet: { panlast4: "1234" } },
          },
          { paymentClassification: "CASH", amount: value(0) },
        ],
      },
    });
    expect(model).toMatchObject({
      subTotal: "20.00",
      taxAmount: "1.60",
      tipAmount: "4.00",
      discountAmount: "-2.00",
      deliveryFee: "",
      totalAmount: "23.60",
      totalValidation: "23.60",
    });
    expect(model.paymentItems).toEqual([
      { type: "Credit Card", amount: "23.60", last4Digits: "1234" },
      { amount: "0.00" },
    ]);
  });

  it("shows its date and time in the restaurant's time zone", () => {
    const { receiptDetails } = receiptOf({ createDate: "2024-03-05T23:07:00-10:00" });
    expect(receiptDetails).toMatchObject({
      receiptCreationDate: "03/05/2024",
      receiptCreationTime: "11:07 PM",
    });
  });

  test.each([
    ["TG Caesar Salad*", "Caesar Salad"],
    ["$Soup", "Soup"],
    ["Dessert Trio", "Dessert Trio"],
    ["Pasta (CYO)", "Pasta "],
    ["Delivery Fee (10%)", "Delivery Fee"],
  ])("shows the till's name %j as %j", (tillName, itemName) => {
    const line = { menuItemName: tillName, quantity: 1, unitPrice: value(3.5) };
    const read = { itemName, itemPrice: "3.50", quantity: 1, modifiers: [] };
    expect(new ReceiptPortalModel().processCheckDetailItems(line)).toEqual(read);
  });

  it('leaves out lines for the kitchen, and joins modifiers such as "No" and "Onions"', () => {
    const names = ["No", "Onions", "Extra", "Cheese", "+ Bacon"];
    const orderLineItem = names.map((menuItemName) => ({ menuItemName }));
    const lines = [
      { menuItemName: "VoZe See Server" },
      { menuItemName: "Soup", voidItem: true },
      { menuItemName: "Burger", modifiers: { orderLineItem } },
    ];
    const orderItem = [{ orderLineItems: { orderLineItem: lines } }];
    const { receiptItems } = receiptOf({ orderItems: { orderItem } }).receiptDetails;
    expect(receiptItems).toMatchObject([
      {
        itemName: "Burger",
        modifiers: [
          { itemName: "No Onions" },
          { itemName: "Extra Cheese" },
          { itemName: "- Bacon" },
        ],
      },
    ]);
  });
});

describe("a look-up", () => {
  beforeEach(() => {
    vi.useFakeTimers({ now: new Date("2026-05-06T16:00:00Z"), toFake: ["Date"] });
  });
  afterEach(() => {
    vi.useRealTimers();
  });

  async function open() {
    const app = openTestApp({
      factories: { ...pageStores, receiptPortal: (root) => new ReceiptPortal(root) },
    });
    const { phone, root, sandbox } = app;
    await root.init();
    await root.initComponent("ReceiptPortal");
    const store = root.receiptPortal as ReceiptPortal;
    const form = store.receiptPortalModel;
    form.dateOfOrder = new Date(2026, 4, 5);
    form.orderAmount = "87.46";
    form.lastFourDigits = "1111";
    form.paymentMethod = card;
    form.location = { restaurantNumber: 1001 } as never;
    store.setReCaptchaToken("solved");
    const refuse = (status: number, body?: unknown) =>
      sandbox.faults.add({
        effect: "refused",
        endpoint: "RECEIPT_PORTAL_RECEIPT_API",
        status,
        body,
      });
    const events = () => phone.events.map(({ name, data }) => [name, data]);
    return { events, form, phone, refuse, root, sandbox, store };
  }

  it("opens the receipt that it finds", async () => {
    const { events, form, phone, sandbox, store } = await open();
    expect(store.isValidSubmission).toBe(true);
    await store.onSubmit();
    const [{ body, headers }] = sandbox.calls.to("RECEIPT_PORTAL_RECEIPT_API");
    expect(body).toEqual({
      businessDate: "2026-05-05",
      gRecaptchaResponse: "solved",
      restaurantNumber: "1001",
      lastFourDigits: "1111",
      totalAmount: "87.46",
      paymentClassification: "CREDIT",
    });
    expect(headers).not.toHaveProperty("authorization");
    expect(phone.openedRoutes.at(-1)?.path).toBe("/receipt/check");
    expect(form.receiptDetails.receiptItems).toHaveLength(4);
    expect(store.breadSticksModel.checkDetailItems?.packagingItem).toHaveLength(1);
    // Selecting a restaurant for the next look-up doesn't change this receipt.
    form.location = { restaurantNumber: 1002 } as never;
    expect(form.receiptRestaurant?.restaurantNumber).toBe(1001);
    expect(events().at(-1)).toEqual(["FormSubmit", { pageName: "Receipt Lookup" }]);
  });

  it("shows the restaurant that it was sent for, even if the guest chooses another one", async () => {
    const { form, sandbox, store } = await open();
    const endpoint = "RECEIPT_PORTAL_RECEIPT_API";
    sandbox.faults.add({ effect: "late", delay: 60, endpoint });
    const lookUp = store.onSubmit();
    await vi.waitFor(() => expect(sandbox.calls.to(endpoint)).toHaveLength(1));
    form.location = { restaurantNumber: 1002 } as never;
    await lookUp;
    expect(form.receiptRestaurant?.restaurantNumber).toBe(1001);
  });

  const notFound = "Unable To Find Receipt";
  const noResults = "No Results Found";
  const receipt = { subTotal: value(20), taxAmount: value(1.6), amount: value(21.61) };
  const silent = { errors: [{ errorCode: "R1", errorMessage: "No" }] };

  it.each([
    ["that finds nothing", 400, { statusCode: "400", ...silent }, notFound, "R1"],
    ["that the service fails", 500, { statusCode: "500", ...silent }, noResults, "R1"],
    ["without a clear answer", 500, {}, noResults, undefined],
    [
      "answered by a receipt that doesn't add up",
      200,
      { response: { receipt } },
      notFound,
      "RE501",
    ],
    ["answered without a receipt", 200, { response: {} }, noResults, undefined],
    [
      "answered without amounts",
      200,
      { response: { receipt: { checkNumber: 1 } } },
      noResults,
      undefined,
    ],
    ["refused for another reason", 401, { statusCode: "401", ...silent }, undefined, "R1"],
  ])(
    "%s opens no receipt, and reports the error",
    async (_name, status, body, title, faultCode) => {
      const { events, phone, refuse, root, store } = await open();
      refuse(status, body);
      await store.onSubmit();
      expect(phone.openedRoutes).toEqual([]);
      expect(root.appMessages.title).toBe(title);
      expect(events()).toContainEqual(["errorCode", expect.objectContaining({ faultCode })]);
      if (!title) return;
      const { okBtnOnClick, cancelBtnOnClick } = root.appMessages.dialogOptions ?? {};
      (cancelBtnOnClick ?? okBtnOnClick)?.();
      expect(phone.openedRoutes.at(-1)?.path).toBe("/help/contact-us");
    },
  );
});
