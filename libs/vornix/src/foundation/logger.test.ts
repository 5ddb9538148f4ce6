import { expect, it } from "vitest";
import { Logger } from "./logger";

it("logs failed requests without their secrets, and ignores errors of the writer", () => {
  const entries: (string | Error)[] = [];
  Logger.setWriter((entry) => entries.push(entry));
  const config = { headers: { Authorization: "Bearer t0ken" } };
  Logger.log("first\n  second");
  Logger.log(Object.assign(new TypeError("no answer"), { config }));
  Logger.log({ config, response: { data: { fault: "F1" }, config } });
  Logger.log(undefined);
  expect(entries.map(String)).toEqual([
    "first second",
    "TypeError: no answer",
    '{"response":{"data":{"fault":"F1"}}}',
    "undefined",
  ]);
  expect(entries[1]).toBeInstanceOf(Error);
  expect(entries[1]).not.toHaveProperty("config");
  Logger.setWriter(() => {
    throw new Error("crash reporter is off");
  });
  expect(() => Logger.log("lost")).not.toThrow();
});
