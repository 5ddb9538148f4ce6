import { screenKeys } from "vornix/core/screen-keys";
import { loadPage } from "../frame/page-view";
import type { Page } from "../routes/route";
import { stores } from "../stores";

/**
 * Loads the code of a page and of its stores, in parallel with the start of the common stores.
 * Ignores failures: the code is requested again where it is used, and a failure reported there.
 */
export const fetchCode = (page: Page) =>
  Promise.allSettled([
    ...(screenKeys[page.screenKey ?? ""] ?? []).map(({ name }) => stores[name]?.load?.()),
    loadPage(page),
  ]);
