import { DomUtils, parseDocument } from "htmlparser2";

/**
 * The plain text of an item's description. Its editors write HTML of up to two blocks: the first
 * may be a style sheet, and where the second has parts, its second part is the text.
 */
export function describeItem(html: string | null | undefined): string {
  if (!html || html === "null") return "";
  // Most menus hold plain texts, and a parser costs more than all the rest.
  if (!/[<&]/.test(html)) return html;
  const blocks = parseDocument(html).children;
  const [first, second] = blocks;
  const [start, end] = [first, second].map(textOf);
  if (!start) return readable(DomUtils.textContent(blocks));
  const part = second && "children" in second ? textOf(second.children[1]) : "";
  return readable(part || (start.includes("{") ? end : start + end));
}

const textOf = (node: Parameters<typeof DomUtils.textContent>[0] | undefined) =>
  node ? DomUtils.textContent(node) : "";

const readable = (text: string) => (text === "null" ? "" : text.replaceAll("\u00a0", " "));
