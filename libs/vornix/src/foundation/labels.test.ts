import { expect, it, vi } from "vitest";
import { DialogueCodes, getDialogueCode } from "./dialogue-codes";
import { getTypeName } from "./hours-labels";
import { parseHTMLInnerText } from "./html-text";
import { getAzureAuthErrorMessage, getLoginSource } from "./identity-provider";
import { Logger } from "./logger";
import { PaymentFlow } from "./payment-flow";
import { formatWithCommaValue, getFormattedPriceByBrand, showFormattedDecimals } from "./prices";
import { getUnavailableItemsForError } from "./unavailable-items";
import { getWaitlistButtonLabel, joinWaitlistIfStatusAvailable } from "./waitlist-choice";

it.each([
  ["$xx.xx", "$12.50", "$12.00"],
  ["xx.xx", "12.50", "12.00"],
  ["$xx", "$12.5", "$12"],
  ["xx", "12.5", "12"],
  ["a38", "12.5", "12"],
  [undefined, "$12.5", "$12"],
])("writes prices in the format %s", (format, withCents, whole) => {
  expect(getFormattedPriceByBrand(12.5, format)).toBe(withCents);
  expect(getFormattedPriceByBrand(12, format)).toBe(whole);
});

it("formats numbers within texts", () => {
  expect(getFormattedPriceByBrand(0.125, "$xx.xx")).toBe("$0.13");
  expect(getFormattedPriceByBrand(undefined)).toBe("");
  expect(formatWithCommaValue("1234567")).toBe("1,234,567");
  expect(formatWithCommaValue("12.5")).toBe("12.5");
  expect(["$12.5", "$1,234.5", "free", ""].map(showFormattedDecimals)).toEqual([
    "$12.50",
    "$1,234.50",
    "free",
    "",
  ]);
});

it.each([
  [false, true, null, "join waitlist"],
  [false, false, "7", "join waitlist"],
  [false, true, "7", "edit waitlist"],
  [false, true, "8", "change waitlist"],
  [true, true, "7", "selected location"],
  [true, true, "8", "select location"],
])(
  "labels the waitlist button (editing %s, waitlist %s, joined %s)",
  (editing, has, joined, label) => {
    expect(getWaitlistButtonLabel(7, editing, has, joined)).toBe(label);
  },
);

it("joining a second waitlist asks whether to leave the first", () => {
  const ask = vi.fn();
  const entry = { waitListId: "w1", restaurantDetail: { restaurantNumber: "7" } };
  expect(joinWaitlistIfStatusAvailable(7, null, ask)).toEqual({ joinWaitlist: true });
  expect(joinWaitlistIfStatusAvailable(7, entry, ask)).toEqual({ waitListDetails: true });
  expect(ask).not.toHaveBeenCalled();
  expect(joinWaitlistIfStatusAvailable(8, entry, ask)).toEqual({});
  expect(ask).toHaveBeenCalledWith(true);
});

it("puts the platform and the payment flow before a dialogue's code", () => {
  const code = (errorCodeToAppend: string, paymentFlow?: PaymentFlow, isPlatformMobileApp = true) =>
    getDialogueCode({ errorCodeToAppend, paymentFlow, isPlatformMobileApp });
  expect(code(DialogueCodes.CHECK_NOT_FOUND, PaymentFlow.MPAY_CLQ)).toBe("121011");
  expect(code("453", PaymentFlow.CHECKOUT, false)).toBe("214453");
  expect(code("451", PaymentFlow.PROFILE)).toBe("12451");
  expect(code("451")).toBe("12451");
});

it("names opening hours, sign-in providers and their failures", () => {
  expect([getTypeName("Happy Hour"), getTypeName("Brunch")]).toEqual(["Happy Hour", "Brunch"]);
  expect(getLoginSource("https://www.facebook.com")).toBe("Facebook");
  expect(getLoginSource(undefined)).toBe("Local");
  expect(getAzureAuthErrorMessage(false, { name: "user_cancelled" })).toBe("User cancelled");
  expect(getAzureAuthErrorMessage(false, { error_description: "Try later" })).toBe("Try later");
  expect(getAzureAuthErrorMessage(true, { name: "user_cancelled" })).toBe("Unexpected Error.");
  expect(getAzureAuthErrorMessage(false, undefined)).toBe("Unexpected Error.");
});

it("escapes tags in item names, and extracts the text of HTML", () => {
  const items = [{ displayName: "Soup & Salad" }, { displayName: "<img src=x>" }];
  expect(getUnavailableItemsForError(items)).toBe(
    "<p><b>-Soup & Salad</b></p><p><b>-&lt;img src=x&gt;</b></p>",
  );
  expect(getUnavailableItemsForError(null)).toBe("");
  expect(parseHTMLInnerText("<p>Over the <b>limit</b> &amp; more</p>")).toBe(
    "Over the limit & more",
  );
  expect(parseHTMLInnerText("<br>")).toBe("<br>");
});

it("logs failed requests without their secrets, and ignores errors of the writer", () => {
  const entries: (string | Error)[] = [];
  Logger.setWriter((entry) => entries.push(entry));
  const config = { headers: { Authorization: "Bearer t0ken" } };
  Logger.log("first\n  second");
  Logger.log(Object.assign(new TypeError("no answer"), { config }));
  Logger.log({ config, response: { data: { fault: "F1" }, config } });
  Logger.log(undefined);
  expect(entries.map(String)).toEqual([
    "first second",
    "TypeError: no answer",
    '{"response":{"data":{"fault":"F1"}}}',
    "undefined",
  ]);
  expect(entries[1]).toBeInstanceOf(Error);
  expect(entries[1]).not.toHaveProperty("config");
  Logger.setWriter(() => {
    throw new Error("crash reporter is off");
  });
  expect(() => Logger.log("lost")).not.toThrow();
});
