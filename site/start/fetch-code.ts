import { screenKeys } from "vornix/core/screen-keys";
import { loadPage } from "../frame/page-view";
import type { Page } from "../routes/route";
import { stores } from "../stores";

/**
 * Loads the code of a page and of its stores early. Failures are handled where the code is used.
 */
export const fetchCode = (page: Page) =>
  Promise.allSettled([
    ...(screenKeys[page.screenKey ?? ""] ?? []).map(({ name }) => stores[name]?.load?.()),
    loadPage(page),
  ]);
