// @vitest-environment jsdom
import { act, fireEvent, screen, waitFor } from "@testing-library/react";
import { expect, test } from "vitest";
import { pageStores } from "vornix/features/page-stores";
import { openPhone, placeOrder, rememberOrder } from "../../testing/placed-order";
import { press, renderOrder, type } from "../../testing/render-order";
import { CurbsideCheckin } from "./curbside-checkin";

const spot = () => screen.getByLabelText(/^Tap below/) as HTMLInputElement;

test("a link checks in its own order, not the awaited one, even after the app was in the background", async () => {
  const app = await openPhone();
  const awaited = await placeOrder(app);
  const linked = await placeOrder(app);
  rememberOrder(app, awaited, true);
  renderOrder(app, <CurbsideCheckin onTrackOrder={() => {}} tokenId={linked.token} />);
  await screen.findByText("Arriving in a Red SUV");
  type(/^Tap below/, "7");
  await waitFor(() => expect(spot().value).toBe("7"));
  const refused = ["0", "x", "99"].map((text) => {
    type(/^Tap below/, text);
    return spot().value;
  });
  expect(refused).toEqual(["7", "7", "7"]);
  await act(async () => app.root.curbside?.whenAppActive());
  expect(spot().value).toBe("7");

  const button = screen.getByRole("button", { name: "CHECK IN" });
  fireEvent.click(button);
  fireEvent.click(button);
  await screen.findByText("Thank you for checking in!");
  const sent = app.sandbox.calls.to("CURBSIDE_CHECK_IN_API");
  expect(sent.map(({ body }) => body)).toMatchObject([
    { ParkingSpot: "7", orderIDs: { orderID: [{ ID: `V${linked.orderId}` }] } },
  ]);
});

test("a link without a token shows an error and a button home, not the awaited order", async () => {
  const app = await openPhone();
  rememberOrder(app, await placeOrder(app), true);
  await app.root.curbside?.fetchCurbsideCheckSummary();
  renderOrder(app, <CurbsideCheckin onTrackOrder={() => {}} tokenId="" />);
  await screen.findByText("Unable to process the request.");
  press("Go To Home");
  expect(app.phone.openedRoutes.at(-1)?.path).toBe("/home");
});

test("the restaurant's sheet has the phone number of the order's restaurant, not of the selected one", async () => {
  const app = await openPhone({ factories: { menuList: pageStores.menuList } });
  const { token } = await placeOrder(app);
  await app.root.menuList?.selectRestaurant("1003");
  await waitFor(() => expect(app.root.restaurant?.detail?.restaurantNumber).toBe("1003"));
  renderOrder(app, <CurbsideCheckin onTrackOrder={() => {}} tokenId={token} />);
  fireEvent.click(await screen.findByText("Pickup from"));
  await screen.findByText("(407) 555-1001");
});
