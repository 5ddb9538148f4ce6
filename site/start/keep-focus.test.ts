// @vitest-environment jsdom
import { expect, test, vi } from "vitest";
import { keepFocus, stopKeepingFocus } from "./keep-focus";

const page = '<a href="/menu">Menu</a><a href="/reorder">Reorder</a><input aria-label="Place">';
const draw = () => {
  document.body.innerHTML = page;
};
const find = <Found extends HTMLElement>(selector: string) =>
  document.querySelector(selector) as Found;

test("a replaced control keeps its focus and its text while the page starts", async () => {
  draw();
  keepFocus();
  find("[href='/reorder']").focus();
  draw();
  await vi.waitFor(() => expect(document.activeElement).toBe(find("[href='/reorder']")));

  const field = find<HTMLInputElement>("input");
  field.focus();
  field.value = "Tampa";
  draw();
  await vi.waitFor(() => expect(find<HTMLInputElement>("input").value).toBe("Tampa"));
  expect(document.activeElement).toBe(find("input"));

  stopKeepingFocus();
  document.body.dispatchEvent(new KeyboardEvent("keydown", { bubbles: true }));
  draw();
  await Promise.resolve();
  expect(document.activeElement).toBe(document.body);
});
