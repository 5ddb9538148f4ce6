import { htmlToText } from "./html-to-text";

const longestLine = 1000;

interface HtmlText<Content> {
  htmlContent: Content;
  wordwrap?: number;
}

/** Returns the plain text of HTML. */
export function getTextFromHtml<Content extends string | null | undefined>({
  htmlContent,
  wordwrap = longestLine,
}: HtmlText<Content>): Content | string {
  try {
    return htmlContent ? htmlToText(htmlContent, { wordwrap }) : htmlContent;
  } catch {
    return htmlContent;
  }
}

interface HtmlPiece {
  type: "TEXT" | "IMAGE" | "LINE_BREAK";
  content: string;
}

/**
 * Splits HTML into words, pictures and line breaks, for a row that wraps. Any word that contains
 * "http" counts as a picture.
 */
export function parseHTMLWithImages({ htmlContent }: { htmlContent: string }): HtmlPiece[] {
  if (!htmlContent) return [];
  try {
    const writeImage = (source: string) => `{${source}}`;
    const text = htmlToText(htmlContent, { wordwrap: longestLine, writeImage }).replace("\n", " ");
    return text.split(/([ {}])/).flatMap((token, index, tokens): HtmlPiece[] => {
      if (index % 2) return [];
      const content = token.trim();
      if (content.includes("http")) return [{ type: "IMAGE", content }];
      const piece: HtmlPiece = { type: "TEXT", content };
      return tokens[index + 1] === "{" ? [piece, { type: "LINE_BREAK", content: "\n" }] : [piece];
    });
  } catch {
    return [];
  }
}
