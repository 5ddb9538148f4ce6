import type { Router } from "vornix/widgets/hooks/use-router";

/** While pages are prerendered on a server, there is no `location`. */
const place = (): Pick<Location, "pathname" | "search"> =>
  globalThis.location ?? { pathname: "", search: "" };

/**
 * Creates a router that reads the browser's current address. Create a new router for each visit, so
 * that the components that use it render again.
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
