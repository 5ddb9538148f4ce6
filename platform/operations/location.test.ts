import { expect, test, vi } from "vitest";
import { replaceEnvProps } from "vornix/foundation/environment";
import { createAppUtil } from "../app-util";
import { createMemoryDevice } from "../device/memory-device";

const ALLOWED = "LOCATION_PROMPT_PERMISSION_FOR_NATIVE_POPUP_GRANTED";

test("on Android, the app explains the permission once before the system's dialog", async () => {
  replaceEnvProps({ APP_NAME: "Pennafor" });
  const device = createMemoryDevice({ os: "android" });
  device.guest.answer = async () => "Deny";
  const bridge = createAppUtil(device);
  expect((await bridge.canShowNativeLocationPrompt()).success).toBe(false);
  expect(device.prompts[0].title).toBe('Allow "Pennafor" to use your location?');
  expect((await bridge.canShowNativeLocationPrompt()).success).toBe(false);
  expect(device.prompts).toHaveLength(1);

  device.phone.location = "granted";
  expect((await bridge.canShowNativeLocationPrompt()).success).toBe(true);

  await bridge.saveInLocalStorage(ALLOWED, "false");
  expect(await bridge.getCurrentGeoCoords()).toBeNull();
});

test("the last position is used if exact enough, else a new one, or null after a timeout", async () => {
  vi.useFakeTimers();
  const device = createMemoryDevice();
  const bridge = createAppUtil(device);
  const at = (latitude: number) => ({ coords: { latitude, longitude: 0 } });
  vi.spyOn(device.location, "getLastPosition").mockImplementation(async (_, accuracy) =>
    accuracy >= 40 ? at(1) : null,
  );
  const fresh = vi.spyOn(device.location, "getCurrentPosition").mockResolvedValue(at(2));
  expect(await bridge.getCurrentGeoCoords()).toEqual(at(1));
  expect(await bridge.getCurrentGeoCoords(true)).toEqual(at(2));

  fresh.mockReturnValue(new Promise(() => {}));
  const late = bridge.getCurrentGeoCoords(true);
  await vi.advanceTimersByTimeAsync(5_000);
  expect(await late).toBeNull();
  vi.useRealTimers();

  device.phone.location = "denied";
  expect(await bridge.getCurrentGeoCoords()).toBeNull();
});

test("only the latest region is watched, and entering and leaving it are reported", async () => {
  const device = createMemoryDevice();
  const bridge = createAppUtil(device);
  const events: unknown[] = [];
  device.geoFence.onEvent(async ({ event, region }) => events.push([event, region.identifier]));
  const orlando = { latitude: 28.4857, longitude: -81.4312, radius: 200 };
  await bridge.startGeoFence({ ...orlando, identifier: "first" });
  await bridge.startGeoFence({ ...orlando, identifier: "second" });
  await expect(bridge.startGeoFence({ ...orlando, radius: 0 })).rejects.toThrow(
    "Invalid GeoFence params",
  );

  device.geoFence.moveTo(orlando);
  device.geoFence.moveTo({ ...orlando, latitude: 28.4858 });
  device.geoFence.moveTo({ ...orlando, latitude: 28.5 });
  expect(events).toEqual([
    ["enter", "second"],
    ["exit", "second"],
  ]);
  await bridge.stopGeoFence();
  expect(await bridge.isGeoFenceStarted()).toBe(false);
});
