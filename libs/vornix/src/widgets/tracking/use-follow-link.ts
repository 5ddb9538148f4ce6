import { useRouter } from "../hooks/use-router";

export interface LinkPress {
  metaKey: boolean;
  ctrlKey: boolean;
  shiftKey: boolean;
  defaultPrevented: boolean;
  preventDefault: () => void;
}

/** True if the pressed keys make the browser open a link in another tab or window. */
export const wantsOtherTab = (event: LinkPress) => event.metaKey || event.ctrlKey || event.shiftKey;

/** Returns a link's press handler, which can open the site's pages without a reload. */
export function useFollowLink(href?: string, target?: string) {
  const follow = useFollow();
  return (event: LinkPress) => follow(event, href, target);
}

/** Like `useFollowLink`, for links whose address is known only when they are pressed. */
export function useFollow() {
  const router = useRouter();
  return (event: LinkPress, href = "", target = "") => {
    if (target || wantsOtherTab(event) || !href.startsWith("/") || event.defaultPrevented) return;
    event.preventDefault();
    router.push(href);
  };
}
