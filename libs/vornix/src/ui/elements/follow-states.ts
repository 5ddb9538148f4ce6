import type { Dispatch, SetStateAction } from "react";
import type { KitElement } from "../style/kit";
import { State, type States } from "../style/states";

type Handler = ((event: unknown) => void) | undefined;

const follow: [state: States, begins: string, ends: string][] = [
  [State.pressed, "onPressIn", "onPressOut"],
  [State.hover, "onHoverIn", "onHoverOut"],
  [State.focus | State.focusVisible, "onFocus", "onBlur"],
];

/** Removes the state `focusVisible` if the browser doesn't show the focus, as after a press. */
function shownBy(event: unknown, states: States): States {
  const { target } = event as { target?: { matches?: (selector: string) => boolean } };
  const isHidden = states & State.focusVisible && target?.matches?.(":focus-visible") === false;
  return isHidden ? states & ~State.focusVisible : states;
}

/**
 * Tracks touch, hover and focus by the element's native props. Skips states that don't change its
 * styles, to avoid renders.
 */
export function followStates(
  { native, reacts }: KitElement<unknown>,
  setStates: Dispatch<SetStateAction<States>>,
) {
  for (const [states, begins, ends] of follow) {
    if (!(reacts & states)) continue;
    const begin = native[begins] as Handler;
    const end = native[ends] as Handler;
    native[begins] = (event: unknown) => {
      setStates((now) => now | shownBy(event, states));
      begin?.(event);
    };
    native[ends] = (event: unknown) => {
      setStates((now) => now & ~states);
      end?.(event);
    };
  }
}
