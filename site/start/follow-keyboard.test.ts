// @vitest-environment jsdom
import { expect, test } from "vitest";
import { followKeyboard } from "./follow-keyboard";

test("after the focused element is removed, Tab continues near the last control of the page", () => {
  document.body.innerHTML = `<header></header>
    <main><ul><li><button id="first"></button></li></ul></main><button id="confirm"></button>`;
  followKeyboard();
  const at = (selector: string) => document.querySelector(selector) as HTMLElement;
  const pressTab = () =>
    document.activeElement?.dispatchEvent(
      new KeyboardEvent("keydown", { bubbles: true, key: "Tab" }),
    );
  const [list, content] = [at("ul"), at("main")];
  pressTab();
  expect(document.activeElement).toBe(document.body);

  at("#first").focus();
  at("#confirm").focus();
  at("li").remove();
  at("#confirm").remove();
  pressTab();
  expect(document.activeElement).toBe(list);
  list.remove();
  pressTab();
  expect(document.activeElement).toBe(content);
});
