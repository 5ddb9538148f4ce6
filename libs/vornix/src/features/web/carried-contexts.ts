import type { Context } from "react";
import { SiteForms } from "vornix/features/menu/item-page/choices/site-forms";

/** The contexts that web pages pass on to their sheets and popovers. */
export const carriedContexts = [SiteForms] as unknown as Context<never>[];
