// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { runInAction } from "mobx";
import { expect, test, vi } from "vitest";
import { renderWidget } from "../testing/render-widget";
import { NetworkBusyIndicator } from "./network-busy-indicator";

test("the app is covered while it is busy, and a failed network replaces the spinner", () => {
  const onNetworkFailureShown = vi.fn();
  const flush = vi.fn();
  const { store } = renderWidget(
    <NetworkBusyIndicator
      onNetworkFailureShown={onNetworkFailureShown}
      onNetworkRetry={() => flush()}
    />,
  );
  expect(screen.queryByTestId("busy")).toBeNull();
  act(() => {
    store.refreshInProgress = true;
  });
  // The cover exists as soon as the flag is set, while its spinner is still transparent, so the
  // test needn't wait for the delay.
  expect(screen.getByTestId("busy")).toBeTruthy();
  expect(onNetworkFailureShown).not.toHaveBeenCalled();

  act(() =>
    runInAction(() => {
      // `refreshInProgress` is still true here, which proves that a failure takes precedence over
      // the spinner.
      store.network.networkFailed = true;
    }),
  );
  expect(screen.queryByTestId("busy")).toBeNull();
  expect(onNetworkFailureShown).toHaveBeenCalledOnce();
  fireEvent.click(screen.getByRole("button", { name: "RETRY" }));
  // RETRY only calls the callback, and the mock doesn't touch the store. The failure is therefore
  // still there until the real `flush` below.
  expect(flush).toHaveBeenCalledOnce();

  act(() => {
    store.network.flush();
    // The work has to end too, or the spinner could come back in place of the button.
    store.refreshInProgress = false;
  });
  expect(screen.queryByRole("button", { name: "RETRY" })).toBeNull();
});
