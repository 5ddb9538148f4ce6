// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { View } from "react-native";
import { afterEach, expect, test, vi } from "vitest";
import { Pressable } from "../elements/pressable";
import { Text } from "../elements/text";
import { Menu, MenuItem } from "./menu";
import { OverlayHost } from "./overlay-host";
import { Popover, PopoverContent } from "./popover";
import { Tooltip } from "./tooltip";

afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const openItem = vi.fn();

/** A price on a card, with a controlled popover. */
function PriceOnCard() {
  const [isOpen, setIsOpen] = useState(false);
  const toggle = () => setIsOpen((now) => !now);
  return (
    <Pressable accessibilityLabel="Card" onPress={openItem}>
      <Popover
        isOpen={isOpen}
        onClose={toggle}
        trigger={(trigger) => (
          <Pressable {...trigger} accessibilityLabel="Price" onPress={toggle} variant="ghost" />
        )}
      >
        <PopoverContent>
          <Text>Prices vary.</Text>
        </PopoverContent>
      </Popover>
    </Pressable>
  );
}

test("a popover opens from inside a card without opening the card, and closes by a press outside", () => {
  render(
    <OverlayHost>
      <PriceOnCard />
    </OverlayHost>,
  );
  fireEvent.click(screen.getByLabelText("Price"));
  expect(screen.getByRole("dialog").textContent).toBe("Prices vary.");
  fireEvent.click(screen.getByTestId("backdrop"));
  expect(screen.queryByRole("dialog")).toBeNull();
  expect(openItem).not.toHaveBeenCalled();
});

test("a press beneath a non-blocking popover closes it and still reaches the screen", () => {
  const add = vi.fn();
  const close = vi.fn();
  render(
    <OverlayHost>
      <Popover isBlocking={false} isOpen onClose={close} trigger={({ ref }) => <View ref={ref} />}>
        <PopoverContent>
          <Text>Added</Text>
        </PopoverContent>
      </Popover>
      <Pressable accessibilityLabel="Add another" onPress={add} />
    </OverlayHost>,
  );
  const button = screen.getByRole("button", { name: "Add another" });
  fireEvent.mouseDown(button);
  expect(close).toHaveBeenCalledOnce();
  fireEvent.click(button);
  expect(add).toHaveBeenCalledOnce();
});

test("a menu handles arrow keys, skips disabled items, and closes on a choice", () => {
  const rename = vi.fn();
  render(
    <OverlayHost>
      <Menu trigger={(trigger) => <Pressable {...trigger} accessibilityLabel="Options" />}>
        <MenuItem isDisabled>
          <Text>Order again</Text>
        </MenuItem>
        <MenuItem>
          <Text>Share</Text>
        </MenuItem>
        <MenuItem onPress={rename}>
          <Text>Rename</Text>
        </MenuItem>
      </Menu>
    </OverlayHost>,
  );
  fireEvent.click(screen.getByLabelText("Options"));
  expect(document.activeElement?.textContent).toBe("Share");
  fireEvent.keyDown(document.activeElement as Element, { key: "ArrowDown" });
  fireEvent.click(document.activeElement as Element);
  expect(rename).toHaveBeenCalledOnce();
  expect(screen.queryByRole("menu")).toBeNull();
});

test("a tooltip opens after a delay, and keeps the screen usable", () => {
  vi.useFakeTimers();
  render(
    <OverlayHost>
      <Tooltip label="Prices vary." openDelay={100}>
        <Text>$ 14.50</Text>
      </Tooltip>
      <Pressable accessibilityLabel="Order" />
    </OverlayHost>,
  );
  const price = screen.getByText("$ 14.50");
  fireEvent.mouseEnter(price);
  expect(screen.queryByRole("tooltip")).toBeNull();
  act(() => void vi.advanceTimersByTime(100));
  expect(screen.getByRole("tooltip").textContent).toBe("Prices vary.");
  expect(screen.getByLabelText("Order").closest("[aria-hidden]")).toBeNull();
  fireEvent.mouseLeave(price);
  expect(screen.queryByRole("tooltip")).toBeNull();
});
