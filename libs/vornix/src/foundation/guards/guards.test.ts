import { describe, expect, it, vi } from "vitest";
import { UIError } from "vornix/api/errors/ui-error";
import { Logger } from "../logger";
import { ignoreFailure } from "./ignore-failure";
import { LatestRequest } from "./latest-request";
import { oneAtATime } from "./one-at-a-time";
import { readJson } from "./read-json";
import { sharedRun } from "./shared-run";

/** Returns a request that stays pending until the test resolves or rejects it. */
function slowCall<T>() {
  const calls: { resolve(value: T): void; reject(error: unknown): void }[] = [];
  const start = vi.fn(
    (..._: unknown[]) => new Promise<T>((resolve, reject) => calls.push({ resolve, reject })),
  );
  return { start, calls };
}

describe("the latest request wins", () => {
  it("ignores a response if a newer request has started", async () => {
    const { start, calls } = slowCall<string>();
    const latest = new LatestRequest();
    const shown: string[] = [];
    const search = async () => {
      const isNewest = latest.start();
      const response = await start();
      if (isNewest()) shown.push(response);
    };

    const searches = [search(), search()];
    calls[1].resolve("newer");
    await searches[1];
    calls[0].resolve("older");
    await searches[0];

    expect(shown).toEqual(["newer"]);
  });
});

describe("one at a time", () => {
  it("ignores a second press until the first has ended", async () => {
    const { start, calls } = slowCall<string>();
    const order = oneAtATime(start);

    const first = order();
    expect(await order()).toBeUndefined();
    calls[0].resolve("order 1");
    expect(await first).toBe("order 1");
    expect(start).toHaveBeenCalledTimes(1);

    order();
    expect(start).toHaveBeenCalledTimes(2);
  });

  it("works again after a failure, whether thrown at once or later", async () => {
    const action = vi.fn((): Promise<string> => {
      throw new Error("no network");
    });
    const order = oneAtATime(action);
    await expect(order()).rejects.toThrow("no network");
    action.mockRejectedValueOnce(new Error("refused"));
    await expect(order()).rejects.toThrow("refused");
    action.mockResolvedValueOnce("order 1");
    expect(await order()).toBe("order 1");
  });

  it("ignores a call made by the action itself", async () => {
    const sent: string[] = [];
    const order: () => Promise<unknown> = oneAtATime(async () => {
      sent.push("order");
      await order();
    });
    await order();
    expect(sent).toEqual(["order"]);
  });

  it("can return the first result to the second caller", async () => {
    const { start, calls } = slowCall<string>();
    const cancel = oneAtATime(start, "join");
    const both = Promise.all([cancel(), cancel()]);
    calls[0].resolve("cancelled");
    expect(await both).toEqual(["cancelled", "cancelled"]);
    expect(start).toHaveBeenCalledTimes(1);
  });
});

describe("a shared run", () => {
  it("makes a second caller wait for the running load, and share its failure", async () => {
    const { start, calls } = slowCall<string>();
    const load = sharedRun(start);
    const settled = Promise.allSettled([load(), load()]);
    calls[0].reject("offline");
    expect((await settled).map(({ status }) => status)).toEqual(["rejected", "rejected"]);
    expect(load.isRunning()).toBe(false);
  });

  it("starts a new run after forget(), which the old run's end doesn't affect", async () => {
    const { start, calls } = slowCall<string>();
    const load = sharedRun(start);
    const old = load();
    load.forget();
    const fresh = load();
    calls[0].resolve("old guest");
    expect(await old).toBe("old guest");
    expect(load.isRunning()).toBe(true);
    const joined = load();
    calls[1].resolve("new guest");
    expect(await Promise.all([fresh, joined])).toEqual(["new guest", "new guest"]);
    expect(start).toHaveBeenCalledTimes(2);
  });
});

it("logs an ignored error, but not a refusal of the services", async () => {
  const entries: unknown[] = [];
  Logger.setWriter((entry) => entries.push(entry));
  await ignoreFailure(Promise.reject(new TypeError("a mistake in the code")));
  await ignoreFailure(Promise.reject(new UIError(null)));
  expect(entries.map(String)).toEqual(["TypeError: a mistake in the code"]);
  Logger.setWriter(() => {});
});

describe("reading stored JSON", () => {
  const isCart = (value: unknown): value is { items: string[] } =>
    Array.isArray((value as { items: string[] }).items);

  it.each([
    ["returns a valid value", '{"items":["soup"]}', { items: ["soup"] }],
    ["returns null if nothing is stored", null, null],
    ["returns null if the text is cut off", '{"items":["so', null],
    ["returns null if the value has another type", '{"lines":[]}', null],
    ["returns null if the check throws an error", "null", null],
  ])("%s", (_, text, expected) => {
    expect(readJson(text, isCart)).toEqual(expected);
  });
});
