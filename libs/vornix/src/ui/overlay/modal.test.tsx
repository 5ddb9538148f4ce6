// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { Text } from "../elements/text";
import { Modal } from "./modal";
import { ModalBody, ModalCloseButton, ModalContent, ModalHeader } from "./modal-parts";
import { OverlayHost } from "./overlay-host";

afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

test("onClose gets the way the guest closed the modal, and isn't called if code closes it", () => {
  const onClose = vi.fn();
  const draw = (isOpen: boolean) => (
    <OverlayHost>
      <Modal isOpen={isOpen} onClose={onClose}>
        <ModalContent>
          <ModalHeader>
            <Text>Leave the line?</Text>
          </ModalHeader>
          <ModalBody>
            <Text>You lose your place.</Text>
          </ModalBody>
          <ModalCloseButton />
        </ModalContent>
      </Modal>
    </OverlayHost>
  );
  const { rerender } = render(draw(true));
  fireEvent.click(screen.getByRole("dialog", { name: "Leave the line?" }));
  expect(onClose).not.toHaveBeenCalled();

  fireEvent.click(screen.getByTestId("backdrop"));
  fireEvent.keyDown(document, { key: "Escape" });
  fireEvent.click(screen.getByRole("button", { name: "Close" }));
  expect(onClose.mock.calls).toEqual([["backdrop"], ["back"], ["closeButton"]]);

  rerender(draw(false));
  expect(screen.queryByRole("dialog")).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(3);
});

test("the keyboard can't reach the area behind the modal", () => {
  render(
    <OverlayHost>
      <Modal isOpen>
        <ModalContent />
      </Modal>
    </OverlayHost>,
  );
  expect(screen.getByTestId("backdrop").tabIndex).toBe(-1);
});

test("the second tap of a double tap doesn't close the modal that the first one opened", () => {
  vi.useFakeTimers({ toFake: ["performance"] });
  const onClose = vi.fn();
  render(
    <OverlayHost>
      <Modal isOpen onClose={onClose}>
        <ModalContent />
      </Modal>
    </OverlayHost>,
  );
  const backdrop = screen.getByTestId("backdrop");
  const tap = () => {
    fireEvent.mouseDown(backdrop);
    fireEvent.mouseUp(backdrop);
    fireEvent.click(backdrop);
  };
  tap();
  expect(onClose).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1000);
  tap();
  expect(onClose).toHaveBeenCalledOnce();
});
