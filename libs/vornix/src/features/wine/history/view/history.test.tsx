// @vitest-environment jsdom
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { StoreProvider } from "vornix/core/use-store";
import { openMenuList } from "vornix/features/ordering/testing/open-menu-list";
import { WineGiftThankYou } from "../../gifts/view/gift-lists";
import { WineList } from "../../list/wine-list";
import { WineLocker } from "../../locker/wine-locker";

test("a history that can't be loaded shows a retry button instead of an empty list", async () => {
  const { app } = await openMenuList({
    brand: "QN",
    login: "ana@example.com",
    restaurant: "5001",
    factories: {
      wineList: (root) => new WineList(root),
      wineLocker: (root) => new WineLocker(root),
    },
  });
  await app.root.wineLocker?.getCurrentUserCurrentLocationWineLockers();
  app.sandbox.faults.add({ effect: "refused", endpoint: "WINE_LOCKER_HISTORY", times: 1 });
  await app.root.wineLocker?.getWineLockerHistory();
  render(
    <StoreProvider store={app.root}>
      <WineGiftThankYou />
    </StoreProvider>,
  );
  expect(screen.queryByText("No gifts yet")).toBeNull();
  fireEvent.click(screen.getByText("Try again"));
  await screen.findByText("No gifts yet");
});
