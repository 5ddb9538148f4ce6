/*
 * Streams the HTML through a parser and adds each piece of text to the part before, inside or
 * after the first `a` element. Text may arrive in several pieces, so the parts are appended to,
 * not assigned.
 */
import { Parser } from "htmlparser2";

/** The first link of an HTML text, and the plain text before and after it. */
interface LinkInText {
  before: string;
  text: string;
  href: string;
  after: string;
}

export function findLink(html: string | null | undefined): LinkInText | undefined {
  const words = { before: "", text: "", after: "" };
  let place: keyof typeof words = "before";
  // Undefined until the first `a` tag. One without an address sets "", which still blocks later
  // links and makes the result undefined.
  let href: string | undefined;
  const parser = new Parser({
    onopentag(name, attributes) {
      if (name !== "a" || href !== undefined) return;
      href = attributes.href ?? "";
      place = "text";
    },
    ontext(piece) {
      words[place] += piece;
    },
    onclosetag(name) {
      if (name === "a" && place === "text") place = "after";
    },
  });
  parser.end(html ?? "");
  if (!href) return undefined;
  const { before, text, after } = words;
  // Adds a space where a word touches the link: "See<a>menu</a>now" gives "See " and " now".
  // Existing spaces and punctuation stay as they are.
  return { before: before.replace(/\w$/, "$& "), text, href, after: after.replace(/^\w/, " $&") };
}
