import { cleanup, render } from "@testing-library/react";
import type { ReactNode } from "react";
import { afterEach } from "vitest";
import { StoreProvider } from "vornix/core/use-store";
import type { MenuList } from "vornix/features/ordering/menu-list";
import { openMenuList, openOrder } from "vornix/features/ordering/testing/open-menu-list";
import { PlatformType } from "vornix/foundation/platform-type";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";

afterEach(cleanup);

interface Options {
  /** Puts a soup into the cart. */
  hasOrder?: boolean;
  /** Changes the store before the widget renders. */
  prepare?: (store: MenuList) => void;
}

/** Renders a widget of the site, for a guest who has chosen a restaurant. */
export async function renderOnSite(widget: ReactNode, { hasOrder = false, prepare }: Options = {}) {
  const app = await (hasOrder ? openOrder() : openMenuList({ restaurant: "1001" }));
  const { platformUtil } = app.root;
  platformUtil.PLATFORM_TYPE = PlatformType.WEB;
  app.root.onAppLayout({ width: 390, height: 844 });
  prepare?.(app.store);
  const visited: string[] = [];
  const visit = (path?: string | null) => void visited.push(path ?? "");
  Object.assign(platformUtil, { goToURL: visit, navigateToRoute: visit });
  const view = render(
    <StoreProvider store={app.root}>
      <OverlayHost>{widget}</OverlayHost>
    </StoreProvider>,
  );
  return { ...app, view, visited };
}
