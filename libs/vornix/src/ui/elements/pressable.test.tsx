// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { Button } from "./button";
import { Pressable } from "./pressable";

afterEach(cleanup);

const label = "Add";

test.each([
  ["a button", false, 1],
  ["a disabled button", true, 0],
])("%s inside a card keeps the press from the card", (_name, isDisabled, presses) => {
  const onCard = vi.fn();
  const onAdd = vi.fn();
  render(
    <Pressable accessibilityLabel="Soup" onPress={onCard}>
      <Button isDisabled={isDisabled} onPress={onAdd}>
        {label}
      </Button>
    </Pressable>,
  );
  const button = screen.getByRole("button", { name: label });
  fireEvent.click(screen.getByText(label));
  fireEvent.keyDown(button, { key: "Enter" });
  fireEvent.keyUp(button, { key: "Enter" });
  expect(onAdd).toHaveBeenCalledTimes(presses * 2);
  expect(onCard).not.toHaveBeenCalled();
  expect(button.getAttribute("aria-disabled")).toBe(isDisabled ? "true" : null);
  expect(button.tabIndex).toBe(isDisabled ? -1 : 0);
  fireEvent.click(screen.getByRole("button", { name: "Soup" }));
  expect(onCard).toHaveBeenCalledOnce();
});

test.each(["button", "checkbox", "menuitem", "radio", "switch", "tab"] as const)(
  "Enter and the space bar press a %s, but a space in a field inside it doesn't",
  (role) => {
    const onPress = vi.fn();
    render(
      <Pressable accessibilityLabel={label} onPress={onPress} role={role}>
        <input aria-label="Name" />
      </Pressable>,
    );
    const type = (element: Element, key: string) => {
      const isLeftToPage = fireEvent.keyDown(element, { key });
      fireEvent.keyUp(element, { key });
      return isLeftToPage;
    };
    const element = screen.getByRole(role, { name: label });
    type(element, "Enter");
    expect(type(element, " "), "the page scrolls").toBe(false);
    expect(onPress).toHaveBeenCalledTimes(2);
    expect(type(screen.getByLabelText("Name"), " "), "a space can be typed").toBe(true);
    expect(onPress).toHaveBeenCalledTimes(2);
  },
);

test("a selected button has aria-pressed in browsers", () => {
  render(
    <Button aria-selected onPress={() => {}}>
      {label}
    </Button>,
  );
  screen.getByRole("button", { name: label, pressed: true });
});

test("the label follows the state of its button", () => {
  render(
    <Button _focus={{ _text: { color: "#00FF00" } }} onPress={() => {}}>
      {label}
    </Button>,
  );
  const color = () => getComputedStyle(screen.getByText(label)).color;
  fireEvent.focus(screen.getByRole("button"));
  expect(color()).toBe("rgb(0, 255, 0)");
  fireEvent.blur(screen.getByRole("button"));
  expect(color()).toBe("rgb(255, 255, 255)");
});
