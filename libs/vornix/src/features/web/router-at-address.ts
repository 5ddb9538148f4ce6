import type { Router } from "vornix/widgets/hooks/use-router";

/** A server that draws a page has no address bar. */
const place = (): Pick<Location, "pathname" | "search"> =>
  globalThis.location ?? { pathname: "", search: "" };

/**
 * A router at the browser's address, which pages may write themselves, without a move. Each visit
 * gets one of its own, so that whoever reads the address is drawn anew.
 */
export const routerAtAddress = (
  { push, replace, back }: Pick<Router, "push" | "replace" | "back">,
  _visit: unknown,
): Router => ({
  push,
  replace,
  back,
  get asPath() {
    const { pathname, search } = place();
    return pathname + search;
  },
  get pathname() {
    return place().pathname;
  },
  get query() {
    return Object.fromEntries(new URLSearchParams(place().search));
  },
});
