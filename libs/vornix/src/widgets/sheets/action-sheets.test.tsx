// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { PlatformType } from "vornix/foundation/platform-type";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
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

/** Sets the height of the window's visible part. */
function resizeTo(value: number) {
  const size = { configurable: true, value };
  Object.defineProperty(document.documentElement, "clientHeight", size);
  act(() => void dispatchEvent(new Event("resize")));
}

test("a sheet on the site keeps its height while the keyboard covers a part of the window", () => {
  resizeTo(660);
  renderWidget(
    <ThemeProvider platform="web" theme={{ colors: {} }}>
      <ActionSheetView isOpen onClose={vi.fn()} />
    </ThemeProvider>,
    { PLATFORM_TYPE: PlatformType.WEB },
  );
  const height = () => screen.getByRole("dialog").style.height;
  const before = height();
  expect(before).not.toBe("");
  resizeTo(330);
  expect(height()).toBe(before);
});

test("only the close icon of a sheet's header closes the sheet", () => {
  const onClose = vi.fn();
  renderWidget(<ActionSheetViewHeader onClose={onClose} titleText="Edit" />);
  fireEvent.click(screen.getByRole("heading", { name: "Edit" }));
  expect(onClose).not.toHaveBeenCalled();
  fireEvent.click(screen.getByRole("button", { name: "close" }));
  expect(onClose).toHaveBeenCalledOnce();
});
