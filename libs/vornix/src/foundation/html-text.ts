import { Parser } from "htmlparser2";

/** The text of an HTML fragment, or the fragment itself when it holds none. */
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
