/*
 * Renders a widget for a test inside a complete app, with the store and an overlay host around it.
 * Each rendered tree is removed after its test.
 */
import { cleanup, render } from "@testing-library/react";
import type { ReactNode } from "react";
import { afterEach } from "vitest";
import { StoreProvider } from "vornix/core/use-store";
import { openMenuList } from "vornix/features/ordering/testing/open-menu-list";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";

afterEach(cleanup);

type Options = NonNullable<Parameters<typeof openMenuList>[0]>;

/** Renders a widget in an app that has loaded the sandbox's menu. */
export async function renderInMenu(
  widget: ReactNode,
  { restaurant = "1001", ...options }: Options = {},
) {
  const app = await openMenuList({ restaurant, ...options });
  app.root.onAppLayout({ width: 390, height: 844 });
  const visited: unknown[][] = [];
  // Replaces the navigation, so that a test stays where it is and can check the calls. Each entry
  // holds one call's arguments, such as `["/menu/soup"]`.
  app.root.platformUtil.navigateToRoute = (...visit: unknown[]) => void visited.push(visit);
  const view = render(
    <StoreProvider store={app.root}>
      <OverlayHost>{widget}</OverlayHost>
    </StoreProvider>,
  );
  return { ...app, view, visited };
}
