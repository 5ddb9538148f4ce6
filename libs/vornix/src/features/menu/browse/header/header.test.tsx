// @vitest-environment jsdom
import { act, fireEvent, screen, waitFor } from "@testing-library/react";
import { runInAction } from "mobx";
import { describe, expect, it, test } from "vitest";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { ORDER_TYPES } from "vornix/foundation/order-types";
import { forgetTexts, initi18n } from "vornix/foundation/texts";
import { renderInMenu } from "../../testing/render-in-menu";
import { CartHeader } from "./cart-header";
import { MenuStackBanners } from "./menu-banners";
import { orderLine } from "./order-line";

test.each([
  [ORDER_TYPES.TOGO_PICKUP, "Today, 5:30 PM", ["Pickup", "Today, 5:30 PM"]],
  [ORDER_TYPES.TOGO_PICKUP, "Fri, Mar 5, 5:30 PM", ["Pickup", "Fri, Mar 5 5:30 PM"]],
  [ORDER_TYPES.CATERING_DELIVERY, "Today, 5:30 PM", ["Delivery", "Today, 5:30 PM"]],
  [ORDER_TYPES.TOGO_DELIVERY, "Today, 5:30 PM", ["Delivery"]],
  [undefined, undefined, ["Pickup", ""]],
])("the header shows order type %j for %j as %j", (orderType, displayDate, expected) => {
  const store = {
    menuListModel: { orderType },
    orderSettingsModel: {},
    timeModel: { displayDate },
  };
  expect(orderLine(store as unknown as MenuList)).toEqual(expected);
});

test("pressing the header opens the order settings", async () => {
  await renderInMenu(<CartHeader menuHeader />);
  const title = screen.getByRole("button", { name: /Orlando/ });
  // iOS reads a heading as a whole, so a button inside couldn't be reached.
  expect(screen.queryByRole("heading")).toBeNull();
  fireEvent.click(title);
  await screen.findByRole("dialog");
});

test("the header's buttons have the brand's accessibility labels", async () => {
  const label = "accessibility.button.menu_header";
  await initi18n({
    appConfigData: {
      [`${label}_pickup_details`]: "Your order",
      [`${label}_cart_icon_button`]: "Bag",
    },
  });
  await renderInMenu(<CartHeader menuHeader />);
  forgetTexts();
  for (const name of ["Your order", "Bag"]) screen.getByRole("button", { name });
});

describe("the banner of a restaurant without online orders", () => {
  const phone = { phoneDetail: [{ phoneNumber: "4075550100" }] };
  it.each([
    [
      "has a button to call the restaurant",
      { features: { showCallToLocationMsg: true }, contactDetail: phone },
      "Call Now",
    ],
    ["has no button without a phone number", { features: { showCallToLocationMsg: true } }, null],
    [
      "has a link to the restaurant's own ordering page",
      { actionButtonLinks: { thirdPartyToGoLink: "https://order.example" }, contactDetail: phone },
      "Order online",
    ],
    ["is hidden if the restaurant offers no alternative", {}, undefined],
  ])("%s", async (_, restaurant, button) => {
    const { store, root } = await renderInMenu(<MenuStackBanners />);
    const opened: string[] = [];
    root.platformUtil.openLink = async (link) => Boolean(opened.push(link));
    act(() =>
      runInAction(() => {
        store.orderSettingsModel.currentRestaurant = restaurant as never;
      }),
    );
    if (button === undefined) expect(document.body.textContent).toBe("");
    else if (button === null) expect(screen.queryByRole("button")).toBeNull();
    else {
      fireEvent.click(screen.getByRole("button", { name: button }));
      await waitFor(() => expect(opened).toHaveLength(1));
    }
  });
});
