// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { Text } from "vornix/ui/elements/text";
import { Modal } from "vornix/ui/overlay/modal";
import { OverlayHost } from "vornix/ui/overlay/overlay-host";
import { lazyDialog } from "./lazy-dialog";

afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
});

interface CartProps {
  isOpen: boolean;
}

const Cart = ({ isOpen }: CartProps) => (
  <Modal isOpen={isOpen}>
    <Text>Two soups</Text>
  </Modal>
);

test("a dialog whose code failed to load can be closed, and loads when it is opened again", async () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  // Only the first call rejects. Later calls fall back to the function given to `vi.fn` and
  // deliver `Cart`.
  const load = vi.fn(async () => Cart).mockRejectedValueOnce(new Error("Offline"));
  const LateCart = lazyDialog(load);
  const close = vi.fn();
  const draw = (isOpen: boolean) => (
    <OverlayHost>
      <LateCart isOpen={isOpen} onClose={close} />
    </OverlayHost>
  );
  const { rerender } = render(draw(true));
  // `Cart` hasn't loaded at this point, so this button belongs to the error message that takes its
  // place.
  fireEvent.click(await screen.findByRole("button", { name: "Close" }));
  expect(close).toHaveBeenCalledOnce();
  // `close` is a mere spy and changes no state, so the test itself passes the new `isOpen`.
  // `LateCart` stays mounted throughout: closing and opening alone must clear the error.
  rerender(draw(false));
  rerender(draw(true));
  expect(await screen.findByText("Two soups")).toBeTruthy();
});
