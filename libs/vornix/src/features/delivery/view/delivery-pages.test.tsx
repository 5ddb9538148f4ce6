// @vitest-environment jsdom
import { act, fireEvent, screen, waitFor } from "@testing-library/react";
import { type ComponentType, type ReactNode, useState } from "react";
import { expect, onTestFinished, test, vi } from "vitest";
import { renderInMenu } from "vornix/features/menu/testing/render-in-menu";
import {
  DELIVERY_TIME_UPDATED_USER_DECISION,
  TOGO_DELIVERY_ERROR_POP_UP_TYPE,
} from "vornix/foundation/delivery-dialogs";
import { Delivery } from "../delivery";
import { CateringAddress } from "../web/catering-address";
import { SelectTogoDeliveryDateAndTime } from "../web/select-togo-delivery-date-and-time";
import { DeliveryAddress } from "./address/delivery-address";
import { pickAddress, suggestedPlaces } from "./address/pick-address";
import { DeliveryResturantAndTime } from "./details/delivery-resturant-and-time";
import { AtCheckout } from "./refusals/at-checkout";
import { isDeliveryErrorShown } from "./refusals/current-delivery-error";
import { DeliveryRefusals } from "./refusals/delivery-refusals";

async function show(widget: ReactNode) {
  const factories = { delivery: (root: Delivery["rootStore"]) => new Delivery(root, true) };
  const app = await renderInMenu(widget, { factories });
  const delivery = app.root.delivery as Delivery;
  return { ...app, delivery, model: delivery.deliveryModel };
}

const press = (name: string | RegExp) => fireEvent.click(screen.getByRole("button", { name }));
const field = () => screen.getByLabelText("Enter address*") as HTMLInputElement;
const type = (value: string) => fireEvent.change(field(), { target: { value } });
const enter = () => fireEvent.keyDown(field(), { key: "Enter" });
const continueButton = () => screen.getByRole("button", { name: "Continue" });
const isBlocked = () => continueButton().getAttribute("aria-disabled") === "true";

test("only a picked address enables the button, Enter only picks suggestions for the text, and Tab leaves the address as it is", async () => {
  const { model, sandbox } = await show(<DeliveryAddress />);
  type("12 Lake Drive, Orlando");
  enter();
  expect(screen.queryByText("No Result Found")).toBeNull();
  expect(isBlocked()).toBe(true);
  await screen.findByText("Lake Drive");
  type("12 Lake Drive, Tampa");
  enter();
  expect(isBlocked()).toBe(true);
  await screen.findByRole("button", { name: /Tampa/ });
  enter();
  expect(field().value).toContain("Tampa, FL");
  expect(model.selectedUserLocation?.city).toBe("Tampa");
  expect(isBlocked()).toBe(false);

  fireEvent.focus(field());
  expect(field().value).toBe("");
  expect(isBlocked()).toBe(true);
  expect(sandbox.calls.to("MAPBOX_SEARCH_AUTOCOMPLETE")).toHaveLength(2);

  fireEvent.blur(field());
  expect(field().value).toContain("Tampa, FL");
  expect(isBlocked()).toBe(false);
});

test("an address in another street or town clears suite and company, but not if they were typed before the address", async () => {
  const { model } = await show(<DeliveryAddress />);
  const suite = () => screen.getByLabelText("Suite / Apartment #") as HTMLInputElement;
  const pick = async (address: string) => {
    type(address);
    fireEvent.click(await screen.findByRole("button", { name: new RegExp(address) }));
  };
  fireEvent.change(suite(), { target: { value: "4 B" } });
  model.otherDetails = "Acme Works";
  await pick("12 Lake Drive, Orlando");
  expect([suite().value, model.otherDetails]).toEqual(["4 B", "Acme Works"]);
  await pick("500 Bay Road, Tampa");
  expect([suite().value, model.otherDetails]).toEqual(["", ""]);
  fireEvent.change(suite(), { target: { value: "2" } });
  await pick("500 Bay Road, Orlando");
  expect(suite().value).toBe("");
});

test("the text fields of a catering address have square corners, like its list", async () => {
  const { model } = await show(<CateringAddress />);
  act(() => {
    model.selectedAddressType = "Business";
  });
  const fields = ["Enter Street Address*", "Suite / Apartment #", "Enter Company name"];
  const corners = fields.map((name) => {
    const box = screen.getByLabelText(name).parentElement as HTMLElement;
    return getComputedStyle(box).borderTopLeftRadius;
  });
  expect(corners).toEqual(["0px", "0px", "0px"]);
});

/** A page, with a button that leaves it and comes back. */
function Visits({ of: Page }: { of: ComponentType }) {
  const [visit, setVisit] = useState(1);
  return (
    <>
      <button aria-label="Come back" onClick={() => setVisit(visit + 1)} type="button" />
      <Page key={visit} />
    </>
  );
}

test("coming back to the page looks up the typed address, but not after it was cleared", async () => {
  const { delivery } = await show(<Visits of={DeliveryAddress} />);
  type("12 Lake Drive, Orlando");
  press("Come back");
  await screen.findByText("Lake Drive");
  act(() => delivery.clearValues());
  press("Come back");
  expect(screen.queryByText("Lake Drive")).toBeNull();
  expect(screen.queryByRole("progressbar")).toBeNull();
});

test("on the site, the quote is for the day that the page shows", async () => {
  const { delivery, model, sandbox } = await show(<Visits of={SelectTogoDeliveryDateAndTime} />);
  await delivery.searchAddressSuggestions("12 Main Street, Orlando");
  pickAddress(model, suggestedPlaces(model)[0]);
  const mode = (name: string) => fireEvent.click(screen.getByRole("radio", { name }));
  const choose = async (field: RegExp, option: RegExp) => {
    fireEvent.click(await screen.findByRole("button", { name: field }));
    fireEvent.click(await screen.findByRole("radio", { name: option }));
  };
  const chooseTomorrow = async () => {
    mode("LATER");
    await choose(/^Date, /, /^Tomorrow/);
    await waitFor(() => expect(delivery.timeModel.selectedTimeSlot?.startTime).toBe("11:15 AM"));
    await choose(/^Time, /, /^6:00 PM/);
  };
  const quotedDay = async () => {
    const quotes = () => sandbox.calls.to("EXTERNAL_DELIVERY_CREATE_QUOTE");
    const before = quotes().length;
    press("Continue");
    await waitFor(() => expect(quotes()).toHaveLength(before + 1));
    return quotes().at(-1)?.body;
  };
  press("Come back");
  await chooseTomorrow();
  mode("ASAP");
  mode("LATER");
  await screen.findByRole("button", { name: /^Date, Today/ });
  expect(await quotedDay()).toMatchObject({ pickupDate: "05/01/2026" });

  press("Come back");
  await chooseTomorrow();
  press("Come back");
  expect(await quotedDay()).toMatchObject({ pickupDate: "05/01/2026", asapSelected: true });
});

test("a time chosen for later is still chosen after a look at ASAP", async () => {
  const { delivery, model } = await show(<SelectTogoDeliveryDateAndTime />);
  await delivery.searchAddressSuggestions("12 Main Street, Orlando");
  pickAddress(model, suggestedPlaces(model)[0]);
  await delivery.onDeliveryAddressContinue();
  act(() => model.reset());
  const mode = async (name: string) => fireEvent.click(await screen.findByRole("radio", { name }));
  await mode("LATER");
  act(() => delivery.timeModel.onTimeSlotSelection("6:00 PM"));
  await screen.findByRole("button", { name: /^Time, 6:00 PM/ });
  await mode("ASAP");
  await mode("LATER");
  await screen.findByRole("button", { name: /^Time, 6:00 PM/ });
});

test("ASAP shows today's times even if it is already tomorrow on the guest's device", async () => {
  vi.stubEnv("TZ", "UTC");
  onTestFinished(() => void vi.unstubAllEnvs());
  const { delivery, model, root, sandbox } = await show(<SelectTogoDeliveryDateAndTime />);
  vi.setSystemTime("2026-05-02T00:30:00Z");
  await delivery.searchAddressSuggestions("12 Main Street, Orlando");
  pickAddress(model, suggestedPlaces(model)[0]);
  await delivery.onDeliveryAddressContinue();
  act(() => model.reset());
  const asap = await screen.findByRole("radio", { name: "ASAP" });
  const days = () => sandbox.calls.to("PICKUP_TIMES").map(({ query }) => query.pickupDate);
  const before = days().length;
  // Before the order has a restaurant, its time zone is unknown.
  const { sessionDetails: session } = root.user;
  if (!session) throw new Error("There is no session");
  const withoutRestaurant = { ...session, restaurantDetails: undefined };
  act(() => delivery.timeModel.setSessionDetails(withoutRestaurant));
  fireEvent.click(asap);
  await waitFor(() => expect(days()).toHaveLength(before + 1));
  expect(days().at(-1)).toBe("05/01/2026");
});

const { ERROR_DELIVERY_UNAVAILABLE, ERROR_ORDER_FAILED, ERROR_TIME_UPDATED, ERROR_REQUEST_FAILED } =
  TOGO_DELIVERY_ERROR_POP_UP_TYPE;

test("a refusal opens one dialog, whichever flags are set, and closing it clears them all", async () => {
  const { root, model } = await show(<DeliveryRefusals />);
  const refuse = (pop: number | null, unavailable: boolean, failed: boolean) =>
    act(() => {
      if (pop !== null) root.common.showDeliveryErrorPopUp(pop);
      model.setShowTogoDeliveryUnavailableErrorModal(unavailable);
      model.setShowTogoDeliveryFetchTimesErrorModal(failed);
    });
  const cases = [
    [ERROR_DELIVERY_UNAVAILABLE, false, false, "Delivery is currently unavailable"],
    [null, true, false, "Delivery is currently unavailable"],
    [ERROR_ORDER_FAILED, false, true, "Your order cannot be placed at this time"],
  ] as const;
  for (const [pop, unavailable, failed, text] of cases) {
    refuse(pop, unavailable, failed);
    expect(screen.getAllByRole("dialog")).toHaveLength(1);
    expect(screen.getByText(text)).toBeTruthy();
    press("Close");
    expect(isDeliveryErrorShown(root)).toBe(false);
    await waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());
  }
  refuse(ERROR_REQUEST_FAILED, false, false);
  expect(screen.queryByRole("dialog")).toBeNull();
});

test.each([
  ["Close", DELIVERY_TIME_UPDATED_USER_DECISION.CONTINUE],
  ["CONTINUE", DELIVERY_TIME_UPDATED_USER_DECISION.CONTINUE],
  ["I'll Pickup Instead", DELIVERY_TIME_UPDATED_USER_DECISION.SWITCH],
])("at the checkout, %s resolves a changed time to %s", async (button, decision) => {
  const { root } = await show(
    <AtCheckout value>
      <DeliveryRefusals />
    </AtCheckout>,
  );
  act(() => root.common.showDeliveryErrorPopUp(ERROR_TIME_UPDATED));
  const choice = root.common.waitForUserChoiceTOGODeliveryTimeChange();
  press(button);
  expect(await choice).toBe(decision);
});

test("an order that can't be delivered becomes a pickup nearby, with one request for two presses", async () => {
  const { model, delivery, sandbox, visited } = await show(<DeliveryResturantAndTime />);
  await act(async () => {
    model.donotDeliver = true;
  });
  expect(screen.getByRole("button", { name: "Order Pickup at Orlando Millenia" })).toBeTruthy();

  await act(async () => {
    await delivery.searchAddressSuggestions("12 Main Street, Orlando");
    pickAddress(model, suggestedPlaces(model)[0]);
    await delivery.getDeliveryRestaurants();
    model.nearbyRestaurants = model.deliveryRestaurantsAvailable;
    model.donotDeliver = true;
  });
  sandbox.calls.clear();
  press("Order Pickup at Kissimmee West");
  press("Order Pickup at Kissimmee West");
  await waitFor(() => expect(visited).toEqual([["/menu"]]));
  const moves = sandbox.calls.to("LOCATION_TIME").map(({ body }) => body);
  expect(moves).toEqual([expect.objectContaining({ restaurantNum: 1002 })]);
});
