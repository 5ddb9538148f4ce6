import { describe, expect, it } from "vitest";
import {
  convertFromString,
  convertToString,
  getBooleanVal,
  getStringVal,
  readNumber,
  roundTo,
  toBoolean,
  toFloat,
  toInteger,
} from "./conversions";
import { handle } from "./handle";

it("handle returns a truthy error for every rejection", async () => {
  expect(await handle(Promise.resolve(0))).toEqual([null, 0]);
  for (const reason of [null, 0, ""]) {
    const [error] = await handle(Promise.reject(reason));
    expect(error?.message).toBe("Empty Error Response");
  }
  expect(await handle(Promise.reject("timed out"))).toEqual(["timed out", undefined]);
});

describe("conversions", () => {
  it.each([
    [toInteger(" 12px", 1), 12],
    [toInteger(0, 7), 7],
    [toInteger("0", 7), 0],
    [toInteger("abc", 7), Number.NaN],
    [toFloat("$1,234.50"), 1234.5],
    [toFloat("12.5 mi", 0), 12.5],
    [toFloat(12.5, 0), 0],
    [readNumber("12.50"), 12.5],
    [readNumber(-81.4), -81.4],
    [readNumber(" "), undefined],
    [readNumber("market price"), undefined],
    [readNumber(null), undefined],
    [toBoolean("TRUE"), true],
    [toBoolean("no", true), false],
    [toBoolean(1, "fallback"), "fallback"],
    [getStringVal(["a", "b"]), "ab"],
    [getStringVal([]), null],
    [getBooleanVal(["1"]), true],
    [getBooleanVal("yes"), false],
    [getBooleanVal(""), null],
    [roundTo(1.236, 2), 1.24],
    [roundTo(-1.234, 2), -1.234],
    [convertFromString(' {"a":1} '), { a: 1 }],
    [convertFromString("abc "), "abc"],
    [convertToString({ a: 1 }), '{"a":1}'],
    [convertToString(0), 0],
  ])("case %#: %j", (converted, expected) => {
    expect(converted).toEqual(expected);
  });

  it("convert a circular record to plain text", () => {
    const record: Record<string, unknown> = {};
    record.self = record;
    expect(convertToString(record)).toBe("[object Object]");
  });
});
