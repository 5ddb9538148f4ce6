import { matchPath, pathPattern } from "vornix/foundation/path-pattern";
import type { Page, Place, Redirect, Routes } from "../routes/route";

export interface Found extends Place {
  page: Page;
}

interface Entry {
  pattern: RegExp;
  route: Page | Redirect;
}

/** Of two paths that fit an address, the one that says more of it is meant. */
const fixedText = (path: string) => path.replace(/\{[^}]+\}/g, "").length;

export const compile = (tables: readonly Routes[]): Entry[] =>
  tables
    .flatMap((table) => Object.entries(table))
    .sort(([a], [b]) => fixedText(b) - fixedText(a))
    .map(([path, route]) => ({ pattern: pathPattern(path), route }));

/** The page that an address stands for, or the path to go to instead; null where there is none. */
export function findPage(entries: readonly Entry[], address: URL): Found | string | null {
  const path = address.pathname.replace(/(.)\/+$/, "$1");
  for (const { pattern, route } of entries) {
    const params = matchPath(pattern, path);
    if (!params) continue;
    const place = { params, query: Object.fromEntries(address.searchParams) };
    if ("to" in route) return route.to(place);
    return route.options.leadsOn?.(place) || { ...place, page: route };
  }
  return null;
}
