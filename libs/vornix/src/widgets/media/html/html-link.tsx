import { cloneElement, type ReactElement } from "react";
import type { TextProps } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "../../hooks/use-is-phone-app";
import { WebLink } from "../../tracking/web-link";

/** Nothing else runs that came as a text. */
const opens = /^(\/|https?:|mailto:|tel:|sms:)/i;

interface HtmlLinkProps {
  href?: string;
  target?: string;
  openLink: (address: string) => void;
  children: ReactElement<TextProps>;
}

/** A link in a formatted text: the app hands it to the browser, and the web site follows it. */
export function HtmlLink({ href = "", target, openLink, children: words }: HtmlLinkProps) {
  const isApp = useIsPhoneApp();
  if (!opens.test(href)) return words;
  if (isApp) return cloneElement(words, { onPress: () => openLink(href) });
  return (
    <WebLink href={href} target={target}>
      {words}
    </WebLink>
  );
}
