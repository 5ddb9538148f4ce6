// @vitest-environment jsdom
import { render, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { KeepFocus } from "./keep-focus";

const draw = (areReady: boolean) => (
  <KeepFocus while={areReady}>
    <nav key={String(areReady)}>
      <a href="/menu">Menu</a>
      <a href="/reorder">Reorder</a>
    </nav>
  </KeepFocus>
);

test("the keyboard stays at its link when the page is drawn anew", () => {
  const { rerender } = render(draw(false));
  const link = screen.getByText("Reorder");
  link.focus();
  rerender(draw(true));
  expect(link.isConnected).toBe(false);
  expect(document.activeElement).toBe(screen.getByText("Reorder"));
});
