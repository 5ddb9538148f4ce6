import { router } from "./current-router";
import { loadPart } from "./load-part";
import { earlyAnswers, type Known } from "./prefetch";

/*
 * What the page of the browser's address shows until the stores have come. It is asked for and
 * loaded beside the code that draws it, not after it.
 */
const { found } = router.visit;
const { ask, loadShell } = found?.page.options ?? {};
export const ownAnswers = found && ask?.(found);

/** Brings the code of what stands there meanwhile. */
export const loadFirstPart = () => loadShell && loadPart(loadShell).catch(() => {});

/** What the services have told: to every page, and to this one. Null if they haven't. */
export const known = earlyAnswers.then(
  async (all): Promise<Known | null> => (all.areAnswers ? { ...all, ...(await ownAnswers) } : null),
);
