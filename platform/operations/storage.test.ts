import { observable, runInAction } from "mobx";
import { expect, test, vi } from "vitest";
import { persisted } from "vornix/core/persistence/persisted";
import { createAppUtil } from "../app-util";
import { createMemoryDevice } from "../device/memory-device";

class Choice {
  @persisted @observable accessor _method = "";
}

test("an empty text counts as missing, and clearing no keys clears them all", async () => {
  const bridge = createAppUtil(createMemoryDevice());
  await bridge.saveInLocalStorage("EMPTY", "");
  await bridge.saveInLocalStorage("FULL", "text");
  expect(await bridge.multiGetFromLocalStorage(["FULL", "EMPTY", "NONE"])).toEqual([
    ["FULL", "text"],
    ["EMPTY", null],
    ["NONE", null],
  ]);
  await bridge.saveInSessionStorage("FULL", "other text");
  await bridge.clearLocalStorage([]);
  expect(await bridge.getLocalStorageKeys()).toEqual([]);
  expect(await bridge.getFromSessionStorage("FULL")).toBe("other text");
  await bridge.clearSessionStorage([]);
  expect(await bridge.getSessionStorageKeys()).toEqual([]);
});

test("a restart clears the menu from the session store, but not the gratuity", async () => {
  const device = createMemoryDevice();
  const bridge = createAppUtil(device);
  await bridge.saveInSessionStorage("MENU_LIST", "{}");
  await bridge.saveInSessionStorage("GRATUITY_INFO", "{}");
  const next = createAppUtil(device);
  expect(await next.getFromSessionStorage("MENU_LIST")).toBeNull();
  expect(await next.getFromSessionStorage("GRATUITY_INFO")).toBe("{}");
});

test("a removed key stays removed even if its model had unsaved changes", async () => {
  vi.useFakeTimers();
  const device = createMemoryDevice();
  const bridge = createAppUtil(device);
  const choice = new Choice();
  await bridge.hydrateUsingLocalStorage("CHECKOUT_PICKUP_INFO", choice);
  runInAction(() => {
    choice._method = "curbside";
  });
  await bridge.removeFromLocalStorage("CHECKOUT_PICKUP_INFO");
  await vi.advanceTimersByTimeAsync(600);
  expect(device.texts.local.has("CHECKOUT_PICKUP_INFO")).toBe(false);
  vi.useRealTimers();
});

test("a locked secure store reads as empty, and still has the device id after unlocking", async () => {
  const device = createMemoryDevice();
  const bridge = createAppUtil(device);
  const id = await bridge.getDeviceId();
  const unlock = vi.spyOn(device.secure, "get").mockRejectedValue(new Error("locked"));
  expect(await bridge.getFromSecureStore("APP_CRDS")).toBeNull();
  expect(await bridge.getDeviceId()).not.toBe(id);
  unlock.mockRestore();
  expect(await bridge.getDeviceId()).toBe(id);
});
