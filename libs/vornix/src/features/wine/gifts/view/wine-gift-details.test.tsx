// @vitest-environment jsdom
import { act, screen } from "@testing-library/react";
import { test } from "vitest";
import type { WineGift } from "vornix/api/types/wine-locker-types";
import { WineLocker } from "vornix/features/wine/locker/wine-locker";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import type { GiftVariant } from "./gift-item";
import { WineGiftDetails } from "./wine-gift-details";

test.each<[GiftVariant, WineGift["status"], string, string]>([
  ["THANK_YOU", "Accepted", "Hi Ana, Kim has accepted your gift.", "BACK TO WINE LOCKER"],
  ["THANK_YOU", "Declined", "Hi Ana, you have sent a wine gift to Kim.", "BACK TO WINE LOCKER"],
  ["NOTIFICATION", "Originated", "Hi Kim, you have received a wine gift from Ana.", "ACCEPT GIFT"],
  [
    "NOTIFICATION",
    "Voided",
    "Hi Kim, you have received a wine gift from Ana.",
    "BACK TO WINE LOCKER",
  ],
])("%s, %s: the page tells what has become of the gift", (variant, status, text, button) => {
  const { store, rerender } = renderWidget(null);
  store.wineLocker = new WineLocker(store);
  const gift = { status, gifterFirstName: "Ana", recipientFirstName: "Kim" } as WineGift;
  rerender(<WineGiftDetails gift={gift} variant={variant} />);
  screen.getByText(text);
  screen.getByText(button);
});

test("back on its page, an accepted gift can't be accepted again", () => {
  const { store, rerender } = renderWidget(null);
  const locker = new WineLocker(store);
  store.wineLocker = locker;
  const gift = { giftID: 7, status: "Originated" } as WineGift;
  rerender(<WineGiftDetails gift={gift} variant="NOTIFICATION" />);
  screen.getByText("ACCEPT GIFT");
  act(() => {
    locker.wineLockerModel.lockerReceivedGifts = [{ ...gift, status: "Accepted" }];
  });
  screen.getByText("BACK TO WINE LOCKER");
});
