/*
 * Builds labelled controls from plain DOM elements. `choice` and `selection` don't keep a value: a
 * click or change calls `write`, and an `autorun` updates the control when observable state behind
 * `read` changes.
 */
import { autorun } from "mobx";
import { element } from "../../platform/device/preview/element";

export const row = (label: string, ...controls: Node[]) =>
  element("div", { className: "row" }, element("span", { textContent: label }), ...controls);

export const section = (title: string, ...rows: Node[]) =>
  element("section", {}, element("h2", { textContent: title }), ...rows);

export const button = (label: string, onclick: () => void) =>
  element("button", { type: "button", textContent: label, onclick });

/** A row of buttons, one for each value. The button of the current value is pressed. */
export function choice<Value>(
  label: string,
  values: [text: string, value: Value][],
  read: () => Value,
  write: (value: Value) => void,
) {
  const buttons = values.map(([text, value]) => ({
    value,
    node: button(text, () => write(value)),
  }));
  autorun(() => {
    const current = read();
    // Compares strictly, so no button is pressed if the current value isn't in the list.
    for (const { value, node } of buttons) node.ariaPressed = String(value === current);
  });
  const group = element("div", { className: "choice", role: "group", ariaLabel: label });
  group.append(...buttons.map(({ node }) => node));
  return row(label, group);
}

/**
 * Like `choice`, but as a drop-down list, whose values must be strings.
 */
export function selection(
  label: string,
  options: [text: string, value: string][],
  read: () => string,
  write: (value: string) => void,
) {
  const select = element("select", { ariaLabel: label, onchange: () => write(select.value) });
  select.append(
    ...options.map(([textContent, value]) => element("option", { textContent, value })),
  );
  // The options must be in place before this first runs, since a select can't take a value it has
  // no option for.
  autorun(() => {
    select.value = read();
  });
  return row(label, select);
}
