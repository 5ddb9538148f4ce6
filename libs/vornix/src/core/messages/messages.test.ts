import { expect, test, vi } from "vitest";
import { UnknownOutcome } from "vornix/foundation/guards/unknown-outcome";
import { Messages } from "./messages";
import { showIfOutcomeUnknown } from "./show-if-outcome-unknown";
import { showUntilClosed, untilAllClosed } from "./until-closed";

const failure = (body: object) => ({ response: { data: body } });

test("a dialog keeps its buttons while it closes, and doesn't remove those of the next one", async () => {
  vi.useFakeTimers();
  const messages = new Messages(null);
  messages.showError("First", "a", null, { okBtnText: "OK" });
  messages.showErrorDialog = false;
  expect(messages.dialogOptions?.okBtnText).toBe("OK");
  vi.runAllTimers();
  expect(messages.dialogOptions).toBeUndefined();

  const options = { okBtnText: "Yes", undismissible: true };
  messages.showError("Second", "b", null, options);
  messages.showErrorDialog = false;
  messages.showSuccess("Third", "c", null, options);
  vi.runAllTimers();
  expect(messages.dialogOptions).toEqual(options);
  vi.useRealTimers();
});

test("an error requested while errors are suppressed shows afterwards", () => {
  const messages = new Messages(null);
  messages.supressErrorDialog = true;
  messages.showError("Title", "Text");
  expect(messages.showErrorDialog).toBe(false);
  messages.supressErrorDialog = false;
  expect(messages.showErrorDialog).toBe(true);
});

test("a server's error replaces everything in an earlier dialog", () => {
  const messages = new Messages(null);
  const fault = [{ faultDescription: "A|B" }, { faultDescription: "C" }];
  messages.showError("Earlier", "x", ["Soup"], { okBtnText: "Old" }, true, true, "101");
  messages.showErrorMessage("Title", failure({ fault }), null, "202");
  expect(messages.subTitles).toEqual(["A", "B", "C"]);
  expect(messages.dialogueCode).toBe("202");
  messages.showErrorMessage("Plain", failure({}));
  expect([
    messages.subTitles,
    messages.additionalMessages ?? [],
    messages.customButtonsConfigured,
    messages.showDateTimeSelection,
    messages.showLeadTimeRadioSelection,
  ]).toEqual([[], [], false, false, false]);
});

test("an important dialog returns after the dialogs that replaced it are closed", () => {
  const messages = new Messages(null);
  const isOpen = () => messages.showErrorDialog && messages.title;
  showIfOutcomeUnknown(messages, new UnknownOutcome());
  messages.showError("No menu");
  messages.showError("No times");
  expect(isOpen()).toBe("No times");
  messages.showErrorDialog = false;
  expect(isOpen()).toBe("Not Confirmed Yet");
  messages.showSuccess("Saved");
  expect([isOpen(), messages.showSuccessDialog]).toEqual([false, true]);
  messages.showSuccessDialog = false;
  expect(isOpen()).toBe("Not Confirmed Yet");
  messages.showErrorDialog = false;
  messages.showError("No menu");
  messages.showErrorDialog = false;
  expect(isOpen()).toBe(false);
});

test("important dialogs open one after another, each of them once", async () => {
  const messages = new Messages(null);
  for (const title of ["First", "Second"]) void showUntilClosed(messages, "error", [title, ""]);
  for (const title of ["First", "Second"]) {
    await vi.waitFor(() =>
      expect([messages.showErrorDialog, messages.title]).toEqual([true, title]),
    );
    messages.showErrorDialog = false;
  }
  await new Promise((next) => setTimeout(next));
  expect(messages.showErrorDialog).toBe(false);
});

test("a dialog that another one's button opens counts as open, too", async () => {
  const messages = new Messages(null);
  const onEnd = vi.fn();
  messages.showError("First");
  void untilAllClosed(messages).then(onEnd);
  await new Promise((next) => setTimeout(next));
  messages.showErrorDialog = false;
  messages.showError("Second");
  await new Promise((next) => setTimeout(next));
  expect(onEnd).not.toHaveBeenCalled();
  messages.showErrorDialog = false;
  await vi.waitFor(() => expect(onEnd).toHaveBeenCalled());
});
