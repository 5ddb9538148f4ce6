// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { Text } from "../elements/text";
import {
  AccordionDetails,
  AccordionItem,
  type AccordionItemProps,
  AccordionSummary,
} from "./accordion";

afterEach(cleanup);

function renderItem(props: Omit<AccordionItemProps, "children">) {
  render(
    <AccordionItem {...props}>
      <AccordionSummary accessibilityLabel="Sides" />
      <AccordionDetails>
        <Text>French fries</Text>
      </AccordionDetails>
    </AccordionItem>,
  );
  const summary = screen.getByRole("button", { name: "Sides" });
  return { press: () => fireEvent.click(summary), summary };
}

test("an uncontrolled section opens and closes on a press", () => {
  const onToggle = vi.fn();
  const { press, summary } = renderItem({ isDefaultExpanded: true, onToggle });
  expect(summary.getAttribute("aria-expanded")).toBe("true");
  press();
  expect(screen.queryByText("French fries")).toBeNull();
  press();
  expect(screen.getByText("French fries")).toBeTruthy();
  expect(onToggle.mock.calls).toEqual([[false], [true]]);
});

test("a controlled section only reports the press", () => {
  const onToggle = vi.fn();
  const { press } = renderItem({ isExpanded: false, onToggle });
  press();
  press();
  expect(onToggle.mock.calls).toEqual([[true], [true]]);
  expect(screen.queryByText("French fries")).toBeNull();
});
