import DOMPurify from "dompurify";
import { type MouseEvent, useLayoutEffect, useRef } from "react";
import { useFollow } from "vornix/widgets/tracking/use-follow-link";
import { useBrandLook } from "./use-brand-look";

/** Matches the whitespace between two lines of HTML. Other whitespace may separate two words. */
const isLayout = /^\s*\n\s*$/;

/** Parses HTML into sanitized elements. */
function elementsOf(html: string) {
  const elements =
    DOMPurify.sanitize(html, { ADD_ATTR: ["target"], RETURN_DOM_FRAGMENT: true }) ??
    new DocumentFragment();
  const walker = document.createTreeWalker(elements, NodeFilter.SHOW_TEXT);
  const texts: Text[] = [];
  while (walker.nextNode()) texts.push(walker.currentNode as Text);
  for (const text of texts) if (isLayout.test(text.data)) text.remove();
  return elements;
}

/**
 * Renders a text from the server. React doesn't manage its elements, so the shared script can
 * change them.
 */
export function Fragment({ html }: { html: string }) {
  const box = useRef<HTMLDivElement>(null);
  const follow = useFollow();
  useLayoutEffect(() => box.current?.replaceChildren(elementsOf(html)), [html]);
  const onClick = (event: MouseEvent) => {
    const link = (event.target as Element).closest("a");
    if (link) follow(event, link.getAttribute("href") ?? "", link.target);
  };
  // biome-ignore lint/a11y/noStaticElementInteractions: the links inside are what is pressed
  // biome-ignore lint/a11y/useKeyWithClickEvents: keys press links by themselves
  return <div className="pd-fragment" onClick={onClick} ref={box} style={useBrandLook()} />;
}
