// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { renderWidget } from "../testing/render-widget";
import { ActionSheetView } from "./action-sheet-view";
import { ActionSheetViewHeader } from "./action-sheet-view-header";
import { ActionSheetWrapper } from "./action-sheet-wrapper";

test.each([
  ["ActionSheetWrapper", ActionSheetWrapper],
  ["ActionSheetView", ActionSheetView],
])("%s calls `onClose` from its backdrop, back action and close icon", (_name, Sheet) => {
  const onClose = vi.fn();
  const { rerender } = renderWidget(<Sheet isOpen onClose={onClose} />);
  expect(screen.queryByRole("button")).toBeNull();
  fireEvent.click(screen.getByTestId("backdrop"));
  fireEvent.keyDown(document, { key: "Escape" });
  rerender(<Sheet isOpen onClose={onClose} showCloseIcon />);
  fireEvent.click(screen.getByRole("button", { name: "close" }));
  expect(onClose.mock.calls).toEqual([[], [], []]);
});

test("only the close icon of a sheet's header closes the sheet", () => {
  const onClose = vi.fn();
  renderWidget(<ActionSheetViewHeader onClose={onClose} titleText="Edit" />);
  fireEvent.click(screen.getByRole("heading", { name: "Edit" }));
  expect(onClose).not.toHaveBeenCalled();
  fireEvent.click(screen.getByRole("button", { name: "close" }));
  expect(onClose).toHaveBeenCalledOnce();
});
