/*
 * Checks through static markup that numbered tags choose the right function.
 */
import { renderToStaticMarkup } from "react-dom/server";
import { expect, test } from "vitest";
import { taggedText } from "./tagged-text";

const bold = (words: string) => <b>{words}</b>;
const link = (words: string) => <i>{words}</i>;

// A tag without a function leaves its words plain, and an unclosed tag stays text, which React
// escapes.
test.each([
  ["Just text", "Just text"],
  ["Text <0>JOIN</0> to <1>55555</1>, too!", "Text <b>JOIN</b> to <i>55555</i>, too!"],
  ["<1>First</1> and <2>nobody's</2>", "<i>First</i> and nobody&#x27;s"],
  ["<0>Open <img src=x onerror=alert(1)>", "&lt;0&gt;Open &lt;img src=x onerror=alert(1)&gt;"],
])("the text %j is rendered as %j", (text, drawn) => {
  expect(renderToStaticMarkup(taggedText(text, [bold, link]))).toBe(drawn);
});
