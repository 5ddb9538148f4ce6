import { expect, it } from "vitest";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { Messages } from "vornix/core/messages/messages";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { EmailReceiptModel } from "./email-receipt-model";
import { GiftCardModel } from "./gift-card-model";
import { GratuityModel } from "./gratuity-model";

const { platform } = createMemoryPlatform();

it("the receipt's email address is required only for guests who aren't signed in", () => {
  const model = new EmailReceiptModel(platform);
  expect(model.errors).toEqual({ emailId: "Please enter email" });
  model.emailId = "ana";
  expect(model.errors).toEqual({ emailId: "Please enter valid email" });
  model.setUserData(undefined);
  expect(model.isValid).toBe(true);
});

it("groups a gift card's digits while they are typed and deleted", () => {
  const model = new GiftCardModel();
  const shows = (typed: string) => {
    model.gcNumber = typed;
    return model.gcNumber;
  };
  expect(["123", "1234", "1234-5", "1234-5x", "1234 5"].map(shows)).toEqual([
    "123",
    "1234-",
    "1234-5",
    "1234-5",
    "1234-5",
  ]);
  expect(["1234-", "1234", "123", ""].map(shows)).toEqual(["1234-", "1234", "123", ""]);
  expect(shows("6006491000000025")).toBe("6006-4910-0000-0025");
  expect([model.isGCNumberValid, model.rawGCNumber]).toEqual([true, "6006491000000025"]);
});

it("a gift card's PIN is either empty or complete", () => {
  const model = new GiftCardModel();
  const isValid = (pin: string) => {
    model.giftCardPin = pin;
    return model.isGiftCardPinValid;
  };
  expect(["", "123", "1234"].map(isValid)).toEqual([true, false, true]);
  model.giftCardPin = "12a4";
  expect(model.giftCardPin).toBe("1234");
  model.setAppAttributesData({
    configs: { giftCardPinMaxLength: "6" },
  } as unknown as AppAttributes);
  expect(isValid("1234")).toBe(false);

  model.isCaptchaValid = true;
  model.gcBalance = 0;
  expect(model.isValid).toBe(false);
  model.gcBalance = 0.01;
  expect(model.isValid).toBe(true);
  model.reset();
  expect([model.isValid, model.giftCardPin, model.giftCardPinMaxLength]).toEqual([false, "", 6]);
});

it("a tip that is turned off and on again keeps its percentage", () => {
  const model = new GratuityModel(platform);
  model.selectedTipPercentage = 20;
  model.addGratuity = false;
  expect([model.selectedTipPercentage, model.tipAmount]).toEqual([0, 0]);
  model.addGratuity = true;
  expect([model.selectedTipPercentage, model.tipAmount]).toEqual([20, 20]);
  model.showCustomAmount = true;
  expect(model.tipAmount).toBe(0);
  model.customAmount = "12.34";
  expect(model.tipAmount).toBe(12.34);
});

it.each([
  [undefined, undefined, undefined, []],
  [0, 25, 5, [0, 5, 10, 15, 20, 25]],
  [10, 25, 5, [10, 15, 20, 25]],
  [0, 3, 1, [0, 1, 2]],
])(
  "marks tips from %s to %s percent in steps of %s",
  (minTipPercentage, maxTipPercentage, tipLabelStep, steps) => {
    const range = { minTipPercentage, maxTipPercentage, tipLabelStep };
    expect(Object.assign(new GratuityModel(platform), range).tipSteps).toEqual(steps);
  },
);

it("a custom tip above the check's maximum is invalid", () => {
  const model = new GratuityModel(platform);
  const isValid = (amount: string | null) => {
    model.customAmount = amount;
    return model.isValid;
  };
  expect([isValid("5.00"), isValid("")]).toEqual([true, false]);
  model.customMaxGratuityValue = 150;
  expect(["150.00", "", null, "150.01"].map(isValid)).toEqual([true, true, true, false]);
  const messages = new Messages(null);
  model.handleInvalidModel(messages);
  expect(messages.subTitles?.[0]).toContain("may not exceed $150.00. We");
  model.addGratuity = false;
  expect(model.isValid).toBe(true);
});
