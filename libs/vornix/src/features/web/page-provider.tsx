import type { ReactNode } from "react";
import type { Root } from "vornix/core/root";
import { StoreProvider } from "vornix/core/use-store";
import { CarriedContexts } from "vornix/ui/overlay/carried-contexts";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { BrandLook } from "./brand-look";
import { carriedContexts } from "./carried-contexts";
import { Connection } from "./connection";
import { PageRouter } from "./page-router";
import { SiteNotices } from "./site-notices";

interface PageProviderProps {
  store: Root;
  children?: ReactNode;
}

/** Provides what the library's widgets need on the group's own pages. */
export const PageProvider = ({ store, children }: PageProviderProps) => (
  <StoreProvider store={store}>
    <BrandLook>
      <PageRouter>
        <OverlayHost>
          <CarriedContexts contexts={carriedContexts}>
            {children}
            <SiteNotices />
            <Connection />
          </CarriedContexts>
        </OverlayHost>
      </PageRouter>
    </BrandLook>
  </StoreProvider>
);
