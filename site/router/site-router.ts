import { features } from "../routes/features";
import { type Found, findPage, sortPages } from "./find-page";
import { forgetPlace, keepPlace, returnToPlace } from "./keep-place";

/** All routes of the site. */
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

/** The previous page's address. Empty if the guest scanned a code or typed the address. */
export const previousPage = (): string => history.state?.from ?? document.referrer;

/** The index of the current history entry, which tells a move back from a move forward. */
const depthOf = (): number => history.state?.depth ?? 0;

/**
 * The state of a history entry: its address, which the menu's store reads, and the previous page's,
 * because `document.referrer` doesn't change with moves inside the document.
 */
const entryOf = ({ pathname, search }: URL, from = previousPage(), depth = depthOf()) => ({
  url: pathname + search,
  from,
  depth,
});

/** Whether the current history entry belongs to an overlay, open or already closed. */
const isCover = () => Boolean(history.state?.isCover);

/**
 * The site's router. Pages with the same screen key share their stores, so a move between them stays
 * in the document. Every other move loads a new document, with new stores.
 */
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
    // A page from the back/forward cache would still be busy with the action that left it.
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

  /** Doesn't remount the page if only its address changes. */
  readonly replace = (path: string) => {
    const target = resolve(path);
    if (!this.isNear(target)) return location.replace(target.address);
    history.replaceState(entryOf(target.address), "", target.address);
    const isSamePage = target.found.page === this.visit.found?.page;
    this.show(target.found, this.visit.move + (isSamePage ? 0 : 1));
    // The scroll position belongs to the previous step.
    if (target.found.page.options.hasSteps) returnToPlace();
  };

  /** Opens the home page if there is no previous page, as after scanning a code. */
  readonly back = () =>
    previousPage() && history.length > 1 ? history.back() : this.push("/home");

  /**
   * Adds a history entry for an overlay, so that the browser's back button closes it. The next
   * overlay reuses the entry. Returns a cleanup function.
   */
  readonly cover = (uncover: () => void) => {
    const { state } = history;
    const address = location.href;
    this.uncover = () => {
      // The page may have changed its address since this entry was left.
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
      // Closes the overlay or, if it is already closed, skips its history entry.
      if (this.uncover) this.uncover();
      else history.back();
      return;
    }
    const target = resolve(location.href);
    if (!this.isNear(target)) {
      // After an order or a request is complete, the pages before it start from the top.
      if (this.visit.found?.page.options.endsVisit) forgetPlace();
      return location.reload();
    }
    this.show(target.found);
    returnToPlace();
  };

  /** Notes the current history entry. */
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

  /** Every move remounts the page, except between two steps of one page. */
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
