import { features } from "../routes/features";
import { type Found, findPage, sortPages } from "./find-page";
import { forgetPlace, keepPlace, returnToPlace } from "./keep-place";

export const pages = sortPages(features.map(({ routes }) => routes));

export interface Visit {
  /** Null if no page has the address. */
  found: Found | null;
  /** Changes with each move that remounts the page. */
  move: number;
}

interface Target {
  address: URL;
  found: Found | null;
}

/** Finds the page of a path, and follows redirects. */
function resolve(path: string): Target {
  const address = new URL(path, location.href);
  const found = address.origin === location.origin ? findPage(pages, address) : null;
  return typeof found === "string" ? resolve(found) : { address, found };
}

/** The previous page's address, or an empty string. */
export const previousPage = (): string => history.state?.from ?? document.referrer;

/** Rises with each entry that the router adds, which tells a move back from a move forward. */
const depthOf = (): number => history.state?.depth ?? 0;

/**
 * The menu's store reads `url`. `from` replaces `document.referrer`, which doesn't change with
 * moves inside the document.
 */
const entryOf = ({ pathname, search }: URL, from = previousPage(), depth = depthOf()) => ({
  url: pathname + search,
  from,
  depth,
});

/** Whether the current history entry belongs to an overlay, open or already closed. */
const isCover = () => Boolean(history.state?.isCover);

/** The site's router. If the next page can't use the current stores, it opens in a new document. */
export class SiteRouter {
  visit: Visit;
  /** Closes the open overlay. */
  private uncover: (() => void) | null = null;
  private isAtCover = isCover();
  private depth = depthOf();
  private readonly listeners = new Set<() => void>();

  constructor() {
    const { address, found } = resolve(location.href);
    history.replaceState({ ...history.state, ...entryOf(address) }, "", address);
    this.visit = { found, move: 0 };
    returnToPlace();
    addEventListener("popstate", this.comeBack);
    // A page from the back/forward cache may still be busy with the action that left it.
    addEventListener("pageshow", ({ persisted }) => persisted && location.reload());
  }

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  readonly push = (path: string) => {
    keepPlace();
    const target = resolve(path);
    if (!this.isNear(target)) return location.assign(target.address);
    history.pushState(entryOf(target.address, location.href, depthOf() + 1), "", target.address);
    this.show(target.found);
    returnToPlace();
  };

  readonly replace = (path: string) => {
    const target = resolve(path);
    if (!this.isNear(target)) return location.replace(target.address);
    history.replaceState(entryOf(target.address), "", target.address);
    // Doesn't remount the page if the new address belongs to it, too.
    const isSamePage = target.found.page === this.visit.found?.page;
    this.show(target.found, this.visit.move + (isSamePage ? 0 : 1));
    // Each step starts at the top.
    if (target.found.page.options.hasSteps) returnToPlace();
  };

  /** Opens the home page if there is no previous page. */
  readonly back = () =>
    previousPage() && history.length > 1 ? history.back() : this.push("/home");

  /**
   * Gives an overlay a history entry, so that the browser's back button closes it. Returns a
   * cleanup function.
   */
  readonly cover = (uncover: () => void) => {
    const { state } = history;
    const address = location.href;
    this.uncover = () => {
      // The page may have changed its address since it left this history entry.
      history.replaceState({ ...state, depth: depthOf(), isCover: false }, "", address);
      uncover();
    };
    if (!isCover()) history.pushState({ ...state, depth: depthOf() + 1, isCover: true }, "");
    this.noteEntry();
    return () => {
      this.uncover = null;
    };
  };

  private readonly comeBack = () => {
    const hasLeftCover = this.isAtCover && !isCover() && depthOf() < this.depth;
    this.noteEntry();
    if (hasLeftCover) {
      // The overlay's entry showed this page, too. If the overlay is already closed, goes back once
      // more.
      if (this.uncover) this.uncover();
      else history.back();
      return;
    }
    const target = resolve(location.href);
    if (!this.isNear(target)) {
      // After a completed order or request, the page before it opens at its top.
      if (this.visit.found?.page.options.endsVisit) forgetPlace();
      return location.reload();
    }
    this.show(target.found);
    returnToPlace();
  };

  private noteEntry() {
    this.isAtCover = isCover();
    this.depth = depthOf();
  }

  /** Whether the target page can use the current stores. */
  private isNear(target: Target): target is Target & { found: Found } {
    const { page } = this.visit.found ?? {};
    if (!page?.screenKey || page.options.endsVisit) return false;
    return target.found?.page.screenKey === page.screenKey;
  }

  /** Moves between the steps of a page don't remount it. */
  private countMove({ page }: Found) {
    const isStep = page.options.hasSteps && page === this.visit.found?.page;
    return this.visit.move + (isStep ? 0 : 1);
  }

  private show(found: Found, move = this.countMove(found)) {
    this.noteEntry();
    this.visit = { found, move };
    for (const listener of this.listeners) listener();
  }
}
