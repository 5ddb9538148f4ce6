// @vitest-environment jsdom
import { act, render, screen } from "@testing-library/react";
import { Suspense } from "react";
import { expect, test, vi } from "vitest";
import { page } from "../routes/route";
import { PageView } from "./page-view";

vi.mock("../start/current-router", () => ({ router: {} }));
vi.mock("vornix/widgets/small/try-again", () => ({ TryAgain: () => "Try again" }));
const { PageErrorBoundary } = await import("./page-error-boundary");

const show = (load: () => Promise<() => string>) => {
  const found = page(undefined, load, { title: "Dishes" });
  return act(async () => {
    render(
      <PageErrorBoundary>
        <Suspense fallback="…">
          <PageView place={{ page: found, params: {}, query: {} }} />
        </Suspense>
      </PageErrorBoundary>,
    );
  });
};

test("a page whose code fails to load twice shows an error", async () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  const load = vi.fn().mockRejectedValue(new Error("offline"));
  await show(load);
  await screen.findByText("Try again");
  expect(load).toHaveBeenCalledTimes(2);
});

test("a page whose code fails to load once is shown after a retry", async () => {
  const load = vi.fn().mockResolvedValue(() => "Our dishes");
  await show(load.mockRejectedValueOnce(new Error("offline")));
  await screen.findByText("Our dishes");
});
