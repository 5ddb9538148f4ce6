import type { StateName } from "./style-types";

/** The states of an element, weakest first: the block of a later one lies over those before it. */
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

/** Any number of states in one number, so that they are quick to compare. */
export type States = number;

export const State = Object.fromEntries(names.map((name, index) => [name, 1 << index])) as Record<
  StateName,
  States
>;

/** More than any number of states at once. */
export const allStates = 1 << names.length;

export type StateBlock = `_${StateName}`;

/** From a block's name to its state, weakest first. */
export const stateOfBlock = Object.fromEntries(
  names.map((name) => [`_${name}`, State[name]]),
) as Record<StateBlock, States>;

/** What a guest does to an element; nothing of it shows while the element is disabled. */
export const touchStates = State.hover | State.focus | State.focusVisible | State.pressed;
