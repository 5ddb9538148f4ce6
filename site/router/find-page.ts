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

/** Of two paths that fit an address, the one that says more of it is meant, and comes first. */
export const sortPages = (tables: readonly Routes[]): Entry[] =>
  tables
    .flatMap((table) => Object.entries(table))
    .map(([path, route]) => ({ path, route, fixed: lengthOfFixedText(path) }))
    .sort((a, b) => b.fixed - a.fixed);

/** The page that an address stands for, or the path to go to instead; null where there is none. */
export function findPage(entries: readonly Entry[], address: URL): Found | string | null {
  const asked = address.pathname.replace(/(.)\/+$/, "$1");
  for (const { path, route } of entries) {
    // Most differ from the beginning on, and need no pattern.
    if (!asked.startsWith(path.split("{")[0])) continue;
    const params = matchPath(pathPattern(path), asked);
    if (!params) continue;
    const place = { params, query: Object.fromEntries(address.searchParams) };
    if ("to" in route) return route.to(place);
    return route.options.leadsOn?.(place) || { ...place, page: route };
  }
  return null;
}
