// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { renderWidget } from "../testing/render-widget";
import { LocationAccessModal } from "./location-access-modal";

test("each button calls its action and is then reported, and the backdrop closes nothing", () => {
  // The keys are in the order of the presses below: primary, left, right. The check of the call
  // counts doesn't depend on it.
  const actions = {
    primaryButtonAction: vi.fn(),
    leftSubButtonAction: vi.fn(),
    rightSubButtonAction: vi.fn(),
  };
  const { phone } = renderWidget(<LocationAccessModal displayModal {...actions} />);
  fireEvent.click(screen.getByTestId("backdrop"));
  // The default titles. They stay in lower case here because the capitals on screen are only a
  // text style.
  const titles = ["turn on location", "never", "not now"];
  for (const name of titles) fireEvent.click(screen.getByRole("button", { name }));
  expect(Object.values(actions).map((action) => action.mock.calls.length)).toEqual([1, 1, 1]);
  // Compares the whole list, so the backdrop press must not have been reported, and the events
  // must come in the order of the presses.
  expect(phone.events).toEqual(
    titles.map((LocationServiceType) => ({
      kind: "AnalyticsEvent",
      name: "locationPermission",
      data: { LocationService: "Never", LocationServiceType },
    })),
  );
});
