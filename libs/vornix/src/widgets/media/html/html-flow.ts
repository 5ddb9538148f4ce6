import type { parseDocument } from "htmlparser2";

type AnyNode = ReturnType<typeof parseDocument>["children"][number];
export type Element = Extract<AnyNode, { attribs: object }>;

const blockTags = new Set([
  "article",
  "blockquote",
  "center",
  "dd",
  "div",
  "dl",
  "dt",
  "footer",
  "h1",
  "h2",
  "h3",
  "h4",
  "h5",
  "h6",
  "header",
  "hr",
  "li",
  "main",
  "ol",
  "p",
  "pre",
  "section",
  "table",
  "tbody",
  "td",
  "tfoot",
  "th",
  "thead",
  "tr",
  "ul",
]);

/** Scripts and style sheets have other node types, so they are left out. */
const isElement = (node: AnyNode): node is Element => node.type === "tag";

const isBlock = (node: AnyNode): boolean =>
  isElement(node) && (blockTags.has(node.name) || node.children.some(isBlock));

/** A part of a line: plain text, or an element with its own parts. */
export type Inline = string | { element: Element; children: Inline[] };

/** A line of text, or a block element. */
export type Flow = { line: Inline[] } | { element: Element };

/** Collapses white space, and drops line breaks that aren't between visible content. */
class LineWriter {
  private isEmpty = true;
  private endsBlank = true;
  private breaks = 0;

  write(nodes: AnyNode[]): Inline[] {
    return nodes.flatMap((node): Inline[] => {
      if (node.type === "text") return this.text(node.data);
      if (!isElement(node)) return [];
      if (node.name === "br") this.breaks += 1;
      if (node.name === "img") return [...this.pendingBreaks(), { element: node, children: [] }];
      const children = this.write(node.children);
      return children.length ? [{ element: node, children }] : [];
    });
  }

  private text(data: string): Inline[] {
    const text = data.replace(/[ \t\r\n\f]+/g, " ");
    const shown = this.endsBlank || this.breaks ? text.replace(/^ /, "") : text;
    if (!shown) return [];
    const before = this.pendingBreaks();
    this.endsBlank = shown.endsWith(" ");
    return [...before, shown];
  }

  /** Returns the line breaks that come before the next visible content. */
  private pendingBreaks(): string[] {
    const breaks = this.isEmpty ? "" : "\n".repeat(this.breaks);
    this.isEmpty = false;
    this.endsBlank = false;
    this.breaks = 0;
    return breaks ? [breaks] : [];
  }
}

/** Splits an element's content into lines and block elements. */
export function toFlow(nodes: AnyNode[]): Flow[] {
  const flow: Flow[] = [];
  let run: AnyNode[] = [];
  const endLine = () => {
    const line = new LineWriter().write(run);
    if (line.length) flow.push({ line });
    run = [];
  };
  for (const node of nodes) {
    if (!isBlock(node)) run.push(node);
    else {
      endLine();
      flow.push({ element: node as Element });
    }
  }
  endLine();
  return flow;
}
