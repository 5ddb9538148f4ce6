// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { WineLocker } from "vornix/features/wine/locker/wine-locker";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { BottomAddWineCTA } from "./bottom-add-wine-cta";

const bottle = (lockerWineID: number) =>
  ({ lockerWineID, genomeWineID: `wine ${lockerWineID}` }) as never;

test("GIFT THIS WINE leaves out the wines of a gift that was given up", () => {
  const { store, rerender } = renderWidget(null);
  const locker = new WineLocker(store);
  const { wineLockerModel: model } = locker;
  store.wineLocker = locker;
  Object.assign(model, { hasLockerAtCurrentLocation: true, wineLockersByOwner: {} });
  locker.addWineToGift(bottle(1));
  rerender(<BottomAddWineCTA bottomCTA="gift" selectedwineDetails={bottle(2)} />);
  const press = () => fireEvent.click(screen.getByRole("button", { name: "GIFT THIS WINE" }));
  press();
  expect(Object.keys(model.selectedWinesForGift)).toEqual(["2"]);

  // Given up as well, the gift of the same wine keeps its recipient, but not the number of bottles.
  act(() => {
    locker.updateNoOfBottles("2", 1);
    model.gifteeEmail = "mia@example.com";
  });
  press();
  expect(model.selectedWinesForGift[2]?.noOfBottles).toBe(1);
  expect(model.gifteeEmail).toBe("mia@example.com");
});
