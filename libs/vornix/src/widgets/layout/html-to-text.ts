/*
 * Turns HTML into plain text with wrapped lines. The parser's events feed `write`, which collects
 * the text, while block tags only note the line breaks that are due. These are written before the
 * next words, and `wrap` splits the long lines at the end.
 */
import { Parser } from "htmlparser2";

/** The line breaks before and after a block element. Two leave an empty line. */
const blocks: Record<string, number | undefined> = {
  ...Object.fromEntries(["p", "ul", "ol", "blockquote", "table"].map((name) => [name, 2])),
  ...Object.fromEntries(["h1", "h2", "h3", "h4", "h5", "h6"].map((name) => [name, 2])),
  ...Object.fromEntries(["div", "li", "tr", "section", "article", "hr"].map((name) => [name, 1])),
};
const ignoredTags = new Set(["script", "style", "head", "title"]);

interface Options {
  /** The maximum length of a line. Only a single word may be longer. */
  wordwrap: number;
  /** Returns the text that replaces a picture. By default, pictures are left out. */
  writeImage?: (source: string) => string;
}

export function htmlToText(html: string, { wordwrap, writeImage }: Options): string {
  let text = "";
  let breaks = 0;
  // A depth rather than a flag, because ignored tags can be nested, such as a title in the head.
  let ignoredDepth = 0;

  const write = (piece: string) => {
    const words = piece.replace(/[ \t\r\n\f]+/g, " ");
    if (ignoredDepth || !words) return;
    // A space alone is dropped at the start and where a line break is due.
    if (words === " " && (breaks || !text)) return;
    // Breaks before the first words are never written.
    if (breaks && text) text = text.trimEnd() + "\n".repeat(breaks);
    breaks = 0;
    text += /(^|\s)$/.test(text) ? words.trimStart() : words;
  };
  const startBlock = (name: string) => {
    // The maximum merges neighbouring blocks: "</p><p>" gives 2 breaks, not 4.
    breaks = Math.max(breaks, blocks[name] ?? 0);
  };

  const parser = new Parser({
    onopentag(name, { src = "" }) {
      if (ignoredTags.has(name)) ignoredDepth += 1;
      if (name === "br") breaks += 1;
      if (name === "img" && writeImage) write(writeImage(src));
      startBlock(name);
      if (name === "li") write("• ");
    },
    ontext: write,
    onclosetag(name) {
      if (ignoredTags.has(name)) ignoredDepth -= 1;
      startBlock(name);
    },
  });
  parser.end(html);
  return text
    .trimEnd()
    .split("\n")
    .map((line) => wrap(line, wordwrap))
    .join("\n");
}

function wrap(line: string, width: number): string {
  if (line.length <= width) return line;
  const lines = [""];
  for (const word of line.split(" ")) {
    const last = lines[lines.length - 1];
    // With a width of 10, "aaaa bbbb cc" breaks before "cc", since 9 + 1 + 2 is 12.
    if (last && last.length + 1 + word.length > width) lines.push(word);
    else lines[lines.length - 1] = last ? `${last} ${word}` : word;
  }
  return lines.join("\n");
}
