import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import type { ReactNode } from "react";
import { afterEach } from "vitest";
import { StoreProvider } from "vornix/core/use-store";
import { initi18n } from "vornix/foundation/texts";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { ErrorDialog } from "vornix/widgets/dialogs/error-dialog";
import appConfigData from "../../../../../../sandbox/domains/texts.json";
import type { openPhone } from "./placed-order";

void initi18n({ appConfigData });
afterEach(cleanup);

type App = Awaited<ReturnType<typeof openPhone>>;

/** Renders a page with the app's stores and the error dialog. */
export const renderOrder = ({ root }: App, page: ReactNode) =>
  render(
    <StoreProvider store={root}>
      <OverlayHost>
        {page}
        <ErrorDialog />
      </OverlayHost>
    </StoreProvider>,
  );

export const press = (name: string | RegExp) =>
  fireEvent.click(screen.getByRole("button", { name }));
export const type = (label: string | RegExp, text: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value: text } });
