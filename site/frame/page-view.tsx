import { type ComponentType, type ReactNode, use, useEffect, useState } from "react";
import { useOptionalStore } from "vornix/core/use-store";
import type { Found } from "../router/find-page";
import type { Page } from "../routes/route";
import { router } from "../start/current-router";
import { loadPart } from "../start/load-part";
import type { PrefetchedData } from "../start/prefetch";

export const loadPage = (page: Page) => loadPart(page.load);

interface WaitingProps {
  known: PrefetchedData;
  load: () => Promise<ComponentType<PrefetchedData>>;
}

/** The page's shell, shown while the page loads. */
export function Waiting({ known, load }: WaitingProps) {
  const Loaded = use(loadPart(load));
  return <Loaded {...known} />;
}

interface PageViewProps {
  place: Found;
  waiting?: ReactNode;
}

export function PageView({ place, waiting }: PageViewProps) {
  const Page = use(loadPage(place.page));
  const { begin, props } = place.page.options;
  // Keeps the first address, because `begin` runs once for each mount.
  const [beginning] = useState(place);
  const root = useOptionalStore();
  useEffect(() => {
    if (root) void begin?.(root, beginning);
  }, [begin, beginning, root]);
  return <Page {...props?.(place, router.push)} {...(waiting ? { waiting } : {})} />;
}
