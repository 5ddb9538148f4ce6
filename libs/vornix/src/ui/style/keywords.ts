/*
 * Narrows style values written for CSS to those that phones accept. A string is first renamed
 * through one table and then checked against another. The order matters, because the second table
 * holds only names that need no translation: for `alignItems`, `start` becomes `flex-start` and
 * passes, while `start` itself isn't in the list.
 */
import { withoutQuotes } from "./scale";

const alignments = { start: "flex-start", end: "flex-end", left: "flex-start", right: "flex-end" };

/** CSS keywords that have another name on phones. */
const translations: Record<string, Record<string, string>> = {
  alignContent: alignments,
  alignItems: alignments,
  alignSelf: alignments,
  justifyContent: alignments,
  textAlign: {
    start: "left",
    normal: "left",
    "flex-start": "left",
    end: "right",
    "flex-end": "right",
  },
  display: { initial: "flex", block: "flex" },
};

/**
 * `justifyContent` spells out its own list instead of using this one, because it doesn't take
 * `stretch`.
 */
const boxAlignments = ["flex-start", "flex-end", "center", "stretch"];
const distributions = ["space-between", "space-around", "space-evenly"];

/** The keywords that are passed on to phones. */
const accepted: Record<string, readonly string[]> = {
  alignContent: [...boxAlignments, ...distributions],
  alignItems: [...boxAlignments, "baseline"],
  alignSelf: [...boxAlignments, "baseline", "auto"],
  borderStyle: ["solid", "dotted", "dashed"],
  display: ["flex", "none"],
  flexDirection: ["row", "column", "row-reverse", "column-reverse"],
  flexWrap: ["wrap", "nowrap", "wrap-reverse"],
  fontStyle: ["normal", "italic"],
  justifyContent: ["flex-start", "flex-end", "center", ...distributions],
  overflow: ["visible", "hidden", "scroll"],
  position: ["relative", "absolute", "static"],
  textAlign: ["auto", "left", "right", "center", "justify"],
  textDecorationLine: ["none", "underline", "line-through", "underline line-through"],
  textDecorationStyle: ["solid", "double", "dotted", "dashed"],
  textTransform: ["none", "capitalize", "uppercase", "lowercase"],
};

/** Properties for which phones accept numbers only. */
const numbers = [
  "elevation",
  "flex",
  "flexGrow",
  "flexShrink",
  "opacity",
  "shadowOpacity",
  "zIndex",
];

/** Converts a CSS keyword to the phones', or to undefined if they have none. */
export function phoneKeyword(property: string, given: unknown): unknown {
  const value = withoutQuotes(given);
  // Numbers, null and other values that aren't strings pass unchecked, even for a property with a
  // list.
  if (typeof value !== "string") return value;
  // A value that is still a string here isn't a plain number, so `flex: "1 1 0"` is dropped.
  if (numbers.includes(property)) return undefined;
  const word = translations[property]?.[value] ?? value;
  const words = accepted[property];
  // A property without a list keeps any word, so a new one is unfiltered until it has an entry in
  // `accepted`.
  return !words || words.includes(word) ? word : undefined;
}
