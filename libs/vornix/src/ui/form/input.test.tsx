// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { createRef } from "react";
import type { TextInput } from "react-native";
import { afterEach, expect, test, vi } from "vitest";
import {
  FormControl,
  FormControlErrorMessage,
  FormControlHelperText,
  FormControlLabel,
} from "./form-control";
import { Input } from "./input";

// Runs between tests only, so the two fields that the read-only test renders are in the document
// together.
afterEach(cleanup);

const name = "Email";
const help = "We never share it.";
const wrong = "Please enter an email address.";

test("screen readers get a field's label, error and help text with the field", () => {
  // Both renders use the same tree apart from `isInvalid`, so `rerender` updates the mounted field
  // and `field` stays the same element.
  const draw = (isInvalid: boolean) => (
    <FormControl isInvalid={isInvalid} isRequired>
      <FormControlLabel>{name}</FormControlLabel>
      <Input />
      <FormControlErrorMessage>{wrong}</FormControlErrorMessage>
      <FormControlHelperText>{help}</FormControlHelperText>
    </FormControl>
  );
  const { rerender } = render(draw(false));
  const field = screen.getByRole("textbox", { name });
  // Follows the ids to the elements they name. An id without an element would give undefined and
  // fail the comparison.
  const description = () =>
    field
      .getAttribute("aria-describedby")
      ?.split(" ")
      .map((id) => document.getElementById(id)?.textContent);
  // The error isn't rendered while the field is valid, so its id must be absent too.
  expect(description()).toEqual([help]);
  expect(field.getAttribute("aria-required")).toBe("true");
  rerender(draw(true));
  // The error comes first, by the order in `useFieldReading`.
  expect(description()).toEqual([wrong, help]);
  expect(field.getAttribute("aria-invalid")).toBe("true");
});

test("a read-only field opens its picker, and can't be typed in", () => {
  const openPicker = vi.fn();
  render(<Input accessibilityLabel="Zip code" isReadOnly onPressIn={openPicker} value="32801" />);
  // Role queries skip hidden elements, so an input may still exist inside the button, as long as
  // screen readers don't meet it.
  expect(screen.queryByRole("textbox")).toBeNull();
  const field = screen.getByRole("button", { name: "Zip code, 32801" });
  fireEvent.click(field);
  expect(openPicker).toHaveBeenCalledOnce();

  // Without a value, the label and the equal placeholder must not be joined: a string as `name`
  // has to match in full, so "Town, Town" would fail.
  render(<Input accessibilityLabel="Town" isReadOnly onPressIn={openPicker} placeholder="Town" />);
  screen.getByRole("button", { name: "Town" });
});

test("a field selects its text on focus, unless the guest has typed since", async () => {
  const input = createRef<TextInput>();
  render(<Input accessibilityLabel="Name" defaultValue="Ana" ref={input} selectTextOnFocus />);
  const field = screen.getByRole("textbox", { name: "Name" }) as HTMLInputElement;
  // Gives an empty string when there is just a caret.
  const selected = () => field.value.slice(field.selectionStart ?? 0, field.selectionEnd ?? 0);
  input.current?.focus();
  // The selection follows in a timer after the focus, hence the polling.
  await expect.poll(selected).toBe("Ana");
  input.current?.blur();
  input.current?.focus();
  // Typing comes before the timer of the second focus fires. That timer finds "K" where it
  // remembers "Ana", and leaves the field alone.
  fireEvent.change(field, { target: { value: "K" } });
  // This timer is set after the field's own and with the same delay, so the field's has run by the
  // time it resolves.
  await new Promise((resolve) => setTimeout(resolve));
  expect(selected()).toBe("");
});

test("a password is masked, and the ref is that of the text input", () => {
  const input = createRef<TextInput>();
  const onFocus = vi.fn();
  render(<Input accessibilityLabel="Password" onFocus={onFocus} ref={input} type="password" />);
  // Found by label because a password input has no textbox role.
  expect((screen.getByLabelText("Password") as HTMLInputElement).type).toBe("password");
  // Focusing through the ref reaches `onFocus` only if the ref is that of the input itself.
  input.current?.focus();
  expect(onFocus).toHaveBeenCalledOnce();
});
