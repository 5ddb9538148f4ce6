import { DomUtils, parseDocument } from "htmlparser2";

/** Gives the first nodes of a formatted text a font size each, where they are elements. */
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
