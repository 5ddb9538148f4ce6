import { Suspense, useEffect } from "react";
import { StoreProvider } from "vornix/core/use-store";
import { useVisit } from "../router/router-provider";
import { router } from "../start/current-router";
import { stopKeepingFocus } from "../start/keep-focus";
import type { PrefetchedData } from "../start/prefetch";
import { NotFound } from "./not-found";
import { PageErrorBoundary } from "./page-error-boundary";
import { PageTitle } from "./page-title";
import { PageView, Waiting } from "./page-view";
import { PrerenderedContent } from "./prerendered-content";
import { SiteHeader } from "./site-header";
import { useClearance } from "./use-clearance";
import type { Stores } from "./use-stores";

interface FrameProps extends Stores {
  known: PrefetchedData | null;
}

/** The header and the current page, with the notices that every page can show. */
export function Frame({ root, parts, areReady = false, failure, known }: FrameProps) {
  const { found, move } = useVisit(router);
  const { header, loadShell, needsNoStores, skipShellFor } = found?.page.options ?? {
    needsNoStores: true,
  };
  useEffect(() => {
    if (areReady) stopKeepingFocus();
  }, [areReady]);
  if (failure && !needsNoStores) throw failure;
  const isOther = skipShellFor !== undefined && skipShellFor in (found?.query ?? {});
  const waiting = loadShell && known && !isOther && <Waiting known={known} load={loadShell} />;
  return (
    <>
      <header ref={useClearance()}>
        <StoreProvider store={areReady ? root : null}>
          <SiteHeader {...header} />
        </StoreProvider>
      </header>
      <main>
        <PageTitle of={found} />
        <PageErrorBoundary key={move}>
          <Suspense>
            {!found ? (
              <NotFound />
            ) : areReady || needsNoStores ? (
              <PageView place={found} waiting={waiting} />
            ) : (
              waiting || <PrerenderedContent isOtherPage={move > 0} />
            )}
          </Suspense>
        </PageErrorBoundary>
      </main>
      {parts && areReady && <parts.PageExtras />}
      {parts && <parts.Connection isStarting={!areReady} />}
    </>
  );
}
