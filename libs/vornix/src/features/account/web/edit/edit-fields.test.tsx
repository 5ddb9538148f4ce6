// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { ActiveInputField } from "vornix/core/account/active-input-field";
import { ThemeProvider } from "vornix/ui/style/theme-provider";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { EditFieldsDialogs } from "../../edit/edit-fields-dialogs";
import { EditFields } from "./edit-fields";

test("in a wide window, cancelling the question keeps what the guest has typed", async () => {
  vi.spyOn(document.documentElement, "clientWidth", "get").mockReturnValue(1280);
  fireEvent(window, new Event("resize"));
  const { store } = renderWidget(
    <ThemeProvider platform="web" theme={{ colors: {} }}>
      <EditFields />
      <EditFieldsDialogs />
    </ThemeProvider>,
  );
  const { userProfileModel: model } = store.user;
  act(() => {
    model.setActiveInputField(ActiveInputField.FIRST_NAME);
    model.setModalProgress({ isEditing: true, isConfirming: false, isCompleted: false });
  });
  fireEvent.change(screen.getByLabelText("New First Name"), { target: { value: "Anna" } });
  fireEvent.click(screen.getByText("SAVE"));
  // By now, a dialog that closes is gone.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  fireEvent.click(screen.getByText("Cancel"));
  expect(screen.getByLabelText("New First Name")).toHaveProperty("value", "Anna");
});
