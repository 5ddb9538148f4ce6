import { expect, onTestFinished, test, vi } from "vitest";
import { openOrder } from "../testing/open-menu-list";

test("the checkout opens after a few seconds if the recommendations don't load", async () => {
  const { store, sandbox, phone, root } = await openOrder();
  sandbox.faults.add({ effect: "silent", endpoint: "RECOMMENDATION_LIST_API" });
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  onTestFinished(() => void vi.useRealTimers());
  const left = store._loadSmartRecommendationForCheckOut();
  await vi.advanceTimersByTimeAsync(2_000);
  expect(root.refreshInProgress, "The app shows that it works").toBe(true);
  await vi.advanceTimersByTimeAsync(3_000);
  await left;
  expect(root.refreshInProgress).toBe(false);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(phone.openedRoutes.at(-1)?.path).toBe("/commerce/checkout");
  expect(root.network.networkFailed).toBe(false);
});
