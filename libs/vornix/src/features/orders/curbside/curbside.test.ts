import { describe, expect, it, vi } from "vitest";
import { goTo, openPhone, placeOrder, rememberOrder } from "../testing/placed-order";
import type { Curbside } from "./curbside";

async function openCheckIn(...guests: Parameters<typeof openPhone>) {
  const app = await openPhone(...guests);
  const store = app.root.curbside as Curbside;
  const { curbsideModel: model } = store;
  const loaded = () =>
    app.phone.events
      .filter(({ name }) => name === "curbsideLoaded")
      .map(({ data }) => (data as { checkSummary: string }).checkSummary);
  return { ...app, app, store, model, loaded };
}

describe("the check-in", () => {
  it("is sent once, even if the guest presses again", async () => {
    const { app, store, model, sandbox } = await openCheckIn();
    const order = await placeOrder(app);
    goTo(order.due, -10);
    await store.openPage(order.token);
    expect(model.orderStatus).toBe("FIREDTOKITCHEN");
    model.checkInSource = "SMS";
    model.parkingSpotValue = 7;
    await Promise.all([store.checkin(), store.checkin()]);
    await store.checkin();
    expect(model.orderStatus).toBe("JUST_CHECKED_IN");

    const requests = sandbox.calls.to("CURBSIDE_CHECK_IN_API");
    expect(requests).toHaveLength(1);
    expect(requests[0].body).toMatchObject({
      header: { channel: "MOBILE_APP", sourceSystem: "KV" },
      orderIDs: { orderID: [{ ID: `V${order.orderId}`, source: "VOSK" }] },
      corporationID: "7",
      locationNumber: "1001",
      vehicleInformation: { vehicleColor: "red", vehicleType: "suv" },
      ParkingSpot: "7",
      CheckInSource: "SMS",
    });
    expect(requests[0].body).not.toHaveProperty("ParkingDescription");

    await store.loadCheck(order.token);
    expect(model.orderStatus).toBe("CHECKED_IN");
    goTo(order.due, 30);
    await store.loadCheck(order.token);
    expect(model.orderStatus).toBe("CHECK_CLOSED");
  });

  it("shows the server's message after a failure, and can be sent again", async () => {
    const { app, store, model, sandbox, root } = await openCheckIn();
    const order = await placeOrder(app);
    await store.openPage(order.token);
    model.inputMode = "DESCRIPTIONINPUT";
    model.parkingDescription = "Next to the entrance";
    const message = "Please call the restaurant.";
    sandbox.faults.add({ effect: "refused", endpoint: "CURBSIDE_CHECK_IN_API", message, times: 1 });
    await store.checkin();
    expect([root.appMessages.subTitles, model.orderStatus]).toEqual([[message], "OPEN"]);
    await store.checkin();
    expect(model.orderStatus).toBe("JUST_CHECKED_IN");
    expect(order.record.checkIn).toMatchObject({ description: "Next to the entrance" });
  });

  it("succeeds after a gateway timeout if the order's check says so", async () => {
    const { app, store, model, sandbox, root } = await openCheckIn();
    const order = await placeOrder(app);
    await store.openPage(order.token);
    model.parkingSpotValue = 7;
    const fault = { effect: "abandoned", status: 504, delay: 100 } as const;
    sandbox.faults.add({ ...fault, endpoint: "CURBSIDE_CHECK_IN_API", times: 1 });
    await store.checkin();
    expect([model.orderStatus, root.appMessages.showErrorDialog]).toEqual([
      "JUST_CHECKED_IN",
      false,
    ]);
    expect(sandbox.calls.to("CURBSIDE_CHECK_IN_API")).toHaveLength(1);
  });

  it("doesn't mark another order that a link has opened meanwhile", async () => {
    const { app, store, model, sandbox } = await openCheckIn();
    const [order, other] = [await placeOrder(app), await placeOrder(app)];
    await store.openPage(order.token);
    model.parkingSpotValue = 7;
    const endpoint = "CURBSIDE_CHECK_SUMMARY_API";
    sandbox.faults.add({ effect: "slow", delay: 100, endpoint, times: 1 });
    await Promise.all([store.checkin(), store.openPage(other.token)]);
    expect([model.voskOrderID, model.orderStatus]).toEqual([`V${other.orderId}`, "OPEN"]);
    expect(order.record.checkIn).toBeTruthy();
  });

  it("isn't undone by the late response to an earlier request", async () => {
    const { app, store, model, sandbox } = await openCheckIn();
    const order = await placeOrder(app);
    await store.openPage(order.token);
    model.parkingSpotValue = 7;
    const endpoint = "CURBSIDE_CHECK_SUMMARY_API";
    sandbox.faults.add({ effect: "slow", delay: 60, endpoint, times: 1 });
    const late = store.loadCheck(order.token);
    await store.checkin();
    await late;
    expect(model.orderStatus).toBe("JUST_CHECKED_IN");
  });
});

describe("two orders", () => {
  it("stay separate while the check-in of one is open", async () => {
    const { app, store, model } = await openCheckIn();
    const awaited = await placeOrder(app);
    const linked = await placeOrder(app);
    rememberOrder(app, awaited);
    await store.whenAppActive();
    expect(model.curbsideToken).toBe(awaited.token);

    await store.openPage(linked.token);
    model.vehicleColor = "Blue";
    model.inputMode = "DESCRIPTIONINPUT";
    await store.whenAppActive();
    expect(model.voskOrderID).toBe(`V${linked.orderId}`);
    expect([model.vehicleType, model.vehicleColor, model.inputMode]).toEqual([
      "SUV",
      "Blue",
      "DESCRIPTIONINPUT",
    ]);
    await store.closePage();
    expect([model.curbsideToken, model.vehicleColor]).toEqual([awaited.token, "Red"]);
  });

  it("keep their own vehicle and spot when a link opens the check-in of the other one", async () => {
    const { app, store, model } = await openCheckIn();
    const [awaited, linked] = [await placeOrder(app), await placeOrder(app)];
    rememberOrder(app, awaited);
    await store.openPage(awaited.token);
    Object.assign(model, { vehicleColor: "Blue", parkingSpotValue: 7, parkingDescription: "Gate" });
    await Promise.all([store.closePage(), store.openPage(linked.token), store.whenAppActive()]);
    expect(model).toMatchObject({
      curbsideToken: linked.token,
      vehicleColor: "Red",
      parkingSpotValue: undefined,
      parkingDescription: undefined,
    });
  });

  it("can load at the same time, and the last requested one stays", async () => {
    const { app, store, model, sandbox } = await openCheckIn();
    const [first, second] = [await placeOrder(app), await placeOrder(app)];
    const endpoint = "CURBSIDE_CHECK_SUMMARY_API";
    sandbox.faults.add({ effect: "slow", delay: 40, endpoint, times: 1 });
    const late = store.loadCheck(first.token);
    const newest = store.openPage(second.token);
    await newest;
    await late;
    expect(model.curbsideToken).toBe(second.token);
  });
});

it("the awaited order's stored confirmation is loaded, and ignored if it is broken", async () => {
  const { app, store, model, phone } = await openCheckIn();
  const order = await placeOrder(app);
  rememberOrder(app, order);
  phone.texts.local.set(order.token, JSON.stringify({ order: { orderNumber: "12" } }));
  await store.whenAppActive();
  expect(model.orderSummary?.order?.orderNumber).toBe("12");
  phone.texts.local.set(order.token, "{broken");
  await store.whenAppActive();
  expect([model.orderSummary, model.curbsideToken]).toEqual([null, order.token]);
  rememberOrder(app, order, false);
  model.resetModel();
  await store.whenAppActive();
  expect(model.curbsideToken).toBeNull();
});

it("a check or a restaurant that fails to load sets the error status", async () => {
  const { app, store, model, sandbox, loaded } = await openCheckIn();
  const order = await placeOrder(app);
  await store.openPage("");
  expect(sandbox.calls.to("CURBSIDE_CHECK_SUMMARY_API")).toHaveLength(0);
  await store.openPage("unknown");
  expect(sandbox.calls.to("CURBSIDE_CHECK_SUMMARY_API")).toHaveLength(3);
  expect([model.orderStatus, loaded()]).toEqual(["ERROR", ["ERROR", "ERROR"]]);
  sandbox.faults.add({ effect: "refused", endpoint: "RESTAURANT_DETAILS" });
  vi.setSystemTime(Date.now() + 60_000);
  await store.openPage(order.token);
  expect([model.orderStatus, model.curbsideToken]).toEqual(["ERROR", order.token]);
  expect(loaded().slice(2)).toEqual(["OPEN", "Restaurant API ERROR"]);
});

it("a failed refresh keeps the awaited order and the open check-in", async () => {
  const { app, store, model, sandbox } = await openCheckIn();
  const order = await placeOrder(app);
  rememberOrder(app, order);
  await store.whenAppActive();
  const comeBack = async (endpoint: "CURBSIDE_CHECK_SUMMARY_API" | "RESTAURANT_DETAILS") => {
    sandbox.faults.add({ effect: "refused", endpoint, status: 503, times: 3 });
    vi.setSystemTime(Date.now() + 60_000);
    await store.whenAppActive();
    sandbox.faults.clear();
    return model.orderStatus;
  };
  expect(await comeBack("CURBSIDE_CHECK_SUMMARY_API")).toBe("OPEN");
  expect(await comeBack("RESTAURANT_DETAILS")).toBe("OPEN");
  await store.openPage(order.token);
  expect(await comeBack("CURBSIDE_CHECK_SUMMARY_API")).toBe("OPEN");
  expect(await comeBack("RESTAURANT_DETAILS")).toBe("OPEN");
  model.parkingSpotValue = 7;
  await store.checkin();
  expect(await comeBack("CURBSIDE_CHECK_SUMMARY_API")).toBe("JUST_CHECKED_IN");
});

it("analytics events say why the geofence didn't notice the guest", async () => {
  const { app, store, phone } = await openCheckIn();
  const order = await placeOrder(app);
  await store.openPage(order.token);
  store.dispatchCurbsideInitialAnalyticsOnMount();
  store.dispatchCurbsideCheckinSuccessEvent();
  const views = phone.events.filter(({ name }) => name === "PageView").map(({ data }) => data);
  expect(views).toMatchObject([
    { pageName: "curbside check in page", "curbside.VoskOrderId": `V${order.orderId}` },
    { pageName: "Pennafor | location disabled", "curbside.geoLocationEnabled": "true" },
    { pageName: "curbside check in success page", "curbside.orderTotal": "$14.96" },
  ]);
});
