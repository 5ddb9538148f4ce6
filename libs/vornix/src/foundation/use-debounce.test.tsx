// @vitest-environment jsdom
import { act, renderHook } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { useDebounce } from "./use-debounce";

it("returns a value once it has stopped changing", () => {
  vi.useFakeTimers();
  const { result, rerender } = renderHook(({ text }) => useDebounce(text, 300), {
    initialProps: { text: "" },
  });
  const wait = (milliseconds: number) => act(() => void vi.advanceTimersByTime(milliseconds));
  rerender({ text: "pa" });
  wait(200);
  rerender({ text: "pasta" });
  wait(200);
  expect(result.current).toBe("");
  wait(100);
  expect(result.current).toBe("pasta");
  vi.useRealTimers();
});
