import { expect, test, vi } from "vitest";
import { replaceEnvProps } from "vornix/foundation/environment";
import { createSandbox } from "../../sandbox/sandbox";
import { createMemoryDevice } from "../device/memory-device";
import { signInSocially } from "./social-sign-in";

test("a social sign-in returns the chosen account, or null if the guest cancels", async () => {
  replaceEnvProps({ APP_ID: "vornix-pq", SOCIAL_SIGN_IN_URL: "http://services.sandbox/social" });
  const connection = createSandbox().connect();
  const device = createMemoryDevice({}, connection);
  const getRandomBytes = vi.spyOn(device, "getRandomBytes");
  device.guest.signIn = async (page) => {
    expect(new URL(page).searchParams.get("state")).toHaveLength(43);
    const body = new URLSearchParams({ account: "840003" });
    return (await connection.fetch(page, { method: "POST", body })).headers.get("location");
  };
  expect(await signInSocially("google", device)).toMatchObject({
    accessToken: expect.any(String),
    email: expect.stringContaining("@"),
    fullName: { givenName: expect.any(String) },
  });
  expect(getRandomBytes).toHaveBeenCalledWith(32);
  device.guest.signIn = async (page) =>
    (await connection.fetch(`${page}&view=cancel`)).headers.get("location");
  expect(await signInSocially("facebook", device)).toBeNull();
  device.guest.signIn = async () => null;
  expect(await signInSocially("apple", device)).toBeNull();
});
