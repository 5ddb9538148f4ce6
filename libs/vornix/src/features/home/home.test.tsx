// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { runInAction } from "mobx";
import { describe, expect, test, vi } from "vitest";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import type { ProfileOrder } from "vornix/api/types/user-types";
import { renderInMenu } from "vornix/features/menu/testing/render-in-menu";
import { until } from "vornix/features/ordering/testing/open-menu-list";
import { pageStores } from "vornix/features/page-stores";
import { visitOffer } from "./actions/offer";
import { readAlert } from "./banners/read-alert";
import { EventCarousel } from "./events/event-carousel";
import { HomeScreen } from "./home-screen";

const { joinWaitlist, reservation, curbside } = pageStores;

const openHome = (restaurant: string, now?: string) =>
  renderInMenu(<HomeScreen Film={() => null} height={760} />, {
    restaurant,
    now,
    factories: { joinWaitlist, reservation, curbside },
  });
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole("button", { name }));
const shown = (text: string | RegExp) => screen.queryByText(text) !== null;

test.each([
  ["waitlist reservations", null, "waitlist"],
  ["waitlist reservations", "waitListOn reservationEnabled", "waitlist"],
  ["waitlist reservations", "reservationEnabled", "reservation"],
  ["waitlist reservations", "", "waitlist"],
  ["reservations", "waitListOn", "reservation"],
  ["waitlist", "reservationEnabled", "waitlist"],
  ["", "waitListOn", null],
])("an app with %j offers this at a restaurant with %j: %s", (app, features, offer) => {
  const attributes = {
    isWebaheadEnabled: app.includes("waitlist"),
    configs: { reservationEnabled: app.includes("reservations") ? "true" : "TRUE" },
  } as unknown as AppAttributes;
  const names = features?.split(" ") ?? [];
  const restaurant = { features: Object.fromEntries(names.map((name) => [name, true])) };
  expect(visitOffer(attributes, features === null ? null : restaurant)).toBe(offer);
});

test("an event's label is the name of its page, not its URL", async () => {
  const { root } = await renderInMenu(<EventCarousel />);
  const names = [
    "https://example.com/fl/live-music/?from=app",
    "/reservations",
    "Half/half nights",
  ];
  const events = Object.fromEntries(
    names.map((eventName) => [eventName, { eventName, eventImage: "/a.webp" }]),
  );
  const attributes = { ...root.common.appAttributes, mobileApp: { events } } as AppAttributes;
  act(() =>
    runInAction(() => {
      root.common._appAttributes = attributes;
    }),
  );
  expect(screen.getAllByRole("button").map((event) => event.getAttribute("aria-label"))).toEqual([
    "Live Music",
    "Reservations",
    "Half/half nights",
  ]);
});

describe("the home screen's waitlist button", () => {
  test("opens the form if the waitlist is open", async () => {
    const { visited } = await openHome("1001");
    press("join_waitlist");
    expect(visited).toEqual([["/JoinWaitlist"]]);
  });

  test.each([
    ["1005", "Waitlist Not Available", /only between 04:00 PM to/],
    ["1011", "Waitlist Not Available", /The waitlist is closed today/],
  ])("shows at restaurant %s that the waitlist is closed", async (restaurant, title, text) => {
    const { visited } = await openHome(restaurant);
    press("join_waitlist");
    expect([shown(title), shown(text)]).toEqual([true, true]);
    press("OK");
    await until(() => expect(shown(title)).toBe(false));
    expect(visited).toEqual([]);
  });

  test("offers other restaurants if there is no waitlist", async () => {
    const { visited, store } = await openHome("1013");
    press("join_waitlist");
    press("Find Restaurant");
    expect(store.menuListModel.showRestStatusFlag).toBe(true);
    expect(visited).toEqual([["/LocationChangeOverlay"]]);
  });
});

test("a delivery replaces the order button, and a waitlist entry replaces the delivery", async () => {
  const now = "2026-05-01T16:00:00Z";
  const { store, root } = await openHome("1001", now);
  const order = (submittedDate: number): ProfileOrder => ({
    orderId: "o1",
    orderType: 6,
    submittedDate,
    extDeliveryTrackingUrl: "https://partner.example/1",
    items: [{ productDisplayName: "Lasagna" }],
  });
  const show = (submittedDate: number) =>
    act(() => {
      store.orderHistoryModel.userProfileOrders = [order(submittedDate)];
      store.orderHistoryModel.setInitialOrderHistoryForReorder([order(submittedDate)]);
    });
  const day = 24 * 60 * 60 * 1000;
  show(Date.parse(now) - day);
  expect([shown("Track Order"), shown("ORDER TO GO"), shown("1 item")]).toEqual([
    false,
    true,
    true,
  ]);
  show(Date.parse(now));
  expect([shown("Track Order"), shown("ORDER TO GO")]).toEqual([true, false]);

  act(() =>
    runInAction(() => {
      if (root.joinWaitlist) root.joinWaitlist.joinWaitlistModel.waitListId = "w1";
    }),
  );
  expect([shown("Track Order"), shown("ORDER TO GO"), shown("1 item")]).toEqual([
    false,
    true,
    false,
  ]);
  expect(shown("View waitlist details")).toBe(true);
});

test("once the guest has closed an alert, no other one shows", async () => {
  const { root } = await openHome("1001");
  const tell = (appSystemAlertMessage: string) =>
    act(() => {
      const { detail } = root.restaurant ?? {};
      if (detail && root.restaurant) {
        root.restaurant.detail = { ...detail, appSystemAlertMessage };
      }
    });
  tell("<h1>Snow</h1><p>We close at six.</p>");
  // The code of the alerts loads only after the screen has rendered.
  await vi.waitFor(() => expect(shown("We close at six.")).toBe(true), 10_000);
  press("Close");
  await until(() => expect(shown("We close at six.")).toBe(false));
  tell("Open again");
  expect(shown("Open again")).toBe(false);
});

test.each([
  ["<h1> Snow </h1><p>We close\n at six.</p><p>Sorry</p>", "Snow", "We close at six."],
  ["<h1>Snow</h1>", "Snow", ""],
  ["<h1>Snow</h1><div>We <b>close</b></div>", "Snow", "We close"],
  ["We close at 6 & open at 9", "", "We close at 6 & open at 9"],
])("the alert %j has the heading %j and the text %j", (html, heading, body) => {
  expect(readAlert(html)).toEqual({ heading, body });
});
