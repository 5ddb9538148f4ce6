// @vitest-environment jsdom
import { expect, onTestFinished, test, vi } from "vitest";
import { ignoreLateClick } from "./ignore-late-click";

test("the second click of a double click doesn't press what has replaced the first button", () => {
  addEventListener("click", ignoreLateClick, true);
  onTestFinished(() => removeEventListener("click", ignoreLateClick, true));
  const press = vi.fn();
  function put(name: string) {
    const button = document.createElement("button");
    button.onclick = () => press(name);
    document.body.replaceChildren(button);
    return (place: MouseEventInit) =>
      button.dispatchEvent(new MouseEvent("click", { bubbles: true, ...place }));
  }
  const tap = { clientX: 195, clientY: 600, detail: 1 };
  put("Proceed")(tap);
  const choose = put("Gift card");
  choose(tap);
  choose({ ...tap, detail: 2 });
  expect(press.mock.calls).toEqual([["Proceed"]]);
  // A click elsewhere counts.
  choose({ ...tap, clientY: 300 });
  choose({ ...tap, clientY: 300 });
  expect(press.mock.calls.slice(1)).toEqual([["Gift card"], ["Gift card"]]);
  press.mockClear();
  for (const name of ["Cancel", "Remove"]) put(name)({ detail: 0 });
  expect(press.mock.calls).toEqual([["Cancel"], ["Remove"]]);
});
