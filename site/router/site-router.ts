import { features } from "../routes/features";
import { type Found, findPage, sortPages } from "./find-page";
import { forgetPlace, keepPlace, returnToPlace } from "./keep-place";

/** All addresses of the site. */
export const pages = sortPages(features.map(({ routes }) => routes));

export interface Visit {
  /** Null where no page has the address. */
  found: Found | null;
  /** Counts the moves, so that each one mounts its page anew. */
  move: number;
}

interface Target {
  address: URL;
  found: Found | null;
}

/** Some routes only lead on to others. */
function resolve(path: string): Target {
  const address = new URL(path, location.href);
  const found = address.origin === location.origin ? findPage(pages, address) : null;
  return typeof found === "string" ? resolve(found) : { address, found };
}

/** Where the guest came from; empty for who has come by a code, a message or the address itself. */
export const previousPage = (): string => history.state?.from ?? document.referrer;

/** How many entries lie before this one, by which the way back is told from the way forward. */
const depthOf = (): number => history.state?.depth ?? 0;

/**
 * An entry of the browser's history names its address, which the menu's store reads there, and the
 * page before it, which the browser itself forgets with a move or a reload.
 */
const entryOf = ({ pathname, search }: URL, from = previousPage(), depth = depthOf()) => ({
  url: pathname + search,
  from,
  depth,
});

/** Whether the guest is at the entry of what covers the page, or has covered it until they closed that. */
const isCover = () => Boolean(history.state?.isCover);

/**
 * Moves guests through the site. Pages that share a screen key share their stores, so a move among
 * them stays in the document. Every other move loads the next page, with stores of its own.
 */
export class SiteRouter {
  visit: Visit;
  /** Closes what covers the page. */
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
    // A page out of the browser's memory would still be busy with what the guest left it for.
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

  /** Within one page this changes the address only; nothing is mounted anew. */
  readonly replace = (path: string) => {
    const target = resolve(path);
    if (!this.isNear(target)) return location.replace(target.address);
    history.replaceState(entryOf(target.address), "", target.address);
    const isSamePage = target.found.page === this.visit.found?.page;
    this.show(target.found, this.visit.move + (isSamePage ? 0 : 1));
    // Another step than the one that the guest had scrolled.
    if (target.found.page.options.hasSteps) returnToPlace();
  };

  /** Before a page that a scanned code or a link in a message has opened there may be none. */
  readonly back = () =>
    previousPage() && history.length > 1 ? history.back() : this.push("/home");

  /**
   * What covers the page gets an entry of its own in the browser's history, so that the way back
   * closes it. Another cover takes over the entry. Answers how to end this.
   */
  readonly cover = (uncover: () => void) => {
    const { state } = history;
    const address = location.href;
    this.uncover = () => {
      // The page beneath may have moved on since its own entry was left.
      history.replaceState({ ...state, depth: depthOf(), isCover: false }, "", address);
      uncover();
    };
    if (!isCover()) history.pushState({ ...state, depth: depthOf() + 1, isCover: true }, "");
    this.arrive();
    return () => {
      this.uncover = null;
    };
  };

  private readonly comeBack = () => {
    const hasLeftCover = this.isAtCover && !isCover() && depthOf() < this.depth;
    this.arrive();
    if (hasLeftCover) {
      // A cover that is closed already is no place to stop at.
      if (this.uncover) this.uncover();
      else history.back();
      return;
    }
    const target = resolve(location.href);
    if (!this.isNear(target)) {
      // What led to the end of a visit begins anew.
      if (this.visit.found?.page.options.endsVisit) forgetPlace();
      return location.reload();
    }
    this.show(target.found);
    returnToPlace();
  };

  /** At another entry of the history. */
  private arrive() {
    this.isAtCover = isCover();
    this.depth = depthOf();
  }

  /** Whether the guest can go there with the stores that are there. */
  private isNear(target: Target): target is Target & { found: Found } {
    const { page } = this.visit.found ?? {};
    if (!page?.screenKey || page.options.endsVisit) return false;
    return target.found?.page.screenKey === page.screenKey;
  }

  /** Each move mounts its page anew, except from one step of a page to another. */
  private countMove({ page }: Found) {
    const isStep = page.options.hasSteps && page === this.visit.found?.page;
    return this.visit.move + (isStep ? 0 : 1);
  }

  private show(found: Found, move = this.countMove(found)) {
    this.arrive();
    this.visit = { found, move };
    for (const listener of this.listeners) listener();
  }
}
