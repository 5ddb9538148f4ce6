// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { runInAction } from "mobx";
import { Text } from "react-native";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { ErrorBoundary } from "./error-boundary";

const reports = vi.fn();
beforeEach(() => void vi.spyOn(console, "error").mockImplementation(reports));
afterEach(() => void vi.restoreAllMocks());

let failure: Error | null = null;
const Menu = () => {
  if (failure) throw failure;
  return <Text>Menu</Text>;
};

it("a screen that throws is replaced by a button that reloads the app", () => {
  failure = new Error("No such dish");
  const onError = vi.fn();
  const { store } = renderWidget(
    <ErrorBoundary onError={onError}>
      <Menu />
    </ErrorBoundary>,
  );
  const reloadApp = vi.spyOn(store, "reloadApp").mockResolvedValue();
  expect(onError).toHaveBeenCalledWith(failure, expect.stringContaining("Menu"));
  expect(reports).toHaveBeenCalledWith(failure);

  failure = null;
  fireEvent.click(screen.getByText("GO BACK TO HOME"));
  expect(reloadApp).toHaveBeenCalled();
  expect(screen.getByText("Menu")).toBeTruthy();
});

it("critical mode replaces the app on the system that the servers name, and links to the website", async () => {
  const openLink = vi.fn(async () => false);
  const redirectToURL = vi.fn();
  const { store } = renderWidget(
    <ErrorBoundary>
      <Menu />
    </ErrorBoundary>,
    { getDeviceOS: () => "ios", openLink, redirectToURL },
  );
  const announce = (mobileApp: AppAttributes["mobileApp"]) =>
    act(() =>
      runInAction(() => {
        store.common._appAttributes = { mobileApp, configs: {} } as unknown as AppAttributes;
      }),
    );
  const criticalMode = { isActive: "true", message: "Back soon", target: "https://order.example" };

  announce({ android: { criticalMode } });
  expect(screen.getByText("Menu")).toBeTruthy();
  announce({ ios: { criticalMode } });
  expect(screen.queryByText("Menu")).toBeNull();
  expect(screen.getByText("Back soon")).toBeTruthy();
  fireEvent.click(screen.getByText("ORDER FROM WEBSITE"));
  expect(openLink).toHaveBeenCalledWith("https://order.example");
  await vi.waitFor(() => expect(redirectToURL).toHaveBeenCalled());

  announce({ ios: { criticalMode: { ...criticalMode, isActive: false } } });
  expect(screen.getByText("Menu")).toBeTruthy();
});
