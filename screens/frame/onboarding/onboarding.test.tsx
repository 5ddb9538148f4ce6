// @vitest-environment jsdom
import { act, fireEvent, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { Onboarding } from "./onboarding";

test.each([
  ["pq", 4],
  ["A38", 3],
  ["PQC", 0],
])("brand %s has %i slides and a button to continue", (brand, slides) => {
  const goOn = vi.fn();
  const { store } = renderWidget(<Onboarding buttonFunction={goOn} />);
  act(() => {
    store.styleCode = brand;
  });
  expect(screen.queryAllByRole("heading")).toHaveLength(slides);
  fireEvent.click(screen.getByText("GET STARTED"));
  expect(goOn).toHaveBeenCalledExactlyOnceWith(false);
});

test("a message may have two lines", () => {
  const { store } = renderWidget(<Onboarding buttonFunction={() => {}} />);
  act(() => {
    store.styleCode = "FW";
  });
  expect(screen.getByText("Your favorites, ready to go.")).toBeTruthy();
  expect(document.body.textContent).not.toContain("/n");
});
