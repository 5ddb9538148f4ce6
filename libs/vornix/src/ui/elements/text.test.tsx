// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import type { Color } from "../style/style-types";
import { Box } from "./box";
import { Text } from "./text";

afterEach(cleanup);

test("unknown tokens and variants leave the base style", () => {
  const unknown = "noSuchToken" as Color;
  const variant = "noSuchSlot" as never;
  const words = "Soup";
  render(
    <Text color={unknown} variant={variant}>
      {words}
    </Text>,
  );
  expect(screen.getByText(words).style.color).toBe("rgb(24, 24, 27)");
});

test("a nested text inherits the outer text's font, apart from its own props", () => {
  const [words, more] = ["Soup", "of the day"];
  render(
    <Text color="white" fontFamily="Now-Bold">
      {words} <Text underline>{more}</Text>
    </Text>,
  );
  const { color, fontFamily, fontSize } = screen.getByText(more).style;
  expect([color, fontFamily, fontSize]).toEqual(["", "Now-Bold", ""]);
  expect(getComputedStyle(screen.getByText(more)).textDecoration).toContain("underline");
});

test("a text can change after the browser has translated it", () => {
  const [sum, way] = ["$5", " by card"];
  const sentence = (isPaid: boolean) => (
    <Text testID="sentence">
      {isPaid ? "Paid: " : "To pay: "}
      <Text>{sum}</Text>
      {isPaid && way}
    </Text>
  );
  const { rerender } = render(sentence(true));
  const element = screen.getByTestId("sentence");
  const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  const found: CharacterData[] = [];
  while (texts.nextNode()) found.push(texts.currentNode as CharacterData);
  for (const text of found) {
    const translation = document.createElement("font");
    translation.textContent = text.data;
    text.replaceWith(translation);
  }
  rerender(sentence(false));
  expect(element.textContent).toBe("To pay: $5");
});

test("a container wraps bare text in a label", () => {
  const [count, unit] = [3, " items"];
  render(
    <Box _text={{ color: "white" }} testID="box">
      {count}
      {unit}
    </Box>,
  );
  expect(screen.getByText("3 items").style.color).toBe("rgb(255, 255, 255)");
});

test.each([
  ["a pressable text works by keyboard", false, 2],
  ["a disabled pressable text ignores presses", true, 0],
])("%s", (_name, disabled, presses) => {
  const onPress = vi.fn();
  const words = "Show more";
  render(
    <Text disabled={disabled} onPress={onPress}>
      {words}
    </Text>,
  );
  const link = screen.getByRole("link", { name: words });
  expect(link.tabIndex).toBe(disabled ? -1 : 0);
  fireEvent.click(link);
  fireEvent.keyDown(link, { key: "Enter" });
  expect(onPress).toHaveBeenCalledTimes(presses);
});
