import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import type { ReactNode } from "react";
import { afterEach } from "vitest";
import { StoreProvider } from "vornix/core/use-store";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import type { Payment } from "../../payment";
import { openPayment } from "../../testing/open-payment";

afterEach(cleanup);

interface RenderOptions {
  /** Signs in this guest of the sandbox. By default nobody is signed in. */
  login?: string;
  prepare?: (payment: Payment) => void;
}

/** Renders payment widgets in an app that uses the sandbox. */
export async function renderPayment(widget: ReactNode, { login, prepare }: RenderOptions = {}) {
  const app = await openPayment(login);
  app.root.onAppLayout({ width: 390, height: 844 });
  app.payment.flow = "CHECKOUT";
  prepare?.(app.payment);
  const view = render(
    <StoreProvider store={app.root}>
      <OverlayHost>{widget}</OverlayHost>
    </StoreProvider>,
  );
  return { ...app, view };
}

export const press = (name: string | RegExp) => fireEvent.click(screen.getByText(name));
export const type = (label: string | RegExp, text: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value: text } });
