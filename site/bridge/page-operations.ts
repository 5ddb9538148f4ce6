import type { WebOnly } from "vornix/core/platform-util";
import { previousPage } from "../router/site-router";
import { loadScript } from "./load-script";

type ScrollTarget = Element | { current?: Element | null } | null | undefined;

const elementOf = (target: unknown) => {
  const known = target as ScrollTarget;
  return known instanceof Element ? known : (known?.current ?? null);
};

/** Changes the query without the router, so the page isn't rendered again. */
function writeQuery(change: (query: URLSearchParams) => void) {
  const address = new URL(location.href);
  change(address.searchParams);
  const url = address.pathname + address.search;
  history.replaceState({ ...history.state, url }, "", address);
}

/** The operations of the platform bridge that have an effect only on web pages. */
export const pageOperations: WebOnly = {
  scrollToPosition(top, callback) {
    scrollTo({ top, behavior: "smooth" });
    if (callback) addEventListener("scrollend", callback, { once: true });
  },
  async scrollToElement(target, topOffset = 0) {
    const element = elementOf(target);
    if (!element) return;
    const top = element.getBoundingClientRect().top + scrollY - topOffset;
    scrollTo({ top, behavior: "smooth" });
  },
  loadScript,
  addUrlParam: (name, value) => writeQuery((query) => query.set(name, value)),
  removeUrlParam: (name) => writeQuery((query) => query.delete(name)),
  refreshPage: () => location.reload(),
  getHostName: () => location.hostname,
  getHostProtocol: () => location.protocol.replace(":", ""),
  getPreviousURL: previousPage,
  getDeviceType: () => (innerWidth < 768 ? "mobile" : "desktop"),
  getiOSversion: () => /OS (\d+)[\d_]* like Mac OS X/.exec(navigator.userAgent)?.[1] ?? null,
  print: () => window.print(),
};
