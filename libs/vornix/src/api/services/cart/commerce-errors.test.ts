import { expect, it } from "vitest";
import { ErrorResponse } from "../../errors/error-responses";
import { getFaultCodes, parseErrors } from "./commerce-errors";

const fault = { faultCode: "", faultDescription: "Too late" };

it.each([
  ["a thrown error body", new ErrorResponse({ fault })],
  ["the body of a response", { response: { data: { fault: [fault] } } }],
  ["a response with an error status", { response: { data: { errorResponse: { fault } } } }],
])("parses the errors of %s", (_, failure) => {
  expect(parseErrors(failure)).toEqual({
    faults: [fault],
    unAvailableItems: null,
    formException: null,
    reconcileItems: null,
    errorDescriptionJson: null,
  });
  expect(getFaultCodes(failure)).toEqual(["Too late"]);
});

it.each([undefined, null, "text", new Error("lost"), { response: { data: "<html>" } }])(
  "finds no errors in %j",
  (failure) => {
    expect(parseErrors(failure)).toBeNull();
    expect(getFaultCodes(failure)).toEqual([]);
  },
);
