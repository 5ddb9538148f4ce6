import { DomUtils, parseDocument } from "htmlparser2";

/**
 * Extracts plain text from a dish's description. From HTML, usually takes only text of the first
 * two elements, and leaves out a style sheet.
 */
export function describeItem(html: string | null | undefined): string {
  if (!html || html === "null") return "";
  // Plain text doesn't need the slow HTML parser.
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
