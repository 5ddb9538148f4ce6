// @vitest-environment jsdom
import { renderHook, waitFor } from "@testing-library/react";
import type { ReactNode } from "react";
import { expect, test, vi } from "vitest";
import type { Root } from "vornix/core/root";
import { StoreProvider } from "vornix/core/use-store";
import { usePreOrderStart } from "./use-pre-order-start";

const link = (start: object) => ({ params: JSON.stringify(start) });
const table = { restaurantNum: "1001", orderType: "dinein", visitId: "v1" };

function open(params: unknown, itemCount = 0) {
  const start = vi.fn(async () => {});
  const initComponent = vi.fn(async () => {});
  const showError = vi.fn();
  const root = {
    initComponent,
    appMessages: { showError },
    dineInOrder: { initiateDineInOrder: start },
    user: { sessionDetails: { orderContext: { itemCount, orderTypeValue: 0 } } },
  } as unknown as Root;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StoreProvider store={root}>{children}</StoreProvider>
  );
  const hook = renderHook((value) => usePreOrderStart(value), { initialProps: params, wrapper });
  return { ...hook, start, initComponent, showError };
}

test.each([
  ["no parameters", undefined, 0, 0],
  ["a link without values", link({}), 0, 0],
  ["a text that isn't JSON", { params: "{pasta" }, 0, 0],
  ["JSON that isn't an object", { params: "[1]" }, 0, 0],
  ["a dish to show", { screen: "MenuListing", params: { slug: "soups" } }, 0, 0],
  ["a restaurant without a table", link({ restaurantNum: "1001" }), 1, 0],
  ["a table", link(table), 1, 1],
  ["a screen's list", [{ name: "dineInObj", value: JSON.stringify(table) }], 1, 1],
])("starts an order for a table only: %s", async (_, params, stores, starts) => {
  const { initComponent, result, start } = open(params);
  await waitFor(() => expect(result.current.isStarting).toBe(false));
  expect([initComponent, start].map(({ mock }) => mock.calls.length)).toEqual([stores, starts]);
});

test("switching between the menu's tabs doesn't unmount them", () => {
  const { rerender, result } = open(undefined);
  expect(result.current.isStarting).toBe(false);
  rerender({ screen: "ReOrder" });
  expect(result.current.isStarting).toBe(false);
});

test("each visit for a table starts an order, also for the same table; a rerender doesn't", async () => {
  const first = link(table);
  const { rerender, start } = open(first);
  await waitFor(() => expect(start).toHaveBeenCalledTimes(1));
  rerender(first);
  rerender(link(table));
  await waitFor(() => expect(start).toHaveBeenCalledTimes(2));
  expect(start).toHaveBeenLastCalledWith("1001", "v1", undefined, undefined);
});

test("a link to a table asks for confirmation if the cart has dishes", async () => {
  const { result, showError, start } = open(link(table), 2);
  await waitFor(() => expect(result.current.isStarting).toBe(false));
  expect(start).not.toHaveBeenCalled();
  const [, , , { okBtnOnClick }] = showError.mock.calls[0];
  okBtnOnClick();
  await waitFor(() => expect(start).toHaveBeenCalledTimes(1));
});
