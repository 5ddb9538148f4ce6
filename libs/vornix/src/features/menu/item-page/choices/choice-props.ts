import type { ComponentType, ReactNode } from "react";
import type { ConfigOptionView, ConfigPropertyViewData } from "../../item/views";
import type { ItemPlace } from "../place";

/** Selects or deselects an option by its `selectedId`. What else that changes, the dish decides. */
export type SelectOption = (selectedId: string, isSelected: boolean) => void;

export interface CustomizationsProps {
  /** The groups of one level, in the order in which the guest goes through them. */
  properties?: readonly ConfigPropertyViewData[];
  /** Has to stay the same function: with another one every option is drawn again. */
  onSelect: SelectOption;
  /** Where the dish is put together. The choices within an option leave it out. */
  type?: ItemPlace;
}

/** What each renderer of a group gets. */
export interface PropertyProps extends ConfigPropertyViewData {
  onSelect: SelectOption;
  isLast: boolean;
  renderItem: (option: ConfigOptionView) => ReactNode;
}

/** What each renderer of an option gets. */
export interface OptionProps extends ConfigOptionView {
  onSelect: SelectOption;
  /** Draws the choices within the option. Its file leads here, so it can't be imported. */
  Choices: ComponentType<CustomizationsProps>;
}
