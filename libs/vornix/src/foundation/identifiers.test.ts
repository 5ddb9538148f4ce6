import { createHash } from "node:crypto";
import { afterEach, describe, expect, it, vi } from "vitest";
import { replaceEnvProps } from "./environment";
import { hasCode, hashCode } from "./hash-code";
import { getGUID, getUniqueId, getUniqueSessionID } from "./identifiers";
import { sortedStringify } from "./sorted-stringify";

describe("hashes", () => {
  it("are 32-bit numbers, and null for empty values", () => {
    expect(hashCode("abc")).toBe("96354");
    expect(hashCode("/api/restaurants/{restaurantNumber}")).toMatch(/^-?\d+$/);
    expect(hasCode("the quick brown fox")).toBe(hasCode("the quick brown fox") | 0);
    expect([null, undefined, 0, ""].map(hashCode)).toEqual([null, null, null, null]);
  });

  it("ignore the order of members, and members that are null", () => {
    const hash = hashCode({ a: 1, b: { d: [1, { z: 1, y: 2 }], c: "x" } });
    expect(hashCode({ b: { c: "x", d: [1, { y: 2, z: 1 }], e: null }, a: 1 })).toBe(hash);
    expect(hashCode({ a: 1, b: { c: "y", d: [1, { y: 2, z: 1 }] } })).not.toBe(hash);
  });

  it("sort keys as if each ended in a comma", () => {
    expect(sortedStringify({ ab: 1, a_b: 2, a: 3, "a b": 4 }, undefined, 0)).toBe(
      '{"a b":4,"a":3,"a_b":2,"ab":1}',
    );
  });
});

describe("identifiers", () => {
  afterEach(() => {
    replaceEnvProps({});
    vi.useRealTimers();
    vi.restoreAllMocks();
  });

  it("are unique UUIDs", () => {
    const ids = Array.from({ length: 50 }, getGUID);
    expect(new Set(ids).size).toBe(50);
    for (const id of ids) {
      expect(id).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
    }
    expect(getUniqueSessionID("Pennafor")).toMatch(/^[\da-f]{12}5[\da-f]{3}$/);
  });

  it("keys for persisted data come from a setting, or else from the date", () => {
    vi.useFakeTimers({ now: new Date(2024, 2, 5, 8) });
    const today = getUniqueId();
    expect(today).toBe(hashCode("522024"));
    vi.setSystemTime(new Date(2024, 2, 6, 8));
    expect(getUniqueId()).not.toBe(today);
    replaceEnvProps({ APP_PERSIST_VER: "7" });
    expect(getUniqueId()).toBe("7");
  });

  it("identifiers for analytics are the start of a name-based UUID", () => {
    vi.spyOn(Math, "random").mockReturnValue(0);
    const namespace = Buffer.from("00000000000040008000000000000000", "hex");
    const hash = createHash("sha1").update(namespace).update("Pennafor").digest("hex");
    expect(getUniqueSessionID("Pennafor")).toBe(`${hash.slice(0, 12)}5${hash.slice(13, 16)}`);
  });
});
