/*
 * Shows `HtmlComp` in the gallery with samples of the HTML it has to display. `Letter` holds one
 * long text with many kinds of tags, and `Styled` gathers custom styles and special cases.
 */
import { Box } from "vornix/ui/elements/box";
import { Stage } from "../../../../../gallery/stage";
import { HtmlComp } from "./html-comp";

/**
 * Includes the combinations that are easy to break: a list inside a list item, inline styles, a
 * table, and an item long enough to wrap.
 */
const letter = `
  <h2>Private parties</h2>
  <p>Raw or <b>undercooked</b> <i>fish</i> may <u>harm</u> you.<br>Ask your server,
  or write to <a href="mailto:guests@example.com">guests@example.com</a>.</p>
  <ul><li>Parties of ten and more, with a menu that the chef and you choose together</li>
  <li>Dishes: <ol><li>Soup</li><li>Salad</li></ol></li></ul>
  <p style="text-align: center; color: #B00020; font-size: 18px">Closed on <strong>Monday</strong></p>
  <hr>
  <table><tr><th>Day</th><th>Hours</th></tr><tr><td>Sunday</td><td>11:00 AM to 10:00 PM</td></tr></table>
  <p><small>* Prices without tax</small></p>`;

/**
 * Has no blank to wrap at, so it shows whether a long word stays inside the panel.
 */
const link = `<p>https://www.example.com/a-very-long-address-without-any-blank-that-no-line-can-hold</p>`;

export const Letter = () => (
  <Stage>
    <HtmlComp innerHtml={letter} />
  </Stage>
);

/**
 * The panel tests styles for the whole text and for links alone. Below it come text without tags,
 * a picture within a line, a picture alone with a fixed size, and empty HTML.
 */
export const Styled = () => (
  <Stage>
    <Box bg="role.panel" p={3}>
      <HtmlComp
        baseStyle={{ color: "themeGrey", fontSize: 12 }}
        innerHtml={`<p>Gift cards <a href="/gift-cards">can be used</a> here</p>${link}`}
        tagsStyles={{ a: { fontWeight: 700 } }}
      />
    </Box>
    <HtmlComp innerHtml="Plain text &amp; nothing else" />
    <HtmlComp innerHtml='A picture in a line: <img src="/pictures/food/nachos.webp" alt="Nachos"> nachos' />
    <HtmlComp innerHtml='<p><img src="/pictures/food/nachos.webp" width="120" height="120"></p>' />
    <HtmlComp innerHtml="" />
  </Stage>
);
