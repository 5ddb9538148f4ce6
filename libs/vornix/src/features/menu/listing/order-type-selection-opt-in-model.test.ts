/*
 * Saves one model's answers through a platform and hydrates a second model from it, to show which
 * fields outlive a restart.
 */
import { expect, it } from "vitest";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { OrderTypeSelectionOptInModel } from "./order-type-selection-opt-in-model";

it("remembers the answered restaurants after a restart, but resets isModalShown", async () => {
  const { platform } = createMemoryPlatform();
  const open = async () => {
    const model = new OrderTypeSelectionOptInModel();
    await platform.hydrateUsingSessionStorage("ORDER_TYPE_SELECTION_OPT_IN_MODEL", model);
    return model;
  };
  const model = await open();
  model.setKeyValueOrderTypeOptInMap(1001, true);
  model.setIsModalShown(false);
  // Releasing comes before the second hydration, which reads what the first model left behind.
  await platform.releasePersisted("ORDER_TYPE_SELECTION_OPT_IN_MODEL", model);

  const next = await open();
  // The number 1001 was stored under its text form.
  expect(next.orderTypeOptInMap.get("1001")).toBe(true);
  expect(next.isModalShown).toBe(true);
  next.resetValues();
  expect(next.orderTypeOptInMap.size).toBe(0);
});
