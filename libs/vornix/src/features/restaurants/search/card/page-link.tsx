import type { PressableProps } from "vornix/ui/elements/create-pressable";
import { Pressable } from "vornix/ui/elements/pressable";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { type LinkPress, wantsOtherTab } from "vornix/widgets/tracking/use-follow-link";

interface PageLinkProps extends Omit<PressableProps, "href" | "onPress"> {
  /** The page's path on the site. */
  path?: string;
  /** Opens the page. */
  onPress?: () => void;
}

export function PageLink({ path, onPress, ...props }: PageLinkProps) {
  const href = useIsPhoneApp() ? undefined : path;
  function open(event: unknown) {
    const press = event as LinkPress;
    if (href && wantsOtherTab(press)) return;
    if (href) press.preventDefault();
    onPress?.();
  }
  return <Pressable {...props} href={href} onPress={open} />;
}
