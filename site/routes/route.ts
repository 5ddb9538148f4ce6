import type { ComponentType } from "react";
import type { Root } from "vornix/core/root";
import type { HeaderProps } from "vornix/features/header/web/header-props";
import type { Known } from "../start/prefetch";

/** Where in the site the guest is, as its address says. */
export interface Place {
  /** What stands for the placeholders of the route's path. */
  params: Record<string, string>;
  query: Record<string, string | undefined>;
}

interface Options<Props> {
  /** What the browser calls the page, before the brand's name. */
  title: string | ((place: Place) => string);
  /** What the page gets of its address; `go` opens another path. */
  props?: (place: Place, go: (path: string) => void) => Props;
  /** Loads what the stores don't by themselves, each time the page opens. */
  begin?: (root: Root, place: Place) => unknown;
  /** Leads on to another path, for addresses that don't mean the page itself. */
  leadsOn?: (place: Place) => string | false;
  /** The page stands before the stores are there, and goes on standing when they come. */
  needsNoStores?: boolean;
  /**
   * Stands there until the stores have come, and goes by what the services have told already. The
   * page gets it as `waiting`, for as long as it loads what it is about.
   */
  loadShell?: () => Promise<ComponentType<Known>>;
  /** A query with this name means something else than what stands there meanwhile for others. */
  skipShellFor?: string;
  /**
   * Asks the services for what it shows beyond what every page asks, and shows the largest picture.
   * The site's other code leaves the way to it.
   */
  ask?: (place: Place) => Promise<Partial<Known> | undefined>;
  /** Which header stands above the page; without flags, the common one. */
  header?: HeaderProps;
  /** The query names a step of the page, which stays while the guest goes from one to another. */
  hasSteps?: boolean;
  /** Every way out of the page, back included, loads the next one with new stores. */
  endsVisit?: boolean;
}

/** A page that needs properties has to be told where they come from. */
type OptionsFor<Props> = object extends Props
  ? Options<Props>
  : Options<Props> & Required<Pick<Options<Props>, "props">>;

export interface Page {
  /** The key of `core/screen-keys.ts` by which the page's stores are made. */
  screenKey?: string;
  load(): Promise<ComponentType<object>>;
  options: Options<object>;
}

/** Leads to another path instead of drawing a page. */
export interface Redirect {
  to: (place: Place) => string;
}

/** Pages by path: `{name}` stands for one segment, or a part of one, and `{name...}` for several. */
export type Routes = Record<`/${string}`, Page | Redirect>;

/**
 * A page of the site. Its code loads when the guest goes there.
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
