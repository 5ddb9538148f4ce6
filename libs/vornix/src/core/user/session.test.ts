import { expect, it } from "vitest";
import { sessionDetails } from "vornix/api/services/user/session-details";
import type { UserProfile } from "vornix/api/types/user-types";
import { openTestApp } from "../testing/test-app";
import { withOrder } from "./session";
import type { User } from "./user";

it("an order's response updates the session, and other values stay", () => {
  const session = sessionDetails({
    asapSelected: true,
    orderContext: { orderTypeValue: 6, showCalories: false, orderId: "o1" },
    restaurantDetails: { restaurantId: "r1" },
  });
  const order = {
    orderId: "o2",
    pickupDate: "05/17/2026",
    pickupTime: "06:30 PM",
    commerceItems: [{ quantity: 3 }],
  } as never;
  const changed = withOrder(session, { order });
  const pickup = new Date(2026, 4, 17, 18, 30);
  expect(changed).toMatchObject({
    asapSelected: true,
    restaurantDetails: { restaurantId: "r1" },
    orderContext: {
      orderTypeValue: 6,
      showCalories: false,
      orderId: "o2",
      itemCount: 3,
      actualPickupDateTime: pickup,
      updated_EDateTime: pickup,
    },
  });
  const withoutTime = withOrder(changed, { order: { pickupDate: "05/18/2026" } });
  expect(withoutTime.orderContext.actualPickupDateTime).toBeNull();
  expect(withOrder(null, { order }).orderContext.showCalories).toBe(true);
});

it.each([
  ["a refresh", (user: User) => user.updateSession()],
  ["a sign-in by password", (user: User) => user.postLogin({ login: "a" } as UserProfile)],
])("drops an outdated response to %s that arrives last, also for analytics", async (_, ask) => {
  const app = openTestApp();
  const { user } = app.root;
  app.sandbox.faults.add({ effect: "slow", delay: 30, endpoint: "INIT_DETAILS", times: 1 });
  const early = ask(user);
  await user.updateSession();
  const shown = user.sessionDetails;
  await early;
  expect(user.sessionDetails).toBe(shown);
  expect(user.analyticsModel._sessionDetails).toBe(shown);
});
