import { expect, it, vi } from "vitest";
import { DialogueCodes, getDialogueCode } from "./dialogue-codes";
import { getTypeName } from "./hours-labels";
import { parseHTMLInnerText } from "./html-text";
import { getAzureAuthErrorMessage, getLoginSource } from "./identity-provider";
import { PaymentFlow } from "./payment-flow";
import { getUnavailableItemsForError } from "./unavailable-items";
import { getWaitlistButtonLabel, joinWaitlistIfStatusAvailable } from "./waitlist-choice";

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
