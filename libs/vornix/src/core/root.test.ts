import { afterEach, beforeEach, describe, expect, it, test, vi } from "vitest";
import { Base, type Store } from "./base";
import { lazyStore, type StoreFactories } from "./page-stores";
import { openTestApp, type TestAppOptions } from "./testing/test-app";

let calls: string[];

class PageStore extends Base implements Store {
  constructor(readonly name: string) {
    super();
    calls.push(`new ${name}`);
  }
  setupReactions = () => {};
  init = async () => void calls.push(`init ${this.name}`);
  refresh = async () => void calls.push(`refresh ${this.name}`);
  reset = async () => {};
  whenAppActive = async () => void calls.push(`wake ${this.name}`);
  fetchTimes = async () => void calls.push("fetch times");
}

const names = ["orderPayment", "checkout", "menuList", "restaurant", "contactUs", "joinWaitlist"];
const factories = Object.fromEntries(
  names.map((name) => [name, () => new PageStore(name)]),
) as unknown as StoreFactories;

const open = (options: TestAppOptions = {}) => openTestApp({ factories, ...options });
const callsDuring = async (work: () => unknown) => {
  calls = [];
  await work();
  return calls;
};

beforeEach(() => {
  calls = [];
});
afterEach(() => {
  vi.useRealTimers();
});

describe("a start", () => {
  it("is shared by simultaneous calls, and can be repeated after a failure", async () => {
    const { root, sandbox } = open();
    sandbox.faults.add({ effect: "refused", endpoint: "INIT_DETAILS", times: 1 });
    const both = await Promise.allSettled([root.init(), root.init()]);
    expect(both.map(({ status }) => status)).toEqual(["rejected", "rejected"]);
    expect([root.initInProgress, sandbox.calls.to("INIT_DETAILS").length]).toEqual([false, 1]);
    await root.init();
    expect(root.common.appAttributes).toBeDefined();
  });

  it("doesn't need analytics", async () => {
    const getMarketingCloudId = async () => {
      throw new Error("No such service");
    };
    const { root } = open({ platform: { getMarketingCloudId } });
    await root.init();
    expect(root.common.appAttributes).toBeDefined();
  });

  it("an abandoned start doesn't change the next one's guest, forms and flags", async () => {
    const { root, sandbox, phone } = open();
    const createAuthInstance = vi.spyOn(phone.platform, "createAuthInstance");
    sandbox.faults.add({ effect: "slow", delay: 60, endpoint: "APP_INIT", times: 1 });
    sandbox.faults.add({ effect: "slow", delay: 100, endpoint: "INIT_DETAILS" });
    const givenUp = root.init();
    root.clearAll();
    let isStarted = false;
    const start = root.init().then(() => {
      isStarted = true;
    });
    await givenUp;
    expect(root.initInProgress).toBe(!isStarted);
    await start;
    expect(createAuthInstance).toHaveBeenCalledTimes(1);

    root.common.mapModel.showInteractiveMap = true;
    root.clearAll();
    await root.init();
    expect(root.common.mapModel.showInteractiveMap).toBe(true);
  });
});

describe("a reload", () => {
  it("a failed reload keeps the error, and the next one succeeds", async () => {
    const { root, sandbox } = open();
    await root.init();
    sandbox.faults.add({ effect: "refused", endpoint: "INIT_DETAILS", times: 1 });
    const reload = root.reloadApp();
    expect(root.reloadInProgress).toBe(true);
    await root.reloadApp();
    await expect(reload).rejects.toThrow();
    expect(root.reloadFailure).not.toBeNull();
    expect([root.reloadInProgress, root.initInProgress]).toEqual([false, false]);

    const { network } = root;
    await root.reloadApp();
    expect(root.reloadFailure).toBeNull();
    expect(root.network).toBe(network);
    expect(calls.filter((call) => call === "new joinWaitlist")).toHaveLength(2);
  });

  it("a reload that a fresh start interrupts doesn't affect the start", async () => {
    const { root, sandbox } = open();
    await root.init();
    sandbox.faults.add({ effect: "slow", delay: 30, endpoint: "INIT_DETAILS", times: 1 });
    const overtaken = root.reloadApp();
    await vi.waitFor(() => expect(sandbox.calls.to("INIT_DETAILS")).toHaveLength(2));
    root.clearAll();
    await overtaken;
    expect([root.menuList, root.reloadFailure, root.reloadInProgress]).toEqual([null, null, false]);
  });
});

describe("returning to the app", () => {
  const seconds = (count: number) => count * 1_000;
  const minutes = (count: number) => count * 60_000;

  it.each([
    ["at once", seconds(1.5), []],
    ["after a moment", seconds(1.5) + 1, ["wake user", "wake menuList"]],
    ["after five minutes", minutes(5), ["wake user", "wake menuList"]],
    ["later", minutes(5) + 1, ["load session", "fetch times", "wake user", "wake menuList"]],
    [
      "after a quarter of an hour",
      minutes(15),
      ["load session", "fetch times", "wake user", "wake menuList"],
    ],
    ["later still", minutes(15) + 1, ["reload"]],
  ])("%s (%d ms) refreshes only what is out of date", async (_, away, expected) => {
    const { root } = open();
    await root.initComponent("Menu");
    root.user.sessionDetails = { restaurantDetails: { restaurantId: "r1" } } as never;
    vi.spyOn(root.user, "refreshSessionDetails").mockImplementation(
      async () => void calls.push("load session"),
    );
    vi.spyOn(root.user, "whenAppActive").mockImplementation(
      async () => void calls.push("wake user"),
    );
    vi.spyOn(root, "reloadApp").mockImplementation(async () => void calls.push("reload"));
    vi.useFakeTimers();
    await root.onStateChange("background");
    vi.setSystemTime(Date.now() + away);
    expect(await callsDuring(() => root.onStateChange("active"))).toEqual(expected);
  });

  it("counts from the last pause, even if the stores were loading", async () => {
    const { root } = open();
    const reload = vi.spyOn(root, "reloadApp").mockResolvedValue();
    const hour = 3_600_000;
    await root.onStateChange("background", 0);
    const start = root.init();
    await root.onStateChange("active", hour);
    await root.onStateChange("background", 2 * hour);
    await start;
    await root.onStateChange("active", 2 * hour + 3_000);
    expect(reload).not.toHaveBeenCalled();
  });

  it("counts from a pause during a reload", async () => {
    const { root } = open();
    const hour = 3_600_000;
    await root.onStateChange("background", 0);
    const firstReload = root.onStateChange("active", hour);
    await root.onStateChange("background", hour + 1_000);
    await firstReload;
    const reload = vi.spyOn(root, "reloadApp").mockResolvedValue();
    await root.onStateChange("active", 3 * hour);
    expect(reload).toHaveBeenCalledOnce();
  });
});

describe("the stores of a screen", () => {
  it("are kept, run again or replaced according to its key", async () => {
    const { root } = open();
    const ask = (...key: Parameters<typeof root.initComponent>) =>
      callsDuring(() => root.initComponent(...key));
    const created = ["new orderPayment", "new checkout", "init orderPayment", "init checkout"];
    expect(await ask("Checkout")).toEqual(created);
    expect(await ask("Checkout")).toEqual([]);
    expect(await ask("Checkout", true)).toEqual(["init checkout"]);
    expect(await ask("Checkout", false, false)).toEqual(["new checkout", "init checkout"]);
    await ask("ContactUs");
    expect(await ask("ContactUs", true)).toEqual(["init restaurant"]);
    expect(await ask("MenuDetail")).toEqual([]);
  });

  it("are refreshed only if they were missing", async () => {
    const { root } = open();
    const expected = ["new menuList", "new restaurant", "refresh menuList", "refresh restaurant"];
    expect(await callsDuring(() => root.refreshComponent("DOVU"))).toEqual(expected);
    expect(await callsDuring(() => root.refreshComponent("DOVU"))).toEqual([]);
  });

  it("aren't created after a fresh start if their code was still loading", async () => {
    const checkout = lazyStore(
      () => new Promise((resolve) => setTimeout(() => resolve({}), 10)),
      () => new PageStore("checkout"),
    );
    const { root } = open({ factories: { ...factories, checkout } as unknown as StoreFactories });
    const asked = root.initComponent("Checkout");
    root.clearAll();
    await asked;
    expect([root.payment, root.checkout]).toEqual([null, null]);
    await root.initComponent("Checkout");
    expect(root.checkout).not.toBeNull();
  });
});

test("the screen stays covered until all work has ended, or until a fresh start", async () => {
  const { root } = open();
  const ends: (() => void)[] = [];
  const begin = () => root.cover(new Promise<void>((end) => ends.push(end)));
  const works = [begin(), begin()];
  ends[0]();
  await works[0];
  root.refreshInProgress = false;
  expect(root.refreshInProgress).toBe(true);
  root.clearAll();
  expect(root.refreshInProgress).toBe(false);
  void begin();
  ends[1]();
  await works[1];
  expect(root.refreshInProgress).toBe(true);
});

test("a covered page offers RETRY even in reading mode, or the cover would never end", () => {
  const { root } = open();
  root.network.beginReading();
  root.network.networkFailed = true;
  expect(root.network.isRetryNeeded).toBe(false);
  void root.cover(new Promise(() => {}));
  expect(root.network.isRetryNeeded).toBe(true);
});
