import { afterEach, expect, it } from "vitest";
import { UnknownOutcome } from "vornix/foundation/guards/unknown-outcome";
import { createSandbox } from "../../../../../sandbox/sandbox";
import { createInstance } from "../api-services";
import type { EndpointKey } from "../endpoints";
import { UIError } from "../errors/ui-error";

const sandbox = createSandbox();
const api = createInstance();
sandbox.connect().attach(api);

afterEach(() => {
  sandbox.faults.clear();
  sandbox.calls.clear();
});

const respond = (endpoint: EndpointKey, body: unknown, status = 200, times?: number) =>
  sandbox.faults.add({ effect: "refused", endpoint, status, body, times });

const errors = [{ errorCode: "W1", errorMessage: "Closed" }];
const waitlist = () => api.Waitlist.getWaitlistDetails({ waitListId: "w1" });
const leaveLine = () => api.Waitlist.deleteWaitlistDetails({ waitListId: "w1" });
const slots = () => api.Reservation.getRestaurantTimeslots({ restaurantNum: 1, requestDate: "d" });
const cancelTable = () => api.Reservation.deleteReservation({ confirmationNumber: "r1" });

it.each<[EndpointKey, object, () => Promise<unknown>, string]>([
  ["GET_WAITLIST", { statusCode: 204 }, waitlist, "This Waitlist has expired."],
  ["GET_WAITLIST", { statusCode: 204, errors }, waitlist, "Closed"],
  ["GET_WAITLIST", { errors }, leaveLine, "Closed"],
  [
    "RESERVATION_RESTAURANT_TIMESLOTS",
    { statusCode: 204, statusMessage: "No tables", errors },
    slots,
    "No tables",
  ],
  ["RESERVATIONS", { errors }, cancelTable, "Closed"],
  ["GROUP_DINING", { errors }, () => api.PrivateDining.requestGroupDining({}), "Closed"],
])("%s rejects although its status is 200: %j", async (endpoint, body, ask, message) => {
  respond(endpoint, body);
  await expect(ask()).rejects.toMatchObject({ errors: [{ message }] });
});

it.each<[EndpointKey, object, () => Promise<unknown>, boolean]>([
  ["GET_WAITLIST", { waitListInfo: { status: "cancelled" } }, leaveLine, true],
  ["GET_WAITLIST", { waitListInfo: { status: "waiting" } }, leaveLine, false],
  ["GET_WAITLIST", {}, leaveLine, false],
  ["RESERVATIONS", { statusCode: 200, statusMessage: "Success" }, cancelTable, true],
  ["RESERVATIONS", { statusCode: 200, statusMessage: "Later" }, cancelTable, false],
])("%s with %j returns whether the guest has left", async (endpoint, body, leave, hasLeft) => {
  respond(endpoint, body);
  expect(await leave()).toBe(hasLeft);
});

it.each([
  ["a proxy's page", 200, "<html></html>"],
  ["half a response", 200, '{"confirmationNum'],
  ["nothing", 200, ""],
  ["a gateway", 502, "<html></html>"],
  ["a gateway's timeout", 504, "<html></html>"],
])("a reservation's outcome is unknown after %s, without a retry", async (_, status, body) => {
  respond("RESERVATIONS", body, status);
  await expect(api.Reservation.createReservation({})).rejects.toBeInstanceOf(UnknownOutcome);
  expect(sandbox.calls.to("RESERVATIONS")).toHaveLength(1);
});

it.each([
  [500, {}],
  [400, {}],
  [200, { errors: [{ errorCode: "TAKEN" }] }],
])("a failure with %i is certain, unless the call was a retry", async (status, body) => {
  respond("RESERVATIONS", body, status);
  await expect(api.Reservation.createReservation({})).rejects.toBeInstanceOf(UIError);
  const step = api.Core.registerRequestInterceptor((request) => {
    request.headers.set("x-retry-count", "2");
    return request;
  });
  await expect(api.Reservation.createReservation({})).rejects.toBeInstanceOf(UnknownOutcome);
  api.Core.deRegisterRequestInterceptor(step);
});

it("resolves only if a token belongs to a check", async () => {
  respond("CURBSIDE_CHECK_SUMMARY_API", { orderSummary: "true" }, 200, 1);
  await api.Check.getCheckSummary("t");
  respond("CURBSIDE_CHECK_SUMMARY_API", { orderSummary: "false" });
  await expect(api.Check.getCheckSummary("t")).rejects.toBeDefined();
});

it("retries a check's summary, and returns the restaurant's local times", async () => {
  const orderSummary = { orderStatus: "READY", pickUpDateTime: "2024-07-17T18:30:00Z" };
  respond("CURBSIDE_CHECK_SUMMARY_API", {}, 500, 1);
  respond("CURBSIDE_CHECK_SUMMARY_API", {}, 200, 1);
  respond("CURBSIDE_CHECK_SUMMARY_API", { orderSummary }, 200, 1);
  expect(await api.Curbside.getCheckSummary("t")).toEqual({
    orderSummary: { orderStatus: "READY", pickUpDateTime: new Date(2024, 6, 17, 18, 30) },
  });
  respond("CURBSIDE_CHECK_SUMMARY_API", { header: {} });
  expect(await api.Curbside.getCheckSummary("t", 0)).toEqual({ header: {} });
  sandbox.faults.clear();
  respond(
    "CURBSIDE_CHECK_SUMMARY_API",
    { Detail: [{ FaultCode: "F1" }, { Description: "Two" }] },
    500,
  );
  const failure = await api.Curbside.getCheckSummary("t").catch((error) => error);
  expect(api.Curbside.getFaultCodesCheckSummary(failure)).toEqual(["F1", "Two"]);
  expect(sandbox.calls.all).toHaveLength(3 + 1 + 3);
});

it("reports the guest's arrival four times at most, and never rejects", async () => {
  const near = { corporationID: "7", locationNumber: "1", concept: "PQ" };
  const notify = () =>
    api.Curbside.notifyGuestAtRestaurantVicinity({ ...near, action: "In", channel: "MOBILE_APP" });
  respond("GUEST_AT_RESTAURANT_VICINITY", {}, 500, 2);
  respond("GUEST_AT_RESTAURANT_VICINITY", { status: "OK" }, 200, 1);
  expect(await notify()).toEqual({ status: "OK" });
  respond("GUEST_AT_RESTAURANT_VICINITY", {}, 500);
  expect(await notify()).toBeUndefined();
  expect(sandbox.calls.all).toHaveLength(3 + 4);
});

it("includes the tax in the amount that tips are based on", async () => {
  const order = { tippableAmount: { value: 50.1 }, taxAmount: { value: 4.2 } };
  respond("MOBILE_PAY_CHECK_API", { response: { order } });
  const check = await api.Check.getCheckDetails(null, { paymentCode: "1" });
  expect(check.order?.tippableAmount?.value).toBe(54.3);
});

it("rejects if the service doesn't confirm that a receipt was sent", async () => {
  respond("MOBILE_PAY_SEND_EMAIL_CONFIRMATION", { statusMessage: "Success" }, 200, 1);
  await api.Check.sendEmailConfirmation("ann@example.com", "1");
  respond("MOBILE_PAY_SEND_EMAIL_CONFIRMATION", { statusMessage: "Queued" });
  await expect(api.Check.sendEmailConfirmation("ann@example.com", "1")).rejects.toMatchObject({
    data: { statusMessage: "Queued" },
  });
});
