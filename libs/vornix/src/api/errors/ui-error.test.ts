import { AxiosError, AxiosHeaders, type InternalAxiosRequestConfig } from "axios";
import { describe, expect, it } from "vitest";
import { determineUIErrorCode } from "./delivery-error-codes";
import { GetQuoteUIError, InitiateCheckoutUIError, LocationTimeUIError, UIError } from "./ui-error";

const title = "Unexpected Error";

function failure(data?: unknown) {
  const config: InternalAxiosRequestConfig = { headers: new AxiosHeaders() };
  const response = { data, status: 400, statusText: "", headers: {}, config };
  return new AxiosError("Failed", undefined, config, {}, data === undefined ? undefined : response);
}

describe("the error codes of a delivery", () => {
  const expired = "DSP0007::QUOTE HAS-EXPIRED";
  it.each([
    ["CREATEQUOTE-1", "400", "no", "CREATE_QUOTE_GENERIC_ERROR", "no"],
    ["CREATEDELIVERY-1", "400", "no", "CREATE_DELIVERY_GENERIC_ERROR", "no"],
    ["CREATEQUOTE-1", "400", expired, "QUOTE_EXPIRED", "Quote Has Expired"],
    ["CREATEDELIVERY-1", "400", "the quote HAS expired", "QUOTE_EXPIRED", "the quote HAS expired"],
    ["CREATEQUOTE-1", "500", expired, "DELIVERY_UNAVAILABLE", "Quote Has Expired"],
    ["CREATEDELIVERY-1", "500", undefined, "CREATE_DELIVERY_FAILED", undefined],
    [
      "CREATEDELIVERY-1",
      "400",
      "used_quote: Quote has expired",
      "CREATE_DELIVERY_GENERIC_ERROR",
      "Your quote might have expired, please try again.",
    ],
    ["OrderService-Paymt-Unpaid", "500", "x", "DELIVERY_FLOW_PAYMENT_ERROR", "x"],
    ["CRT426", "400", "x", "ERROR_REQUEST_FAILED_OR_TIMED_OUT", "x"],
    ["KRV-570", "400", "x", "KRV-570", "x"],
    [
      "KRV-570",
      "400",
      "CheckServiceCheckNotFoundByOrderID",
      "CHECK_NOT_FOUND_BY_ORDER_ID_OR_SESSION_ERROR",
      "CheckServiceCheckNotFoundByOrderID",
    ],
    ["CRT448", "400", "x", "RESTAURANT_CLOSING_SOON", "x"],
    ["X-UPDATEDELIVERYERROR-NO-RETRY", "400", "x", "DELIVERY_ERROR_QUIT_FLOW", "x"],
    [
      undefined,
      "400",
      "A::x::B::some_more text::C::and more",
      undefined,
      "Some More Text And More",
    ],
    [undefined, undefined, "A::x::B", undefined, ""],
  ])("%s with status %s and %s", (code, status, message, newCode, errorMessage) => {
    expect(determineUIErrorCode(code, status, message)).toEqual({ code: newCode, errorMessage });
  });
});

describe("the errors that a failed call shows", () => {
  const items = [{ displayName: "Soup" }];
  const closing = { errorCode: "CRT448", errorMessage: "Closing" };
  const mapped = { title, message: "Closing", code: "RESTAURANT_CLOSING_SOON" };
  const raw = { title, message: "Closing", code: "CRT448" };

  it.each<[string, unknown, ...object[][]]>([
    [
      "the server's list",
      failure({ statusCode: 400, errors: [closing, null], unavailableItems: items }),
      [
        { ...mapped, serverCode: "CRT448", statusCode: "400" },
        { title, statusCode: "400" },
      ],
      [raw, { title }],
      [
        { ...raw, unavailableItems: items },
        { title, unavailableItems: items },
      ],
      [mapped],
    ],
    [
      "only a status message",
      failure({ statusCode: 400, statusMessage: "Sold out", unavailableItems: items }),
      [],
      [{ title, message: "Sold out", unavailableItems: items }],
      [{ title, message: "Sold out", statusMessage: "Sold out", unavailableItems: items }],
      [{ title }],
    ],
    ["no response", failure(), [], [{ title }], [{ title }], [{ title }]],
    ["an error page", failure("<html>"), [], [{ title }], [{ title }], [{ title }]],
    ["an empty response", failure(""), [], [{ title }], [{ title }], [{ title }]],
    ["an error of the app", new Error("Closed"), ...Array(4).fill([{ title, message: "Closed" }])],
    ["nothing", undefined, ...Array(4).fill([{ title }])],
  ])("%s", (_, source, general, locationTime, checkout, quote) => {
    expect(new UIError(source).errors).toEqual(general);
    expect(new LocationTimeUIError(source).errors).toEqual(locationTime);
    expect(new InitiateCheckoutUIError(source).errors).toEqual(checkout);
    expect(new GetQuoteUIError(source).errors).toEqual(quote);
  });

  it("maps the codes of a checkout only if requested, and accepts an error body without a response", () => {
    const source = failure({ errors: [closing] });
    expect(new InitiateCheckoutUIError(source, true).errors).toEqual([mapped]);
    expect(new UIError({ statusCode: 400, errors: [closing] }).errors).toEqual([
      { ...mapped, serverCode: "CRT448", statusCode: "400" },
    ]);
    expect(new UIError(failure({ errors: {} })).errors).toBeUndefined();
  });
});
