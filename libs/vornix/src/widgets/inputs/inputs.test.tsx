// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { FloatingLabelInput } from "./floating-label-input";
import { InputWithPlaceholder } from "./input-with-placeholder";
import { InputWithTopLabel } from "./input-with-top-label";

afterEach(cleanup);

const field = () => screen.getByRole<HTMLInputElement>("textbox");
/** Returns whether the label is shown, and the placeholder. */
const seen = (text: string) => [screen.queryByText(text) !== null, field().placeholder];

test("the label is an empty field's placeholder, and is above the text of a focused or filled field", () => {
  const onInputBlur = vi.fn();
  const draw = (value: string) => (
    <FloatingLabelInput label="Email" onInputBlur={onInputBlur} value={value} />
  );
  const { rerender } = render(draw(""));
  expect(seen("Email")).toEqual([false, "Email"]);
  fireEvent.focus(field());
  expect(seen("Email")).toEqual([true, ""]);
  fireEvent.blur(field());
  expect(onInputBlur).toHaveBeenCalledOnce();
  expect(seen("Email")).toEqual([false, "Email"]);
  rerender(draw("sam@example.com"));
  expect(seen("Email")[0]).toBe(true);
});

test("the caller's props override the field's own settings", () => {
  const onBlur = vi.fn();
  const { rerender } = render(<FloatingLabelInput label="Email" onBlur={onBlur} value="" />);
  fireEvent.focus(field());
  fireEvent.blur(field());
  expect(onBlur).toHaveBeenCalledOnce();
  expect(seen("Email")).toEqual([true, ""]);

  rerender(<FloatingLabelInput placeholder="Suite" value="" />);
  expect(seen("Suite")).toEqual([false, "Suite"]);
  rerender(<FloatingLabelInput placeholder="Suite" value="12" />);
  expect(seen("Suite")).toEqual([true, "Suite"]);
  rerender(<FloatingLabelInput placeholder="Suite" showLabel={false} value="12" />);
  fireEvent.focus(field());
  expect(seen("Suite")[0]).toBe(false);
});

test("a focused field with a text has a clear button in the preview, as on iOS", () => {
  const onChangeText = vi.fn();
  const draw = (value: string) => (
    <FloatingLabelInput clearButtonMode="while-editing" onChangeText={onChangeText} value={value} />
  );
  const { rerender } = render(draw("Sam"));
  const button = () => screen.queryByRole("button", { name: "Clear text" });
  expect(button()).toBeNull();
  fireEvent.focus(field());
  fireEvent.click(button() as HTMLElement);
  expect(onChangeText).toHaveBeenCalledWith("");
  rerender(draw(""));
  expect(button()).toBeNull();
});

test("a boxed field shows its label when it is focused or gets a text, even an empty one", () => {
  const draw = (textValue?: string) => (
    <InputWithTopLabel inputPlaceholder="Enter zip" label="Zip" textValue={textValue} />
  );
  const { rerender } = render(draw());
  expect(seen("Zip")).toEqual([false, "Enter zip"]);
  fireEvent.focus(field());
  expect(seen("Zip")).toEqual([true, ""]);
  fireEvent.blur(field());
  expect(seen("Zip")).toEqual([false, "Enter zip"]);
  rerender(draw(""));
  expect(seen("Zip")).toEqual([true, ""]);
  fireEvent.blur(field());
  rerender(draw("98101"));
  expect(seen("Zip")).toEqual([true, ""]);
});

test("a filled field shows its name in the corner", () => {
  const { rerender } = render(<InputWithPlaceholder placeholder="Details" value="" />);
  expect(seen("Details")).toEqual([false, "Details"]);
  rerender(<InputWithPlaceholder label="Other" placeholder="Details" value="x" />);
  expect(seen("Other")).toEqual([true, "Details"]);
});
