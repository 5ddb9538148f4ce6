// @vitest-environment jsdom
import { NavigationContext } from "@react-navigation/native";
import { act, fireEvent, screen } from "@testing-library/react";
import type { ComponentProps } from "react";
import { expect, test, vi } from "vitest";
import { Button } from "vornix/ui/elements/button";
import { renderWidget } from "../testing/render-widget";
import { useSubmitLock } from "./use-submit-lock";

type Navigation = ComponentProps<typeof NavigationContext>["value"];

function Form({ save }: { save: () => Promise<void> }) {
  const { isBusy, once, goBack } = useSubmitLock();
  const saveAndLeave = async () => {
    await save();
    goBack();
  };
  return (
    <>
      <Button onPress={() => once(saveAndLeave)}>{isBusy ? "Saving" : "Save"}</Button>
      <Button onPress={() => once(goBack)}>Close</Button>
    </>
  );
}

test("a screen saves once, closes once, and never closes the screen beneath it", async () => {
  const place = { isFocused: () => true };
  const goBack = vi.fn(() => {
    place.isFocused = () => false;
  });
  const ends: (() => void)[] = [];
  const save = vi.fn(() => new Promise<void>((end) => ends.push(end)));
  renderWidget(
    <NavigationContext value={place as Navigation}>
      <Form save={save} />
    </NavigationContext>,
    { goBack },
  );

  fireEvent.click(screen.getByText("Save"));
  fireEvent.click(screen.getByText("Saving"));
  fireEvent.click(screen.getByText("Close"));
  expect([save, goBack].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);

  await act(async () => ends[0]());
  fireEvent.click(screen.getByText("Close"));
  fireEvent.click(screen.getByText("Save"));
  expect([save, goBack].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

test("a failed save unlocks the form", async () => {
  const save = vi.fn(() => Promise.reject(new Error("refused")));
  renderWidget(<Form save={save} />);
  await act(async () => fireEvent.click(screen.getByText("Save")));
  await act(async () => fireEvent.click(screen.getByText("Save")));
  expect(save).toHaveBeenCalledTimes(2);
});
