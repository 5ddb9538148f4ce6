// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { QRScanner } from "./qr-scanner";

async function open(onDataCapture: ((text: string) => unknown) | undefined, isAllowed = true) {
  const goBack = vi.fn();
  const redirectToURL = vi.fn();
  renderWidget(<QRScanner navigation={{ goBack }} route={{ params: { onDataCapture } }} />, {
    requestCameraPermission: async () => isAllowed,
    redirectToURL,
  });
  await act(async () => {});
  return { goBack, redirectToURL };
}

/** Scans codes, one right after the other. */
async function show(...texts: string[]) {
  for (const text of texts) {
    fireEvent.change(screen.getByRole("textbox"), { target: { value: text } });
    fireEvent.click(screen.getByRole("button", { name: "Scan" }));
  }
  await act(async () => {});
}

test("the first code with a text is passed on once, and then the scanner closes", async () => {
  let finish = () => {};
  const onDataCapture = vi.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  const { goBack } = await open(onDataCapture);
  await show("", "https://pay.example/AB12", "another");
  expect(onDataCapture).toHaveBeenCalledExactlyOnceWith("https://pay.example/AB12");
  expect(goBack).not.toHaveBeenCalled();
  await act(async () => finish());
  expect(goBack).toHaveBeenCalledOnce();
});

test("a rejected code leaves the scanner open, but stopped", async () => {
  const onDataCapture = vi.fn(async () => {
    throw new Error("no such check");
  });
  const { goBack } = await open(onDataCapture);
  await show("a", "b");
  expect(onDataCapture).toHaveBeenCalledOnce();
  expect(goBack).not.toHaveBeenCalled();
});

test("without camera access, buttons open the settings or go back to typing the code", async () => {
  const { goBack, redirectToURL } = await open(undefined, false);
  fireEvent.click(screen.getByText("Grant Access"));
  expect(redirectToURL).toHaveBeenCalledWith("settings");
  fireEvent.click(screen.getByText("Pay using pay code on the check"));
  expect(goBack).toHaveBeenCalledTimes(2);
});
