import type { StateName } from "./style-types";

/** The states of an element, in increasing priority. */
const names: readonly StateName[] = [
  "hover",
  "focus",
  "focusVisible",
  "checked",
  "expanded",
  "invalid",
  "pressed",
  "disabled",
];

/** A bit mask of states. */
export type States = number;

export const State = Object.fromEntries(names.map((name, index) => [name, 1 << index])) as Record<
  StateName,
  States
>;

/** Greater than any bit mask of states. */
export const allStates = 1 << names.length;

export type StateBlock = `_${StateName}`;

/** States by the name of their block, in increasing priority. */
export const stateOfBlock = Object.fromEntries(
  names.map((name) => [`_${name}`, State[name]]),
) as Record<StateBlock, States>;

/** States caused by touch, pointer or focus. Ignored while the element is disabled. */
export const touchStates = State.hover | State.focus | State.focusVisible | State.pressed;
