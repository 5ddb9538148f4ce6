import { memo } from "react";
import { Text } from "vornix/ui/elements/text";
import { useToken } from "vornix/ui/style/use-token";

const styles = {
  name: { fontSize: 14, fontWeight: 400 },
  description: { fontSize: { base: 12, md: 13 }, fontWeight: 300 },
  "category path": { fontSize: 12, fontWeight: 300, textTransform: "uppercase" },
} as const;

interface HighlightSearchedProps {
  text?: string;
  searchValue: string;
  kind: keyof typeof styles;
  noOfLines?: number;
}

/** Highlights the search term in a name or a description. */
export const HighlightSearched = memo(function HighlightSearched(props: HighlightSearchedProps) {
  const { text, searchValue, kind, noOfLines } = props;
  const color = useToken("colors", "searchKeywordHighlightColor");
  if (!text) return null;
  // A highlight in this dark color must be bolder to stand out.
  const fontWeight = color === "#292C33" ? 500 : 400;
  const marked = { color: "searchKeywordHighlightColor", fontWeight } as const;
  return (
    <Text
      color="searchItemCardTextColor"
      noOfLines={noOfLines}
      variant="menuSearchHighlightText"
      {...styles[kind]}
    >
      {kind === "category path"
        ? text
        : chunksOf(text, searchValue).map((chunk, index) =>
            index % 2 ? (
              // biome-ignore lint/suspicious/noArrayIndexKey: the chunks keep their order
              <Text key={index} {...marked}>
                {chunk}
              </Text>
            ) : (
              chunk
            ),
          )}
    </Text>
  );
});

const punctuation = /^[!-/:-@[-`{-~]/;

/**
 * Splits a text at each match of the search term. Every second chunk is a match. The "//" keeps
 * terms that begin with punctuation from matching.
 */
export function chunksOf(text: string, searchValue: string): string[] {
  const word = punctuation.test(searchValue) ? `//${searchValue}` : searchValue;
  if (!word) return [text];
  const literal = word.replace(/[.*+?^${}()|[\]\\]/g, "\\$&");
  return text.split(new RegExp(`(${literal})`, "i"));
}
