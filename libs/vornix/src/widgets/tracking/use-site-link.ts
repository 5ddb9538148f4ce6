import { useOptionalStore } from "vornix/core/use-store";
import { useIsPhoneApp } from "../hooks/use-is-phone-app";
import { useFollowLink } from "./use-follow-link";

interface Options {
  /** Names the link on the site. */
  dataLinkInfo?: string;
  /** In the app it goes in place of the path; on the site it goes before. */
  onPress?: () => void;
  /** The same, but the site knows the path alone. */
  inApp?: () => void;
}

/** Marks the site's links for its analytics. A class can be given only as a compiled style. */
const tracked = { $$css: true, trackContent: "trackContent" } as object;

/**
 * Makes a button lead to a path, which is a link on the site:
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
