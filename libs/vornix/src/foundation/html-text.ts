import { Parser } from "htmlparser2";

/** Returns the text of an HTML fragment, or the fragment itself if it has no text. */
export function parseHTMLInnerText<T extends string | null | undefined>(html: T): T | string {
  if (!html) return html;
  let text = "";
  const parser = new Parser({
    ontext: (piece) => {
      text += piece;
    },
  });
  parser.end(html);
  return text || html;
}
