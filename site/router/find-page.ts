import { matchPath, pathPattern } from "vornix/foundation/path-pattern";
import type { Page, Place, Redirect, Routes } from "../routes/route";

export interface Found extends Place {
  page: Page;
}

interface Entry {
  path: string;
  route: Page | Redirect;
}

const lengthOfFixedText = (path: string) => path.replace(/\{[^}]+\}/g, "").length;

/** Sorts paths with more fixed text first, so that the most specific match wins. */
export const sortPages = (tables: readonly Routes[]): Entry[] =>
  tables
    .flatMap((table) => Object.entries(table))
    .map(([path, route]) => ({ path, route, fixed: lengthOfFixedText(path) }))
    .sort((a, b) => b.fixed - a.fixed);

/** Returns the page of an address, or the path of a redirect, or null if there is neither. */
export function findPage(entries: readonly Entry[], address: URL): Found | string | null {
  const asked = address.pathname.replace(/(.)\/+$/, "$1");
  for (const { path, route } of entries) {
    // Skips most paths without building their pattern.
    if (!asked.startsWith(path.split("{")[0])) continue;
    const params = matchPath(pathPattern(path), asked);
    if (!params) continue;
    const place = { params, query: Object.fromEntries(address.searchParams) };
    if ("to" in route) return route.to(place);
    return route.options.redirectTo?.(place) || { ...place, page: route };
  }
  return null;
}
