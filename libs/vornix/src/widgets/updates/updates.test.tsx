// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import { runInAction } from "mobx";
import { expect, test, vi } from "vitest";
import type { AppAttributes } from "vornix/api/types/app-attributes";
import { renderWidget } from "../testing/render-widget";
import { AppUpdateManager } from "./app-update-manager";
import { NotifyAppUpdateModal } from "./notify-app-update-modal";

type Rules = NonNullable<NonNullable<AppAttributes["mobileApp"]>["ios"]>;

function openApp(version: string, rules: Rules | undefined) {
  const openLink = vi.fn(async () => true);
  const view = renderWidget(null, { getApplicationVersion: () => version, openLink });
  const configs = { appStoreURL: "https://store.example/app" };
  runInAction(() => {
    view.store.common._appAttributes = {
      configs,
      mobileApp: rules && { ios: rules },
    } as unknown as AppAttributes;
    Object.assign(view.store, { _applicationVersion: version });
  });
  return { ...view, openLink };
}

test.each<[string, string, Rules | undefined, boolean]>([
  ["a listed version", "5.2.0", { forceVersions: "5.1.0,5.2.0", minVersion: "1.0" }, true],
  ["a version below the minimum", "5.9.3", { minVersion: "5.10" }, true],
  ["the minimum version", "5.10.0", { minVersion: "5.10" }, false],
  ["an unknown version", "", { minVersion: "5.10" }, false],
  ["a version without rules", "5.1.0", undefined, false],
])("%s (%j) with the rules %j must update: %j", (_what, version, rules, isForced) => {
  const { store, rerender } = openApp(version, rules);
  rerender(<AppUpdateManager />);
  expect(store.common.otaModel?.isForcedUpdateFromVersionMismatch).toBe(isForced);
});

test("an update is offered only to the listed versions, and its button opens the app store", () => {
  const offered = openApp("5.2.0", { notifyVersions: "5.1.0,5.2.0" });
  offered.rerender(<NotifyAppUpdateModal />);
  fireEvent.click(screen.getByText("Get the latest version"));
  expect(offered.openLink).toHaveBeenCalledWith("https://store.example/app");
  expect(screen.queryByRole("dialog")).toBeNull();

  const other = openApp("5.2.0", { notifyVersions: "5.1.0, 5.2.0" });
  other.rerender(<NotifyAppUpdateModal />);
  expect(screen.queryByRole("dialog")).toBeNull();
});
