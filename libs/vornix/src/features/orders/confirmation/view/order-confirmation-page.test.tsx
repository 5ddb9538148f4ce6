// @vitest-environment jsdom
import { screen } from "@testing-library/react";
import { useState } from "react";
import { expect, test, vi } from "vitest";
import { openConfirmation } from "vornix/features/checkout/after-order/open-confirmation";
import { pageStores } from "vornix/features/page-stores";
import { PlatformType } from "vornix/foundation/platform-type";
import { openPhone, placeOrder } from "../../testing/placed-order";
import { press, renderOrder } from "../../testing/render-order";
import { OrderConfirmation } from "./order-confirmation-page";

const openApp = () => {
  const { orderConfirmation, menuList } = pageStores;
  return openPhone({ factories: { orderConfirmation, menuList } });
};

const titles = {
  thanks: "Thank you, Ana!",
  tracking: "Track your Order",
  steps: "How do I pick up my order?",
  pickup: "Pickup details",
  car: "Curbside pickup",
  courier: "Delivery Estimated Arrival",
  partner: "Delivery Tracking Link",
  guests: "Guests",
  changes: "Need to make changes?",
  charge: "Your card was charged when you placed the order.",
  account: "Order faster next time",
};

test.each([
  ["curbside", ["thanks", "tracking", "steps", "pickup", "car", "changes", "account"]],
  ["pickup", ["thanks", "tracking", "steps", "pickup", "changes", "account"]],
  ["catering pickup", ["thanks", "tracking", "steps", "pickup", "changes", "account"]],
  ["catering delivery", ["thanks", "guests", "changes", "charge", "account"]],
  ["to-go delivery", ["courier", "partner", "account"]],
] as const)("the confirmation of a %s order shows the cards for it", async (way, wanted) => {
  const app = await openApp();
  const { orderId } = await placeOrder(app, way);
  renderOrder(app, <OrderConfirmation orderId={orderId} />);
  await screen.findByText(titles.account);
  if (!way.endsWith("delivery")) await screen.findByText(titles.steps);
  const shown = Object.entries(titles).filter(([, title]) => screen.queryByText(title));
  expect(shown.map(([name]) => name)).toEqual(wanted);
});

test("an order that fails to load is reported as placed, and can be loaded again", async () => {
  const app = await openApp();
  const { orderId } = await placeOrder(app);
  app.sandbox.faults.add({ effect: "refused", endpoint: "CART_ORDER_DETAILS", times: 1 });
  const { local } = app.phone.texts;
  local.set("SENT_ORDERS", JSON.stringify([{ orderId, sentAt: Date.now() }]));
  renderOrder(app, <OrderConfirmation orderId={orderId} />);
  await screen.findByText("Your order is placed");
  expect(screen.queryByText(/fail/i)).toBeNull();
  expect(local.has("SENT_ORDERS")).toBe(true);
  press("Try again");
  await screen.findByText(titles.thanks);
  expect(local.has("SENT_ORDERS")).toBe(false);
});

test("on the site, an order that has just been placed is reported as placed if it can't be shown", async () => {
  const app = await openApp();
  const { orderId } = await placeOrder(app);
  app.root.platformUtil.PLATFORM_TYPE = PlatformType.WEB;
  await openConfirmation(app.root, orderId);
  app.sandbox.faults.add({ effect: "refused", endpoint: "CART_ORDER_DETAILS" });
  renderOrder(app, <OrderConfirmation orderId={orderId} />);
  await screen.findByText("Your order is placed");
});

test("on the site, the button back to the top scrolls the window", async () => {
  const app = await openApp();
  const { orderId } = await placeOrder(app);
  app.root.platformUtil.PLATFORM_TYPE = PlatformType.WEB;
  const scrollTo = vi.spyOn(window, "scrollTo").mockImplementation(() => {});
  renderOrder(app, <OrderConfirmation orderId={orderId} />);
  await screen.findByText(titles.thanks);
  press("Back to Top");
  expect(scrollTo).toHaveBeenCalledWith(expect.objectContaining({ top: 0 }));
});

function OwnPage({ orderId }: { orderId: string }) {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      <output>{isOpen ? "open" : "closed"}</output>
      <OrderConfirmation
        _isSheetOpen={isOpen}
        handleActionSheetToggle={setIsOpen}
        orderId={orderId}
      />
    </>
  );
}

test("the group's own page can open the order's details, and is notified when they open or close", async () => {
  const app = await openApp();
  const { orderId } = await placeOrder(app);
  app.root.platformUtil.PLATFORM_TYPE = PlatformType.WEB;
  renderOrder(app, <OwnPage orderId={orderId} />);
  await screen.findByText("Order Details");
  press("close");
  // The page is accessible again once the sheet has closed.
  expect((await screen.findByRole("status")).textContent).toBe("closed");
  press("See Details");
  expect(screen.getByText("open")).toBeTruthy();
  expect(screen.getByText("Order Details")).toBeTruthy();
});
