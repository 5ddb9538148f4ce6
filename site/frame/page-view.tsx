import { type ComponentType, use, useEffect, useState } from "react";
import { useOptionalStore } from "vornix/core/use-store";
import type { Found } from "../router/find-page";
import type { Page } from "../routes/route";
import { router } from "../start/current-router";
import { coming } from "./coming";

const loads = new Map<Page, Promise<ComponentType<object>>>();

/**
 * The code of a page, asked for once more when it doesn't come. A failure stays until the site is
 * loaded again: React, which reads it here at each drawing, would else wait for ever new loads.
 */
export function loadPage(page: Page) {
  const known = loads.get(page);
  if (known) return known;
  const loading = coming(page.load().catch(() => page.load()));
  loads.set(page, loading);
  return loading;
}

export function PageView({ place }: { place: Found }) {
  const Page = use(loadPage(place.page));
  const { begin, props } = place.page.options;
  // Each move mounts its page anew; a change of the address alone begins nothing.
  const [beginning] = useState(place);
  const root = useOptionalStore();
  useEffect(() => {
    if (root) void begin?.(root, beginning);
  }, [begin, beginning, root]);
  return <Page {...props?.(place, router.push)} />;
}
