import { cleanup, render } from "@testing-library/react";
import type { ReactNode } from "react";
import { afterEach } from "vitest";
import type { PlatformUtil } from "vornix/core/platform-util";
import { Root } from "vornix/core/root";
import { createMemoryPlatform } from "vornix/core/testing/memory-platform";
import { StoreProvider } from "vornix/core/use-store";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";

afterEach(cleanup);
/** Renders a widget with a root store, a platform in memory and the overlay host. */
export function renderWidget(widget: ReactNode, platform: Partial<PlatformUtil> = {}) {
  const phone = createMemoryPlatform(platform);
  const store = new Root(phone.platform);
  store.onAppLayout({ width: 390, height: 844 });
  const surround = (content: ReactNode) => (
    <StoreProvider store={store}>
      <OverlayHost>{content}</OverlayHost>
    </StoreProvider>
  );
  const { rerender, ...view } = render(surround(widget));
  return {
    ...view,
    store,
    phone,
    rerender: (changed: ReactNode) => rerender(surround(changed)),
  };
}
