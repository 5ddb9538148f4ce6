// @vitest-environment jsdom
import { fireEvent, screen } from "@testing-library/react";
import { useState } from "react";
import { expect, test, vi } from "vitest";
import { renderWidget } from "vornix/widgets/testing/render-widget";
import { passwordRules } from "./password-rules";
import { PasswordValidation } from "./password-validation";

const all = {
  isUpperCaseIncluded: true,
  isLowerCaseIncluded: true,
  isNumbersIncluded: true,
  isSpecialCharactersIncluded: true,
  isMinLengthIncluded: true,
};

test.each([
  ["Abcdefg1", "ABC abc 123 Min 8 Characters"],
  ["abcdef-?", "abc Min 8 Characters"],
  ["Éé1*", "123 !@%"],
  ["", ""],
])("the password %j follows the rules %j", (password, kept) => {
  const rules = passwordRules(all).filter(({ isMetBy }) => isMetBy(password));
  expect(rules.map(({ caption }) => caption).join(" ")).toBe(kept);
});

function Form({ tell }: { tell: (isValid: boolean) => void }) {
  const [password, setPassword] = useState("");
  return (
    <PasswordValidation
      isMinLengthIncluded
      isNumbersIncluded
      label="Password"
      minLength={4}
      password={password}
      setIsPasswordValid={tell}
      setPassword={setPassword}
    />
  );
}

test("the rules are marked as met or failed once the guest has typed something", () => {
  const tell = vi.fn();
  renderWidget(<Form tell={tell} />);
  const marks = () =>
    ["should contain numbers", "should have a Minimum Length"].map((rule) =>
      screen.getByLabelText(rule).getAttribute("aria-valuetext"),
    );
  const type = (value: string) =>
    fireEvent.change(screen.getByLabelText("Password"), { target: { value } });
  expect(marks()).toEqual(["neutral", "neutral"]);
  expect(tell).toHaveBeenLastCalledWith(false);
  type("abcd");
  expect(marks()).toEqual(["failed", "met"]);
  type("abc4");
  expect(tell).toHaveBeenLastCalledWith(true);
  type("");
  expect(marks()).toEqual(["failed", "failed"]);
});
