// @vitest-environment jsdom
import { act, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { openPhone, placeOrder, rememberOrder } from "vornix/features/orders/testing/placed-order";
import { renderOrder } from "vornix/features/orders/testing/render-order";
import { pageStores } from "vornix/features/page-stores";
import type { Navigator } from "../../navigation/open-route";
import { CurbsideCheckinScreen } from "./curbside-checkin";

test("a check-in opened by a notification closes the stores' sheets", async () => {
  const app = await openPhone({ factories: { menuList: pageStores.menuList } });
  rememberOrder(app, await placeOrder(app), true);
  const { cartModel } = app.root.menuList ?? {};
  act(() => cartModel?.setGiftCardPresentMessageVisibility(true));
  await app.root.onDeviceNotification();
  const params = app.phone.openedRoutes.at(-1)?.params as object;
  renderOrder(app, <CurbsideCheckinScreen navigation={{} as Navigator} route={{ params }} />);
  await screen.findByText("Arriving in a Red SUV");
  expect(cartModel?.isGiftCardPresentMessageVisible).toBe(false);
});
