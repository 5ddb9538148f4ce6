import { expect, test, vi } from "vitest";
import { createAppUtil } from "../app-util";
import { createMemoryDevice } from "../device/memory-device";

test("clearing cookies by name removes only these, and flushes the jar afterwards", async () => {
  const device = createMemoryDevice({ os: "android" });
  const bridge = createAppUtil(device);
  for (const name of ["JSESSIONID", "KRV_LOGGED_IN", "THEME"]) await bridge.setCookie(name, "1");

  const { clear } = device.cookies;
  vi.spyOn(device.cookies, "clear").mockImplementation(async (url, name) => {
    if (name === "JSESSIONID") throw new Error("jar busy");
    await Promise.resolve();
    return clear(url, name);
  });
  const left: (string | undefined)[] = [];
  vi.spyOn(device.cookies, "flush").mockImplementation(async () => {
    left.push(...device.cookieValues.keys());
  });

  await bridge.clearCookies(["JSESSIONID", "KRV_LOGGED_IN"]);
  expect(left).toEqual(["JSESSIONID", "THEME"]);
  expect(await bridge.getCookie("THEME")).toBe("1");

  await bridge.clearCookies([]);
  expect(await bridge.getCookies()).toBeNull();
});
