// @vitest-environment jsdom
import { fireEvent, screen, waitFor } from "@testing-library/react";
import { expect, test } from "vitest";
import { layOutLists } from "vornix/widgets/testing/lay-out-lists";
import { renderInMenu } from "../../testing/render-in-menu";
import { Reorder } from "./reorder";

layOutLists();

const shownDishes = () => screen.queryAllByText("ADD THIS ITEM").length;

test("a signed-out guest without past orders is asked to sign in", async () => {
  await renderInMenu(<Reorder />);
  screen.getByRole("button", { name: "LOG IN" });
});

test("an expanded past order loads its dishes, and TRY AGAIN does so after a failure", async () => {
  const { sandbox, store } = await renderInMenu(<Reorder />, { login: "ana@example.com" });
  await waitFor(() => expect(shownDishes()).toBeGreaterThan(1));
  const recent = shownDishes();

  sandbox.faults.add({ effect: "refused", endpoint: "CART_ORDER_DETAILS", times: 1 });
  const [earlier] = store.orderHistoryModel.previousOrders ?? [];
  const names = earlier.items?.map((item) => item.productDisplayName).join(", ") ?? "";
  fireEvent.click(screen.getByText(names));
  fireEvent.click(await screen.findByRole("button", { name: "TRY AGAIN" }));
  await waitFor(() => expect(shownDishes()).toBe(recent + (earlier.items?.length ?? 0)));
});

test("past orders that fail to load show an error with a retry, not an empty list", async () => {
  const { phone, sandbox, store } = await renderInMenu(<Reorder />, { login: "ana@example.com" });
  await waitFor(() => expect(shownDishes()).toBeGreaterThan(1));
  store.orderHistoryModel.userProfileOrders = [];
  phone.texts.local.delete("PROFILE_ORDER_HISTORY");
  sandbox.faults.add({ effect: "refused", endpoint: "USER_PROFILE_ORDERS", times: 1 });
  await store._processUserProfile(true);
  fireEvent.click(await screen.findByText("Try again"));
  await waitFor(() => expect(shownDishes()).toBeGreaterThan(1));
});

test("ADD ALL fetches the dishes first, and asks for place and time once", async () => {
  const { cart, store } = await renderInMenu(<Reorder />, { login: "ana@example.com" });
  const [, earlier] = await screen.findAllByRole("button", { name: /Add all/ });
  fireEvent.click(earlier);
  fireEvent.click(earlier);
  const { orderSettingsModel: settings } = store;
  await waitFor(() => expect(settings.showOrderSettingsConfirmationModal).toBe(true));
  await store.onLocationTimeConfirm();
  await waitFor(() =>
    expect(cart()).toHaveLength(store.orderHistoryModel.previousOrders?.[0].items?.length ?? 0),
  );
});
