import type { ComponentType } from "react";
import type { Root } from "vornix/core/root";
import type { HeaderProps } from "vornix/features/header/web/header-props";
import type { PrefetchedData } from "../start/prefetch";

export interface Place {
  /** The values of the placeholders in the route's path. */
  params: Record<string, string>;
  query: Record<string, string | undefined>;
}

interface Options<Props> {
  /** The document's title, without the brand's name. */
  title: string | ((place: Place) => string);
  /** Returns the page's props for its address. `go` opens another path. */
  props?: (place: Place, go: (path: string) => void) => Props;
  /** Called once for each mount of the page. */
  begin?: (root: Root, place: Place) => unknown;
  /** Returns the path to redirect to, or false to show the page. */
  redirectTo?: (place: Place) => string | false;
  /** The page renders before the stores have loaded, and stays mounted when they have. */
  needsNoStores?: boolean;
  /**
   * Loads the component that is shown until the stores are ready. Its props are the prefetched
   * data. The page also gets the rendered component as its prop `waiting`, and can show it while
   * its own data loads.
   */
  loadShell?: () => Promise<ComponentType<PrefetchedData>>;
  /** With this query parameter the shell isn't shown, because the page starts differently. */
  skipShellFor?: string;
  /** Prefetches the page's own data. The rest of the site's code waits for it, 300 ms at most. */
  prefetch?: (place: Place) => Promise<Partial<PrefetchedData> | undefined>;
  /** Flags that choose or adapt the page's header. Without flags, it is the common one. */
  header?: HeaderProps;
  /** Moves between the page's steps change only the query, and don't remount the page. */
  hasSteps?: boolean;
  /** Moves from this page load a new document, with new stores. */
  endsVisit?: boolean;
}

/** Requires `props` if the page has required props. */
type OptionsFor<Props> = object extends Props
  ? Options<Props>
  : Options<Props> & Required<Pick<Options<Props>, "props">>;

export interface Page {
  /** The key in `core/screen-keys.ts` that lists the page's stores. */
  screenKey?: string;
  load(): Promise<ComponentType<object>>;
  options: Options<object>;
}

export interface Redirect {
  to: (place: Place) => string;
}

/** Routes by path. `{name}` matches one segment or a part of one, and `{name...}` one or more. */
export type Routes = Record<`/${string}`, Page | Redirect>;

/**
 * Defines a page. Its code loads when the page opens.
 *
 *     "/customer-service/order-status": page(
 *       "OrderStatus",
 *       async () => (await import("vornix/features/…/order-tracking")).OrderTracking,
 *       {
 *         title: "Order Status",
 *         props: ({ query }, go) => ({ tkn: query.tkn ?? "", onPayNow: () => go("/pay") }),
 *       },
 *     ),
 */
export const page = <Props extends object>(
  screenKey: string | undefined,
  load: () => Promise<ComponentType<Props>>,
  options: OptionsFor<Props>,
): Page => ({ screenKey, load, options }) as unknown as Page;
