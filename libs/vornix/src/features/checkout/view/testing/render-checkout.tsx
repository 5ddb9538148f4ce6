import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import type { ReactNode } from "react";
import { afterEach, vi } from "vitest";
import type { TestAppOptions } from "vornix/core/testing/test-app";
import { StoreProvider } from "vornix/core/use-store";
import { pageStores } from "vornix/features/page-stores";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import {
  beginCheckout,
  noonInOrlando,
  type TestCheckout,
  type WayToOrder,
} from "../../testing/checkout-guest";

afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

interface RenderOptions extends TestAppOptions {
  /** Called before the page renders. */
  prepare?: (checkout: TestCheckout) => void;
}

/** Renders a page of the checkout for an order that is ready to be paid. The time is noon. */
export async function renderCheckout(
  page: ReactNode,
  way: WayToOrder = "pickup",
  { prepare, ...options }: RenderOptions = {},
) {
  vi.useFakeTimers({ now: noonInOrlando, toFake: ["Date"] });
  const checkout = await beginCheckout(way, { factories: pageStores, ...options });
  prepare?.(checkout);
  render(
    <StoreProvider store={checkout.root}>
      <OverlayHost>{page}</OverlayHost>
    </StoreProvider>,
  );
  return checkout;
}

export const press = (name: string | RegExp) => fireEvent.click(screen.getByText(name));
export const type = (label: string | RegExp, text: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value: text } });
