import { expect, test, vi } from "vitest";
import { replaceEnvProps } from "vornix/foundation/environment";
import { sslPinningVerified } from "./pinning";

test("the check fails only if pinning is on and the request fails", async () => {
  const get = vi.fn(async (url: string) => {
    if (url.includes("forged")) throw new Error("another certificate");
  });
  replaceEnvProps({ SSL_PINNING_ENABLED: "false" });
  expect(await sslPinningVerified("https://forged.example.com", { get })).toBe(false);
  replaceEnvProps({ SSL_PINNING_ENABLED: "true" });
  expect(await sslPinningVerified("", { get })).toBe(false);
  expect(get).not.toHaveBeenCalled();
  expect(await sslPinningVerified("https://www.example.com", { get })).toBe(false);
  expect(await sslPinningVerified("https://forged.example.com", { get })).toBe(true);
});
