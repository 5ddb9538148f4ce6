// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { OTAModel } from "vornix/core/common/ota-model";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { createMemoryDevice } from "../../platform/device/memory-device";
import { fetchUpdate, UpdateDownload } from "./update-download";

it("shows an update's progress, and a Retry button after it has failed", async () => {
  const model = new OTAModel();
  const device = createMemoryDevice();
  device.updates.fetch = async (_key, onProgress) => {
    onProgress({ receivedBytes: 512, totalBytes: 2048 });
    throw new Error("The connection was lost");
  };
  const onRetry = vi.fn();
  renderWidget(<UpdateDownload isOpen model={model} onRetry={onRetry} />);

  act(() => {
    model.codePushProgress = { receivedBytes: 512, totalBytes: 2048 };
  });
  expect(screen.getByText("25%")).toBeTruthy();
  await act(() => fetchUpdate(model, device));
  fireEvent.click(screen.getByText("Retry"));
  expect(onRetry).toHaveBeenCalled();
});
