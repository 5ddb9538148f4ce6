import { DomUtils, parseDocument } from "htmlparser2";

/**
 * Sets the font sizes of the first nodes of an HTML text. Nodes that aren't elements stay
 * unchanged.
 */
export function enlargeHeading(html: string, sizes: string[]): string {
  const document = parseDocument(html);
  for (const [index, size] of sizes.entries()) {
    const node = document.children[index];
    if (!node || !("attribs" in node)) continue;
    const style = node.attribs.style?.trim() ?? "";
    const separator = style && !style.endsWith(";") ? ";" : "";
    node.attribs.style = `${style}${separator} font-size: ${size};`.trim();
  }
  return DomUtils.getOuterHTML(document);
}
