/*
 * Makes already rendered words pressable if their address passes the check, and otherwise returns
 * them unchanged.
 */
import { cloneElement, type ReactElement } from "react";
import { isSafeToOpen } from "vornix/foundation/links";
import type { TextProps } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "../../hooks/use-is-phone-app";
import { WebLink } from "../../tracking/web-link";

interface HtmlLinkProps {
  href?: string;
  target?: string;
  openLink: (address: string) => void;
  children: ReactElement<TextProps>;
}

/** A link in formatted text. Renders only the text if the address is unsafe. */
export function HtmlLink({ href = "", target, openLink, children: words }: HtmlLinkProps) {
  const isApp = useIsPhoneApp();
  if (!isSafeToOpen(href)) return words;
  // Cloning puts the press handler on the text itself, so no extra element comes between these
  // words and the line of text around them.
  if (isApp) return cloneElement(words, { onPress: () => openLink(href) });
  return (
    <WebLink href={href} target={target}>
      {words}
    </WebLink>
  );
}
