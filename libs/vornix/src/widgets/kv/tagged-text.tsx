import { Fragment, type ReactNode } from "react";

const tagged = /<(\d)>(.*?)<\/\1>/s;

/**
 * Renders a text in which numbered tags mark the words that look different. In "Text <0>JOIN</0> to
 * us", `draw[0]` renders "JOIN".
 */
export function taggedText(text: string, draw: readonly ((words: string) => ReactNode)[]) {
  // `split` returns, in turn, a text between tags, the number of a tag and the words in the tag.
  return text.split(tagged).map((piece, index, pieces) => {
    if (index % 3 === 1) return null;
    const drawn = index % 3 === 2 && draw[Number(pieces[index - 1])]?.(piece);
    // biome-ignore lint/suspicious/noArrayIndexKey: the pieces have no other key
    return <Fragment key={index}>{drawn || piece}</Fragment>;
  });
}
