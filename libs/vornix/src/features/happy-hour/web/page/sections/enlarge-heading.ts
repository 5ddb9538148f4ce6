/**
 * Sets the font sizes of the first nodes of an HTML text. Nodes that aren't elements stay
 * unchanged.
 */
export function enlargeHeading(html: string, sizes: string[]): string {
  const template = document.createElement("template");
  template.innerHTML = html;
  for (const [index, size] of sizes.entries()) {
    const node = template.content.childNodes[index];
    if (!(node instanceof Element)) continue;
    const style = node.getAttribute("style")?.trim() ?? "";
    const separator = style && !style.endsWith(";") ? ";" : "";
    node.setAttribute("style", `${style}${separator} font-size: ${size};`.trim());
  }
  return template.innerHTML;
}
