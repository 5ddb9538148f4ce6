import { router } from "./current-router";
import { loadPart } from "./load-part";
import { commonData, type PrefetchedData } from "./prefetch";

/*
 * What the first page shows until the stores are ready. Its data and its shell load in parallel with
 * the code that renders them.
 */
const { found } = router.visit;
const { prefetch, loadShell } = found?.page.options ?? {};
export const pageData = found && prefetch?.(found);

/** Loads the code of the page's shell. */
export const loadFirstShell = () => loadShell && loadPart(loadShell).catch(() => {});

/** The prefetched data, common and of this page. Null if the services haven't responded. */
export const prefetchedData = commonData.then(
  async (all): Promise<PrefetchedData | null> =>
    all.isComplete ? { ...all, ...(await pageData) } : null,
);
