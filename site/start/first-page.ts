import { router } from "./current-router";
import { loadPart } from "./load-part";
import { commonData, type Known } from "./prefetch";

/*
 * What the first page shows until the stores are ready. Its data and its shell load in parallel with
 * the code that renders them.
 */
const { found } = router.visit;
const { ask, loadShell } = found?.page.options ?? {};
export const pageData = found && ask?.(found);

/** Loads the code of the page's shell. */
export const loadFirstPart = () => loadShell && loadPart(loadShell).catch(() => {});

/** The prefetched data, common and of this page. Null if the services haven't responded. */
export const known = commonData.then(
  async (all): Promise<Known | null> => (all.isComplete ? { ...all, ...(await pageData) } : null),
);
