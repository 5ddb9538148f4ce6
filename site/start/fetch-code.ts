import { screenKeys } from "vornix/core/screen-keys";
import { loadPage } from "../frame/page-view";
import type { Page } from "../routes/route";
import { stores } from "../stores";

/**
 * Brings the code of a page and of its stores. These are made after the first ones, but their code
 * needn't wait for that. Whoever needs what doesn't come asks again, and says so.
 */
export const fetchCode = (page: Page) =>
  Promise.allSettled([
    ...(screenKeys[page.screenKey ?? ""] ?? []).map(({ name }) => stores[name]?.load?.()),
    loadPage(page),
  ]);
