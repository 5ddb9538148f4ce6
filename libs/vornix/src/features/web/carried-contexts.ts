import type { Context } from "react";
import { SiteComponents } from "vornix/features/menu/item-page/choices/site-components";

/** The contexts that web pages pass on to their sheets and popovers. */
export const carriedContexts = [SiteComponents] as unknown as Context<never>[];
