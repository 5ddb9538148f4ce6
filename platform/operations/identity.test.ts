import { beforeEach, expect, test, vi } from "vitest";
import { replaceEnvProps } from "vornix/foundation/environment";
import { createSandbox } from "../../sandbox/sandbox";
import { createAppUtil } from "../app-util";
import { createMemoryDevice } from "../device/memory-device";

const sandbox = createSandbox({ now: "2026-05-01T16:00:00Z" });
const connection = sandbox.connect();
let device: ReturnType<typeof createMemoryDevice>;

/** Makes the guest submit the sign-in page's form. */
const submit = (form: Record<string, string>, view = "") => {
  device.guest.signIn = async (page) => {
    const address = view ? `${page}&view=${view}` : page;
    const response = await connection.fetch(address, {
      method: "POST",
      body: new URLSearchParams(form),
    });
    return response.headers.get("location");
  };
};

async function startApp(bridge = createAppUtil(device)) {
  const attributes = await (await connection.fetch("/api/config/appinit")).json();
  bridge.createAuthInstance(JSON.parse(attributes.appConfigData.configs.appAuthConfig));
  return bridge;
}

const eventNames = () => device.analytics.events.map(({ name }) => name);

beforeEach(() => {
  device = createMemoryDevice({}, connection);
  submit({ email: "ana@example.com", password: "Welcome1!" });
});

test("a guest stays signed in after a restart, until they sign out", async () => {
  const bridge = await startApp();
  expect(await bridge.trySilentAuthentication()).toBeNull();
  const response = await bridge.authenticateUser();
  expect(response).toMatchObject({ isNewUser: false, isSocialFlow: false });
  await startApp(bridge);
  expect(await bridge.trySilentAuthentication()).toBe(response.accessToken);
  expect(bridge.isUserLoggedIn()).toBe(true);

  const next = await startApp();
  expect(next.isUserLoggedIn()).toBe(false);
  const [token, same] = await Promise.all([
    next.trySilentAuthentication(),
    next.trySilentAuthentication(),
  ]);
  expect(token).toBe(same);
  expect(token).not.toBe(response.accessToken);
  expect(next.isUserLoggedIn()).toBe(true);

  const late = next.trySilentAuthentication();
  await next.signOutUser();
  await late.catch(() => {});
  expect(next.isUserLoggedIn()).toBe(false);
  expect(await next.trySilentAuthentication()).toBeNull();
  expect(device.texts.secure.size).toBe(0);
});

test("the token is renewed in time, even if the phone's clock was set back", async () => {
  vi.useFakeTimers({ toFake: ["Date"] });
  const bridge = await startApp();
  const first = (await bridge.authenticateUser()).accessToken;
  const tokens = [];
  for (const minutes of [58, 60, -180]) {
    vi.setSystemTime(Date.now() + minutes * 60_000);
    tokens.push(await bridge.trySilentAuthentication());
  }
  vi.useRealTimers();
  expect(tokens[0]).toBe(first);
  expect(new Set(tokens).size).toBe(3);
});

test("the voice token requires a signed-in guest", async () => {
  replaceEnvProps({ VOICE_TOKEN_URL: "/voice-token" });
  const bridge = await startApp();
  await expect(bridge.getTwilioAccessToken("Quarrington")).rejects.toThrow("no voice token");
  await bridge.authenticateUser();
  const token = await bridge.getTwilioAccessToken("Quarrington");
  expect(atob(token.split(".")[1])).toContain('"identity":"Quarrington"');
});

test("the sign-in's events distinguish new and social accounts", async () => {
  const bridge = await startApp();
  submit({ account: "840003" }, "google");
  expect(await bridge.authenticateUser(true)).toMatchObject({
    isNewUser: true,
    isSocialFlow: true,
  });
  await bridge.authenticateUser();
  expect(eventNames()).toEqual(["Account created successfully - Google", "login success - Google"]);
});

test("a closed page and a wrong state reject with a readable message", async () => {
  const bridge = await startApp();
  device.guest.signIn = async () => null;
  await expect(bridge.authenticateUser()).rejects.toThrow("User cancelled");
  device.guest.signIn = async () => "vornix-pq://auth?code=stolen&state=guessed";
  await expect(bridge.authenticateUser()).rejects.toThrow("State mismatch");
  expect(bridge.isUserLoggedIn()).toBe(false);
});

test("a network error or timeout keeps the guest signed in, a rejected token doesn't", async () => {
  await (await startApp()).authenticateUser();
  const offline = await startApp();
  const network = vi.spyOn(device, "fetch").mockRejectedValue(new TypeError("offline"));
  await expect(offline.trySilentAuthentication()).rejects.toThrow("network_error");

  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  network.mockReturnValue(new Promise(() => {}));
  const silent = expect(offline.trySilentAuthentication()).rejects.toThrow("network_error");
  await vi.advanceTimersByTimeAsync(60_000);
  await silent;
  vi.useRealTimers();

  network.mockRestore();
  expect(await offline.trySilentAuthentication()).toBeTruthy();

  sandbox.world.signIns.refreshTokens.clear();
  await expect((await startApp()).trySilentAuthentication()).rejects.toThrow("sign in again");
  expect(device.texts.secure.size).toBe(0);
  expect(eventNames().at(-1)).toBe("SilentAuthenticationFailed");
});
