// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { runInAction } from "mobx";
import { expect, test, vi } from "vitest";
import { StoreProvider } from "vornix/core/use-store";
import { renderInMenu } from "vornix/features/menu/testing/render-in-menu";
import { until } from "vornix/features/ordering/testing/open-menu-list";
import { pageStores } from "vornix/features/page-stores";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { ActionButtions } from "./actions/action-buttons";
import { layOutBanner } from "./banners/banner-areas";
import { RestaurantPage } from "./restaurant-page";

async function openPage(restaurantNumber: string) {
  const goBack = vi.fn();
  const { joinWaitlist } = pageStores;
  const app = await renderInMenu(
    <RestaurantPage goBack={goBack} restaurantNumber={restaurantNumber} />,
    { factories: { joinWaitlist } },
  );
  const opened: string[] = [];
  const open = (link?: string | null) => void opened.push(link ?? "");
  app.root.platformUtil.redirectToURL = open;
  app.root.platformUtil.openNewUrlTab = open;
  app.root.platformUtil.openLink = async (link) => {
    open(link);
    return true;
  };
  return { ...app, goBack, opened };
}
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));
const heading = (name: string) => screen.findByRole("heading", { name });

test("Order To Go opens the menu once the order has moved to the restaurant, but not if that fails", async () => {
  const { visited, sandbox, store, dialog } = await openPage("1003");
  await heading("Tampa Westshore");
  sandbox.faults.add({ effect: "refused", endpoint: "UPDATE_LOCATION", times: 1 });
  press("Order To Go");
  await until(() => expect(dialog.subTitles).toEqual(["Unable to change your location"]));
  expect(visited).toEqual([]);
  await until(() => {
    press("Order To Go");
    expect(visited).toEqual([["/menu"]]);
  });
  expect(store.restaurantNumber).toBe("1003");
});

test("Order To Go opens the partner's site if the restaurant takes no orders itself", async () => {
  const { opened } = await openPage("1009");
  await heading("Dallas Galleria");
  press("Order To Go");
  expect(opened).toEqual([expect.stringMatching(/^https?:.*partner\/to-go\/1009$/)]);
});

test("on a page of the group's own, Order To Go opens the partner's site, too", async () => {
  const { root, opened } = await openPage("1009");
  await heading("Dallas Galleria");
  cleanup();
  const order = vi.fn();
  render(
    <StoreProvider store={root}>
      <ActionButtions onPress={order} orderTogoDisabled={false} />
    </StoreProvider>,
  );
  press("Order To Go");
  expect([order.mock.calls, opened.length]).toEqual([[], 1]);
});

test("without any online orders, Call Now opens the phone and Order To Go does nothing", async () => {
  const { opened } = await openPage("1016");
  await heading("Calgary Chinook");
  press("Call Now");
  expect(opened).toEqual(["tel:4035551016"]);
  press("Order To Go");
  expect(opened).toHaveLength(1);
});

test("the page shows the reservation or waitlist button if the bar below it doesn't", async () => {
  const { root } = await openPage("1016");
  await heading("Calgary Chinook");
  const { restaurantDetailModel: model } = root.restaurant ?? {};
  const have = (features: object) =>
    act(() =>
      runInAction(() => {
        const restaurant = model?.selectedRestaurantInLocation;
        if (restaurant) model.selectedRestaurantInLocation = { ...restaurant, features };
      }),
    );
  have({ isReservationButtonSticky: true, reservationEnabled: true });
  expect(screen.getByRole("button", { name: "Call Now" })).toBeTruthy();
  expect(screen.getByRole("button", { name: "Reserve Now" })).toBeTruthy();
  have({ isReservationButtonSticky: true, waitListEnabled: true, waitListOn: true });
  expect(screen.getByRole("button", { name: "Join Waitlist" })).toBeTruthy();
});

test("a guest on another restaurant's waitlist can open that entry", async () => {
  const { root, visited } = await openPage("1001");
  await heading("Orlando Millenia");
  expect(screen.getByRole("button", { name: "Join Waitlist" })).toBeTruthy();
  act(() =>
    runInAction(() => {
      if (root.joinWaitlist) root.joinWaitlist.joinWaitlistModel.waitListId = "w1";
    }),
  );
  press("View Details");
  expect(visited).toEqual([["/WaitlistDetails"]]);
});

test("a page that is reopened while another restaurant loads shows its own restaurant", async () => {
  const { root } = await openPage("1001");
  await heading("Orlando Millenia");
  let other: Promise<unknown> | undefined;
  act(() => {
    other = root.restaurant?.fetchLocationRestaurant(null, "1003");
  });
  cleanup();
  render(
    <StoreProvider store={root}>
      <OverlayHost>
        <RestaurantPage goBack={vi.fn()} restaurantNumber="1001" />
      </OverlayHost>
    </StoreProvider>,
  );
  await act(async () => {
    await other;
  });
  await heading("Orlando Millenia");
});

test("an invalid restaurant number shows a button to find a restaurant", async () => {
  const { visited } = await openPage("12a");
  press("FIND A RESTAURANT");
  expect(visited).toEqual([["/PreferredLocation"]]);
});

test("a restaurant from a loaded list stays on its page if its details fail to load", async () => {
  const { root, sandbox, goBack, view } = await openPage("1001");
  await heading("Orlando Millenia");
  const { recentRestaurants = [] } = root.restaurant ?? {};
  act(() => {
    if (root.restaurant) {
      const [known] = recentRestaurants;
      const listed = { ...(known ?? root.restaurant.detail), restaurantNumber: 1002 };
      root.restaurant.recentRestaurants = [{ ...listed, restaurantName: "Kissimmee" }];
    }
  });
  sandbox.faults.add({ effect: "refused", endpoint: "RESTAURANT_DETAILS" });
  await act(async () => {
    await root.restaurant?.fetchLocationRestaurant(null, "1002");
  });
  view.unmount();
  const { selectedRestaurantInLocation: shown } = root.restaurant?.restaurantDetailModel ?? {};
  expect(shown).toMatchObject({ restaurantNumber: "1002", restaurantName: "Kissimmee" });
  expect(goBack).not.toHaveBeenCalled();
});

test.each([
  ["one place", ["10,20,30,40"], [{ x1: 0, y1: 0, x2: 400, y2: 100 }]],
  ["one place on the site", ["30,60,90,120"], [{ x1: 10, y1: 20, x2: 30, y2: 40 }], true],
  [
    "several places",
    ["30,60,,90", undefined],
    [
      { x1: 10, y1: 20, x2: 0, y2: 30 },
      { x1: 0, y1: 0, x2: 400, y2: 100 },
    ],
  ],
])("a banner with %s is scaled to the window", (_, places, areas, isSite = false) => {
  const buttons = places.map((coordinates) => ({ coordinates }));
  const banner = { imageUrl: "a.png", imageWidth: 1200, imageHeight: 300, buttons };
  expect(layOutBanner(banner, 400, isSite)).toMatchObject({ height: 100, areas });
});
