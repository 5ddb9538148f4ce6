// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { BackHandler, Platform } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { renderInMenu } from "vornix/features/menu/testing/render-in-menu";
import { chooseRestaurant } from "vornix/features/ordering/restaurant/ask-for-restaurant";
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

test.each([
  ["the close button", () => fireEvent.click(screen.getByLabelText("close screen"))],
  ["Android's back button", () => pressBack()],
])("%s gives up the dish that needed a restaurant", async (_, close) => {
  const navigation = { getState: () => undefined, getParent: () => undefined };
  const { store } = await renderInMenu(
    <PreferredLocation navigation={navigation as never} route={{}} />,
    { restaurant: "" },
  );
  act(() => chooseRestaurant(store, async () => {}));
  act(() => void close());
  expect(store.pendingAction).toBeNull();
  expect(store.orderSettingsModel.showRestaurantSearchModal).toBe(false);
});
