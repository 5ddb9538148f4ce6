/*
 * Renders strings as a radio group, one pressable row per option, and hands the pressed one to the
 * caller. It keeps no state.
 */
import type { ReactNode } from "react";
import { Pressable } from "vornix/ui/elements/pressable";
import { ItemList } from "vornix/ui/overlay/item-list";

/**
 * Hover, keyboard focus and press share this look.
 */
const pointedAt = { bg: "pdTimeDropDownOptionHover", _text: { color: "white" } } as const;

interface OptionsProps<Option extends string> {
  /**
   * Each text is also its row's React key, so the options must be unique.
   */
  options: readonly Option[];
  /**
   * A value that equals no option, such as an empty one, leaves all rows unchecked.
   */
  chosen?: string;
  onChoose: (option: Option) => void;
  /** Renders an option. By default, its text shows. */
  draw?: (option: Option) => ReactNode;
}

/** The rows of an open list. */
export const Options = <Option extends string>(props: OptionsProps<Option>) => (
  <ItemList itemRole="radio" role="radiogroup" takesFocus>
    {props.options.map((option) => (
      <Pressable
        key={option}
        _focusVisible={pointedAt}
        _hover={pointedAt}
        _pressed={pointedAt}
        _text={{ color: "#606060", fontSize: 14 }}
        aria-checked={option === props.chosen}
        justifyContent="center"
        minH="44px"
        onPress={() => props.onChoose(option)}
        px={4}
        py={2}
        role="radio"
      >
        {props.draw?.(option) ?? option}
      </Pressable>
    ))}
  </ItemList>
);
