import { observable, runInAction } from "mobx";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { persisted, persistedDay, persistedUnderscored } from "./persisted";
import { Persistence } from "./persistence";

class Contact {
  @persistedUnderscored @observable accessor email = "";
  @persisted @observable accessor _ids = observable.map<string, number>();
  @observable accessor _code = "secret";
}

const texts = new Map<string, string>();
const save = vi.fn(async (key: string, text: string) => void texts.set(key, text));
const storage = { get: async (key: string) => texts.get(key) ?? null, save };

beforeEach(() => {
  vi.useFakeTimers();
  texts.clear();
  save.mockClear();
});
afterEach(() => vi.useRealTimers());

test("saves marked fields once, after the last change, and restores them", async () => {
  const persistence = new Persistence(storage);
  const model = new Contact();
  await persistence.hydrate("C", model);
  await persistence.hydrate("C", model);
  runInAction(() => {
    model.email = "a";
  });
  await vi.advanceTimersByTimeAsync(400);
  runInAction(() => {
    model.email = "ann@example.com";
    model._ids.set("7", 1);
  });
  await vi.advanceTimersByTimeAsync(600);
  expect(save.mock.calls).toEqual([["C", '{"_email":"ann@example.com","_ids":{"7":1}}']]);

  const next = new Contact();
  await persistence.hydrate("C", next);
  expect([next.email, next._ids.get("7"), next._code]).toEqual(["ann@example.com", 1, "secret"]);
});

test("a chosen day is restored unless it is over", async () => {
  class Visit {
    @persistedDay @observable accessor day: Date | "" = "";
  }
  const persistence = new Persistence(storage);
  const visit = new Visit();
  await persistence.hydrate("V", visit);
  const day = new Date(2030, 4, 12);
  runInAction(() => {
    visit.day = day;
  });
  await vi.advanceTimersByTimeAsync(600);
  for (const [now, expected] of [
    [new Date(2030, 4, 12, 20), day],
    [new Date(2030, 4, 13, 1), ""],
  ] as const) {
    vi.setSystemTime(now);
    const next = new Visit();
    await persistence.hydrate("V", next);
    expect(next.day).toEqual(expected);
  }
});

test("a released model saves its changes, and its successor restores them", async () => {
  const persistence = new Persistence(storage);
  const [old, successor] = [new Contact(), new Contact()];
  await persistence.hydrate("C", old);
  runInAction(() => {
    old.email = "typed just now";
  });
  void persistence.release("C", old);
  await persistence.hydrate("C", successor);
  expect(successor.email).toBe("typed just now");
  runInAction(() => {
    old.email = "late";
  });
  await vi.advanceTimersByTimeAsync(600);
  expect(texts.get("C")).toContain("typed just now");
});

test("two stores that share a key both save", async () => {
  const persistence = new Persistence(storage);
  const [checkout, dineIn] = [new Contact(), new Contact()];
  await persistence.hydrate("C", checkout);
  await persistence.hydrate("C", dineIn);
  runInAction(() => {
    checkout.email = "ann@example.com";
  });
  await vi.advanceTimersByTimeAsync(600);
  await persistence.hydrate("C", dineIn);
  expect(dineIn.email).toBe("ann@example.com");
});

test("unreadable text is ignored, and a cleared key isn't written again", async () => {
  texts.set("C", "{broken");
  const persistence = new Persistence(storage);
  const model = new Contact();
  await persistence.hydrate("C", model);
  expect(model.email).toBe("");
  runInAction(() => {
    model.email = "x";
  });
  persistence.cancelWrites(["C"]);
  await vi.advanceTimersByTimeAsync(600);
  expect(save).not.toHaveBeenCalled();
});
