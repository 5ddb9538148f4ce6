import { type ComponentType, use } from "react";
import type { Found } from "../router/find-page";
import type { Page } from "../routes/route";
import { router } from "../start/current-site";

const loads = new Map<Page, Promise<ComponentType<object>>>();

/** The code of a page, which stays once it has come. */
export function loadPage(page: Page) {
  const known = loads.get(page);
  if (known) return known;
  const loading = page.load();
  loads.set(page, loading);
  loading.catch(() => loads.delete(page));
  return loading;
}

export function PageView({ place }: { place: Found }) {
  const Page = use(loadPage(place.page));
  return <Page {...place.page.options.props?.(place, router.push)} />;
}
