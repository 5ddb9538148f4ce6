// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { ArrowIcon } from "./arrow-icon";
import { FullBottomButton } from "./full-bottom-button";

afterEach(cleanup);

test.each([
  ["left", "0 0 11 18", "M11 0L0 9L11 18"],
  ["right", "0 0 11 18", "M0 18L11 9L0 0"],
  ["up", "0 0 18 11", "M0 11L9 0L18 11"],
  ["down", "0 0 18 11", "M0 0L9 11L18 0"],
])("a chevron that points %s has the view box %s", (direction, box, path) => {
  const { container } = render(<ArrowIcon direction={direction} />);
  expect(container.querySelector("svg")?.getAttribute("viewBox")).toBe(box);
  expect(container.querySelector("path")?.getAttribute("d")).toBe(path);
});

test("a chevron with an unknown direction renders nothing", () => {
  expect(render(<ArrowIcon direction="sideways" />).container.innerHTML).toBe("");
});

test("the bottom button styles its label with its other props, and ignores presses while disabled", () => {
  const act = vi.fn();
  const button = { buttonAction: act, buttonLabel: "Save", color: "#FF0000" } as const;
  const { rerender } = render(<FullBottomButton {...button} />);
  expect(getComputedStyle(screen.getByText("Save")).color).toBe("rgb(255, 0, 0)");
  fireEvent.click(screen.getByRole("button", { name: "Save" }));
  rerender(<FullBottomButton {...button} isDisabled />);
  fireEvent.click(screen.getByRole("button", { name: "Save" }));
  expect(act).toHaveBeenCalledOnce();
});
