/*
 * Runs the app's start on a simulated phone connected to a sandbox, and checks which servers,
 * settings and cookies result. The console routing and the certificate guard are tested on their
 * own below. Environment props, `ApiServices`, the console and the `Logger` writer are shared by
 * all these tests, so the tests and hooks set the values they rely on before the code under test
 * reads them.
 */
import { afterEach, beforeEach, describe, expect, it } from "vitest";
import ApiServices from "vornix/api/api-services";
import { defaultClient } from "vornix/api/default-client";
import { Root } from "vornix/core/root";
import { getEnvProps, replaceEnvProps } from "vornix/foundation/environment";
import { Logger } from "vornix/foundation/logger";
import { makeBuildEnvironment } from "../../environment/build-environment";
import { createSandbox } from "../../sandbox/sandbox";
import { createAppUtil } from "../app-util";
import { createMemoryDevice } from "../device/memory-device";
import { chooseEnvironment } from "./environment-choice";
import { initAppServices } from "./init-app-services";
import { requestLog } from "./request-log";
import { routeLogs } from "./route-logs";
import { ServicesGuard } from "./services-guard";

const { Config } = ApiServices;

/** Creates a phone with a build of DZ, connected to its own sandbox. */
function openPhone(settings: Record<string, string> = {}) {
  const phone = createSandbox().connect();
  phone.attach(ApiServices, defaultClient);
  const device = createMemoryDevice({}, phone);
  // The given settings come last, so a test can override anything here, even the brand.
  replaceEnvProps(makeBuildEnvironment({ APP_CONCEPT_CODE: "DZ", ...settings }));
  const appUtil = createAppUtil(device);
  // Nothing starts until a test calls this, which leaves time to prepare the device. Another call
  // starts again on the same device with a new `Root`.
  const start = () => initAppServices(device, appUtil, new Root(appUtil));
  return { device, appUtil, start };
}

describe("the start", () => {
  it("sends requests to the brand's servers, logs them, and clears the last run's session cookie", async () => {
    const { device, start } = openPhone();
    device.cookieValues.set("JSESSIONID", "old").set("other", "kept");
    await start();

    expect(await ApiServices.Common.getAppAttributes()).toMatchObject({ currentConceptCode: "DZ" });
    expect(requestLog.requests[0]).toMatchObject({ method: "GET", status: 200 });
    expect(requestLog.requests[0].url).toMatch(/\/DZ\/api\/config\/appinit$/);
    expect(device.cookieValues.get("other")).toBe("kept");
    // Accepts a missing cookie as well as a new one, since the sandbox may open a session during
    // the start.
    expect(device.cookieValues.get("JSESSIONID")).not.toBe("old");
  });

  it("prefers remote settings, and uses the build's if they can't be fetched", async () => {
    const { device, start } = openPhone({
      API_ENDPOINT_OVERRIDE_CART: "/moved",
      STG_PRIVATE_KEY: "secret",
    });
    device.remoteConfiguration.remote.APP_SITE_ID = "remoteSite";
    await start();
    // The private key must stay out of the remote configuration's values, although the environment
    // props keep it.
    expect(JSON.stringify(device.remoteConfiguration.getAll())).not.toContain("secret");
    expect(getEnvProps().STG_PRIVATE_KEY).toBe("secret");
    expect(Config.getCommonProps()).toEqual({ siteId: "remoteSite" });
    expect(Config.postfix.CART).toBe("/moved");

    // From here on, both the fetch and the performance trace fail, and the second start must still
    // resolve.
    device.remoteConfiguration.fetchAndActivate = async () => {
      throw new Error("no network");
    };
    device.performance.startTrace = async () => {
      throw new Error("broken");
    };
    // Replaces the props of the first start, so the site ID expected below can only come from the
    // build.
    replaceEnvProps(makeBuildEnvironment({ APP_CONCEPT_CODE: "DZ" }));
    await start();
    expect(Config.getCommonProps()).toEqual({ siteId: "dunmarrowMobileSite" });
  });

  // In the first row, "QN" and "stage2" lead to the address in `ENVIRONMENT_QN_STAGE2`. No setting
  // matches "unknown", so the second row keeps DZ and the local address. The production build
  // ignores the choice.
  it.each([
    ["development", "stage2", "https://qn.example", "QN"],
    ["development", "unknown", "http://localhost:8080/DZ", "DZ"],
    ["production", "stage2", "https://dz.example", "DZ"],
  ])("a %s build switched to %s uses %s", async (kind, environment, address, conceptCode) => {
    const { appUtil, start } = openPhone({
      APP_KV_SERVICES_ENV: kind,
      APP_PRD_ENDPOINT_OVERRIDE: "https://dz.example",
      ENVIRONMENT_QN_STAGE2: "https://qn.example",
    });
    await chooseEnvironment(appUtil, "QN", environment);
    await start();
    expect(Config.getDefaultAPIPrefix()).toBe(address);
    expect(getEnvProps().APP_CONCEPT_CODE).toBe(conceptCode);
  });

  it("rejects for an unknown environment", async () => {
    const { start } = openPhone({ APP_KV_SERVICES_ENV: "nowhere" });
    await expect(start()).rejects.toThrow("nowhere");
  });
});

describe("console output", () => {
  // Copied while the tests are being collected, before `routeLogs` changes the console, so
  // `afterEach` can put the methods back.
  const original = { ...console };
  afterEach(() => {
    Object.assign(console, original);
    Logger.setWriter(() => {});
  });

  it("goes to the crash reporter", () => {
    const { crashReporter } = createMemoryDevice();
    routeLogs(crashReporter);
    const circle: Record<string, unknown> = {};
    // An object that contains itself can't be turned into JSON. The message must still arrive,
    // without its details.
    circle.self = circle;
    console.log("x", 1, 2);
    console.warn("slow");
    console.error("round", circle);
    console.debug("", "dropped");
    console.error(new Error("broken"), "dropped");
    Logger.log("from the app");

    // A line holds the level, the first argument, and the rest as JSON: `"x", 1, 2` becomes
    // `LOG:x:[[1,2]]`. An `Error` as the first argument goes to `errors` instead.
    expect(crashReporter.lines).toEqual([
      "LOG:x:[[1,2]]",
      "WARN:slow:[[]]",
      "ERROR:round",
      "LOG:from the app:[[]]",
    ]);
    expect(crashReporter.errors.map(({ message }) => message)).toEqual(["broken"]);
  });
});

describe("the services guard", () => {
  let answer: () => Promise<void>;
  let guard: ServicesGuard;
  beforeEach(() => {
    replaceEnvProps({ SSL_PINNING_ENABLED: "true" });
    Config.setEnvironment("development");
    Config.setDefaultAPIPrefix("https://dz.example");
    // Looks `answer` up at each request, so a test can change the reply after the guard is made.
    guard = new ServicesGuard({ get: () => answer() });
  });
  const refuse = async () => {
    throw new Error("another certificate");
  };

  it("repeats a failed check when the connection returns, and stays offline until it is done", async () => {
    answer = refuse;
    await guard.noteConnection(false);
    await guard.verify();
    // The check has failed too, but a lost connection takes precedence over the alarm in `state`.
    expect(guard.state).toBe("offline");

    let open = () => {};
    answer = () => new Promise((resolve) => (open = resolve));
    const back = guard.noteConnection(true);
    expect(guard.state).toBe("offline");
    // Works only because the request was already made during the call to `noteConnection`.
    // Otherwise `open` would still be the empty function, and `back` would never settle.
    open();
    await back;
    expect(guard.state).toBe("fine");
  });

  it('passes app states on in order, but not "active" if the certificate is wrong', async () => {
    const states: string[] = [];
    const note = (state: string) => guard.noteAppState(state, () => states.push(state));
    answer = () => new Promise((resolve) => setTimeout(resolve, 30));
    // The first two calls aren't awaited. The last "background" needs no check, yet it has to wait
    // behind the 30 ms check of "active".
    void note("background");
    void note("active");
    await note("background");
    // The queue is empty by now, so the new answer can't affect an earlier check.
    answer = refuse;
    await note("active");
    expect(states).toEqual(["background", "active", "background"]);
    expect(guard.state).toBe("unsafe");
  });
});
