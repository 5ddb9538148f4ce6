import { afterEach, expect, it, vi } from "vitest";
import { openTestApp, type TestAppOptions } from "vornix/core/testing/test-app";
import { Startup } from "./startup";

function open(options: TestAppOptions = {}) {
  const app = openTestApp(options);
  const loadAssets = vi.fn(async (_code?: string) => {});
  const loadScreens = vi.fn(async () => {});
  const startup = new Startup(app.root, { loadAssets, loadScreens, hideSplash() {} });
  return { ...app, loadAssets, loadScreens, startup };
}

afterEach(() => void vi.useRealTimers());

it("starts with the brand that the servers name, even if its fonts fail to load", async () => {
  const platform = { isFreshInstall: async () => true };
  const { root, startup, loadAssets } = open({ brand: "DZ", platform });
  loadAssets.mockRejectedValue(new Error("no such file"));
  root.styleCode = "PQ";
  await startup.runStartup();

  expect([startup.error, startup.isLoading, startup.isFreshInstall]).toEqual([null, false, true]);
  expect(root.styleCode).toBe("DZ");
  expect(loadAssets.mock.calls).toEqual([["PQ"], ["DZ"]]);
});

it("keeps the error of a failed start until a later one succeeds", async () => {
  const { root, startup, sandbox } = open();
  const stop = sandbox.faults.add({ effect: "refused", endpoint: "APP_INIT" });
  await startup.runStartup();
  expect(startup.error).not.toBeNull();

  stop();
  const again = startup.startAgain();
  expect(startup.error).not.toBeNull();
  await again;
  expect([startup.error, startup.isLoading]).toEqual([null, false]);
  expect(root.common.appAttributes).toBeDefined();
});

it("a call during the start joins it, and a later call starts again", async () => {
  const { startup, loadScreens } = open();
  await Promise.all([startup.runStartup(), startup.runStartup()]);
  expect(loadScreens).toHaveBeenCalledTimes(1);
  await startup.runStartup();
  expect(loadScreens).toHaveBeenCalledTimes(2);
});

it("the first view joins an early start, and a later view starts again", async () => {
  const { startup, loadScreens } = open();
  await startup.beginEarly();
  await vi.waitFor(() => expect(startup.isLoading).toBe(false));
  startup.begin();
  expect(loadScreens).toHaveBeenCalledTimes(1);
  startup.begin();
  await vi.waitFor(() => expect(loadScreens).toHaveBeenCalledTimes(2));
});

it("a fresh install loads nothing before the first view", async () => {
  const { startup, loadScreens } = open({ platform: { isFreshInstall: async () => true } });
  await startup.beginEarly();
  expect(loadScreens).not.toHaveBeenCalled();
  startup.begin();
  await vi.waitFor(() => expect(startup.isFreshInstall).toBe(true));
  await vi.waitFor(() => expect(loadScreens).toHaveBeenCalledTimes(1));
});

it("error dialogs show only some seconds after the start", async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const { root, startup } = open();
  await startup.runStartup();
  root.appMessages.showError("Sorry");
  expect(root.appMessages.showErrorDialog).toBe(false);
  vi.advanceTimersByTime(4_000);
  expect(root.appMessages.showErrorDialog).toBe(true);
});
