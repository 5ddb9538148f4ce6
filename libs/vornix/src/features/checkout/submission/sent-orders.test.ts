import { expect, it } from "vitest";
import { openTestApp } from "vornix/core/testing/test-app";
import { sentOrdersOf } from "./sent-orders";

it("a sent order is stored until the guest has seen its result, even if others are sent meanwhile", async () => {
  const { root, phone } = openTestApp();
  const { local } = phone.texts;
  const sentOrders = sentOrdersOf(root);
  const kept = () =>
    JSON.parse(local.get("SENT_ORDERS") ?? "[]").map(({ orderId }: { orderId: string }) => orderId);
  await sentOrders.remember({ orderId: "told" });
  sentOrders.claim("told");
  const ofOtherTab = { orderId: "of another tab", sentAt: Date.now() };
  local.set("SENT_ORDERS", JSON.stringify([ofOtherTab]));

  await Promise.all([sentOrders.remember({ orderId: "next" }), sentOrders.forget("refused")]);
  expect(kept().sort()).toEqual(["next", "of another tab", "told"]);
  await sentOrders.forget("told");
  expect(kept().sort()).toEqual(["next", "of another tab"]);
  expect(await sentOrders.unreported()).toHaveLength(2);
});
