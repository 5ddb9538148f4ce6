import { router } from "./current-router";
import { loadPart } from "./load-part";
import { commonData, type PrefetchedData } from "./prefetch";

/* Requests the first page's data before the code that renders the page has loaded. */
const { found } = router.visit;
const { prefetch, loadShell } = found?.page.options ?? {};
export const pageData = found && prefetch?.(found);

export const loadFirstShell = () => loadShell && loadPart(loadShell).catch(() => {});

/** The common prefetched data and the page's own. Null if a required response is missing. */
export const prefetchedData = commonData.then(
  async (all): Promise<PrefetchedData | null> =>
    all.isComplete ? { ...all, ...(await pageData) } : null,
);
