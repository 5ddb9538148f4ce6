import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { debounce, retryWithTimeout } from "./timing";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it("debounce calls once, with the last arguments", () => {
  const search = vi.fn();
  const type = debounce(search, 300);
  type("pa");
  vi.advanceTimersByTime(200);
  type("pasta");
  vi.advanceTimersByTime(299);
  expect(search).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  expect(search.mock.calls).toEqual([["pasta"]]);
});

it("retryWithTimeout rejects after four timeouts", async () => {
  const attempt = vi.fn(() => new Promise<never>(() => {}));
  const outcome = retryWithTimeout(attempt).catch((error) => error);
  await vi.advanceTimersByTimeAsync(11_999);
  expect(attempt.mock.calls).toEqual([[3], [2], [1], [0]]);
  await vi.advanceTimersByTimeAsync(1);
  expect(await outcome).toBe("timed out");
});

it("retryWithTimeout returns the first success, and leaves no timer", async () => {
  const attempt = vi.fn().mockRejectedValueOnce(new Error("busy")).mockResolvedValueOnce("token");
  expect(await retryWithTimeout(attempt)).toBe("token");
  expect(vi.getTimerCount()).toBe(0);
});
