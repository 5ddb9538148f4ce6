// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { Share } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { StoreProvider } from "vornix/core/use-store";
import { openReservations } from "vornix/features/reservations/testing/open-reservations";
import { ReservationStackHeader } from "./reservation-stack-header";

beforeEach(() => {
  vi.useFakeTimers({ now: new Date("2026-05-01T16:00:00Z"), toFake: ["Date"] });
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

test("a reservation can be shared only once it has loaded", async () => {
  const guest = await openReservations();
  await guest.book("2026-05-20");
  const share = vi.spyOn(Share, "share").mockResolvedValue({ action: "sharedAction" });
  const navigation = { goBack: vi.fn() } as never;
  render(
    <StoreProvider store={guest.app.root}>
      <ReservationStackHeader fromConfirmation navigation={navigation} title="Confirmation" />
    </StoreProvider>,
  );
  const buttons = () => screen.queryAllByRole("img", { name: "share" });
  fireEvent.click(buttons()[0]);
  expect(share.mock.lastCall?.[0]).toMatchObject({ message: expect.stringContaining("May 20") });

  guest.app.sandbox.faults.add({ effect: "refused", endpoint: "GET_RESERVATIONS", message: "No" });
  await act(() =>
    guest.store.handleReservationConfirmationUsingParams({ confirmationNumber: "R2" }),
  );
  expect(buttons()).toHaveLength(0);
});
