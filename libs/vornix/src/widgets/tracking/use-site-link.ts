import { useOptionalStore } from "vornix/core/use-store";
import { useIsPhoneApp } from "../hooks/use-is-phone-app";
import { useFollowLink } from "./use-follow-link";

interface Options {
  /** The link's name in the site's analytics. */
  dataLinkInfo?: string;
  /** On the site, called before navigating. In the app, called instead of navigating. */
  onPress?: () => void;
  /** Replaces `onPress` in the app. */
  inApp?: () => void;
}

/** React Native for the web accepts a CSS class only as a compiled style. */
const tracked = { $$css: true, trackContent: "trackContent" } as object;

/**
 * Returns the props that make a button open a path. On the site, the button becomes a link:
 *
 *     <Button {...useSiteLink("/menu")}>Explore Menu</Button>
 */
export function useSiteLink(path: string, { dataLinkInfo, inApp, onPress }: Options = {}) {
  const store = useOptionalStore();
  const follow = useFollowLink(path);
  if (useIsPhoneApp()) {
    return { onPress: inApp ?? onPress ?? (() => store?.platformUtil.navigateToRoute(path)) };
  }
  return {
    dataSet: { linkInfo: dataLinkInfo },
    href: path,
    style: dataLinkInfo ? tracked : undefined,
    onPress(event: unknown) {
      onPress?.();
      follow(event as Parameters<typeof follow>[0]);
    },
  };
}
