// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { OverlayHost } from "../overlay/overlay-host";
import { Checkbox, CheckboxGroup } from "./checkbox";
import { FormControl } from "./form-control";
import { Radio, RadioGroup } from "./radio";
import { Select } from "./select";
import { Slider } from "./slider";

// Queries go through `screen`, which covers the whole document, so a tree left mounted would add
// its boxes and buttons to the next test's results.
afterEach(cleanup);

test("a checkbox group adds and removes values, except of disabled or read-only boxes", () => {
  const onChange = vi.fn();
  render(
    <CheckboxGroup onChange={onChange} value={["ice", "cups"]}>
      <Checkbox accessibilityLabel="Ice" value="ice" />
      <Checkbox accessibilityLabel="Bowls" value="bowls" />
      <FormControl isReadOnly>
        <Checkbox accessibilityLabel="Cups" value="cups" />
      </FormControl>
      <Checkbox accessibilityLabel="Plates" isDisabled value="plates" />
    </CheckboxGroup>,
  );
  // The clicks go to Ice, Bowls, Cups and Plates in that order. The mock doesn't change `value`,
  // so every click starts from ["ice", "cups"].
  for (const box of screen.getAllByRole("checkbox")) fireEvent.click(box);
  // Ice is in the value and gets removed; Bowls isn't and gets appended. Cups, read-only through
  // its `FormControl`, and the disabled Plates add no call.
  expect(onChange.mock.calls).toEqual([[["cups"]], [["ice", "cups", "bowls"]]]);
});

test("a radio group has one value, and the space bar chooses once", () => {
  const onChange = vi.fn();
  render(
    <RadioGroup accessibilityLabel="Bread" onChange={onChange} value="no">
      <Radio accessibilityLabel="No" value="no" />
      <Radio accessibilityLabel="Yes" value="yes" />
    </RadioGroup>,
  );
  expect(screen.getByRole("radio", { checked: true }).ariaLabel).toBe("No");
  const other = screen.getByRole("radio", { name: "Yes" });
  other.focus();
  // jsdom makes no click out of this event, so the choice has to come from the key handler.
  // Comparing the whole list of calls also catches a second report.
  fireEvent.keyDown(other, { key: " " });
  expect(onChange.mock.calls).toEqual([["yes"]]);
});

test("a select shows its choice, and reports a new one once", () => {
  const onChange = vi.fn();
  // The values are "Fl" and "Ge", so they differ from the labels, and a mix-up of the two would
  // show.
  const options = ["Florida", "Georgia"].map((label) => ({ label, value: label.slice(0, 2) }));
  render(
    <OverlayHost>
      <Select accessibilityLabel="State" onChange={onChange} options={options} value="Fl" />
    </OverlayHost>,
  );
  const field = screen.getByRole("button", { name: "State, Florida" });
  fireEvent.click(field);
  const chosen = screen.getByRole("radio", { checked: true });
  expect(document.activeElement).toBe(chosen);
  fireEvent.click(chosen);
  // Pressing the option that is already chosen just closes the list.
  expect(onChange).not.toHaveBeenCalled();

  fireEvent.click(field);
  // The letter moves the focus to Georgia. The next line reads `activeElement` again, because the
  // space has to go to the newly focused option.
  fireEvent.keyDown(document.activeElement as Element, { key: "g" });
  fireEvent.keyDown(document.activeElement as Element, { key: " " });
  expect(onChange.mock.calls).toEqual([["Ge"]]);
  // The list closes although `value` is still "Fl", as opening doesn't depend on the value.
  expect(screen.queryByRole("radiogroup")).toBeNull();
});

test("a slider moves by keys, and stops at the ends of its scale", () => {
  const onChange = vi.fn();
  render(<Slider accessibilityLabel="Tip" maxValue={25} onChange={onChange} step={5} value={25} />);
  const slider = screen.getByRole("slider", { name: "Tip" });
  // `value` stays 25 throughout. ArrowRight gives 30, cut to 25, which is no change; ArrowLeft
  // gives 20, Home gives 0, and "a" isn't a key of the slider.
  for (const key of ["ArrowRight", "ArrowLeft", "Home", "a"]) fireEvent.keyDown(slider, { key });
  expect(onChange.mock.calls).toEqual([[20], [0]]);
});
