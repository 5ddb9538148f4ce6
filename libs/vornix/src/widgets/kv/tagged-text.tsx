import { Fragment, type ReactNode } from "react";

const tagged = /<(\d)>(.*?)<\/\1>/s;

/**
 * A text of the resource bundles whose numbered tags, as in "Text <0>JOIN</0> to us", mark what is
 * drawn in another way: `draw[0]` gets "JOIN".
 */
export function taggedText(text: string, draw: readonly ((words: string) => ReactNode)[]) {
  // What stands between tags, the number of the next one and its words take turns.
  return text.split(tagged).map((piece, index, pieces) => {
    if (index % 3 === 1) return null;
    const drawn = index % 3 === 2 && draw[Number(pieces[index - 1])]?.(piece);
    // biome-ignore lint/suspicious/noArrayIndexKey: their order is all that they have
    return <Fragment key={index}>{drawn || piece}</Fragment>;
  });
}
