import { useRouter } from "../hooks/use-router";

export interface LinkPress {
  metaKey: boolean;
  ctrlKey: boolean;
  shiftKey: boolean;
  defaultPrevented: boolean;
  preventDefault: () => void;
}

/** The browser opens the link by itself then. */
export const wantsOtherTab = (event: LinkPress) => event.metaKey || event.ctrlKey || event.shiftKey;

/**
 * Gives what a press on a link does: the web site's router follows a path without loading the page
 * anew. Other addresses, and what the guest wants in another tab, are left to the browser.
 */
export function useFollowLink(href?: string, target?: string) {
  const follow = useFollow();
  return (event: LinkPress) => follow(event, href, target);
}

/** The same for links that only the press itself makes known. */
export function useFollow() {
  const router = useRouter();
  return (event: LinkPress, href = "", target = "") => {
    if (target || wantsOtherTab(event) || !href.startsWith("/") || event.defaultPrevented) return;
    event.preventDefault();
    router.push(href);
  };
}
