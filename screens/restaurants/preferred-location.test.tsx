// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { BackHandler, Platform } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { StoreProvider } from "vornix/core/use-store";
import { renderInMenu } from "vornix/features/menu/testing/render-in-menu";
import { chooseRestaurant } from "vornix/features/ordering/restaurant/ask-for-restaurant";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { PreferredLocation } from "./preferred-location";

vi.mock("./map-with-list", () => ({ MapWithList: () => null }));

let pressBack: () => unknown;
beforeEach(() => {
  Platform.OS = "android";
  BackHandler.addEventListener = (_, press) => {
    pressBack = press as typeof pressBack;
    return { remove() {} };
  };
});

const navigation = { getState: () => undefined, getParent: () => undefined };
const search = <PreferredLocation navigation={navigation as never} route={{}} />;

test.each([
  ["the close button", () => fireEvent.click(screen.getByLabelText("close screen"))],
  ["Android's back button", () => pressBack()],
])("%s gives up the dish that needed a restaurant", async (_, close) => {
  const { store } = await renderInMenu(search, { restaurant: "" });
  act(() => chooseRestaurant(store, async () => {}));
  act(() => void close());
  expect(store.pendingAction).toBeNull();
  expect(store.orderSettingsModel.showRestaurantSearchModal).toBe(false);
});

test("a search for a dish closes once the app has chosen the nearest restaurant", async () => {
  const { store, root, view } = await renderInMenu(null, { restaurant: "" });
  const goBack = vi.spyOn(root.platformUtil, "goBack");
  chooseRestaurant(store, async () => {});
  view.rerender(
    <StoreProvider store={root}>
      <OverlayHost>{search}</OverlayHost>
    </StoreProvider>,
  );
  expect(goBack).not.toHaveBeenCalled();
  await act(() => store.selectRestaurant("1001"));
  await expect.poll(() => goBack.mock.calls.length).toBe(1);
});
