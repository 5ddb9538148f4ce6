import type { Context } from "react";
import { SiteForms } from "vornix/features/menu/item-page/choices/site-forms";

/** What web pages hand on to the sheets and popovers that they open. */
export const carriedContexts = [SiteForms] as unknown as Context<never>[];
