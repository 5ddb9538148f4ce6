// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { renderWidget } from "../testing/render-widget";
import { AppModal } from "./app-modal";
import { ConfirmationModal } from "./confirmation-modal";
import { ModalWrapper } from "./modal-wrapper";
import { SuccessConfirmationModal } from "./success-confirmation-modal";

const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));
const pressBackdrop = () => fireEvent.click(screen.getByTestId("backdrop"));
/**
 * Escape is sent to the document and not to an element, so it doesn't depend on which element has
 * the focus.
 */
const goBack = () => fireEvent.keyDown(document, { key: "Escape" });

test("a confirmation has three ways to cancel, and `disableCancelCTA` blocks only the cancel button", () => {
  const [onConfirmCTA, onCancelCTA] = [vi.fn(), vi.fn()];
  // One flag drives both the disabled cancel button and the spinner, as a caller would do while
  // its request runs.
  const question = (isWorking: boolean) => (
    <ConfirmationModal
      addTrackable
      bodyText="Delete it?"
      confirmCTADataInfo="cards | delete"
      disableCancelCTA={isWorking}
      headerText="Card"
      hideHeaderSections
      isOpen
      onCancelCTA={onCancelCTA}
      onConfirmCTA={onConfirmCTA}
      showSpinner={isWorking}
    />
  );
  const { phone, rerender } = renderWidget(question(false));
  // `hideHeaderSections` wins over a given `headerText`.
  expect(screen.queryByText("Card")).toBeNull();
  press("Cancel");
  pressBackdrop();
  goBack();
  // One call each from the button, the backdrop and Escape.
  expect(onCancelCTA).toHaveBeenCalledTimes(3);

  rerender(question(true));
  press("Cancel");
  press("Confirm");
  // Still 3, so the disabled button added nothing. Confirm does get through while the spinner
  // shows.
  expect(onCancelCTA).toHaveBeenCalledTimes(3);
  expect(onConfirmCTA).toHaveBeenCalledTimes(1);
  // Three cancels and one confirmation leave one analytics event in total.
  expect(phone.events).toHaveLength(1);
});

// The message has nothing to cancel, so button, backdrop and Escape all end in the same callback.
test("a success message calls `onConfirmCTA` however it is closed", () => {
  const onConfirmCTA = vi.fn();
  renderWidget(<SuccessConfirmationModal bodyText="Done" isOpen onConfirmCTA={onConfirmCTA} />);
  press("OK");
  pressBackdrop();
  goBack();
  expect(onConfirmCTA).toHaveBeenCalledTimes(3);
});

test("a modal frame has a close button only with a header, and a bare panel can't be closed", () => {
  const onClose = vi.fn();
  const { rerender } = renderWidget(<ModalWrapper header="Phone" isOpen onClose={onClose} />);
  press("Close");
  rerender(<ModalWrapper isOpen onClose={onClose} />);
  expect(screen.queryByRole("button", { name: "Close" })).toBeNull();
  // Without a header, Escape still closes the frame. With the earlier press on Close, that makes
  // two calls.
  goBack();
  expect(onClose).toHaveBeenCalledTimes(2);

  // `AppModal` is given no close callback, so the dialog must still be there after both attempts.
  rerender(<AppModal displayModal />);
  pressBackdrop();
  goBack();
  expect(screen.getByRole("dialog")).toBeTruthy();
});
