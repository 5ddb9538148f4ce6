import type { ComponentType, ReactNode } from "react";
import type { ConfigOptionView, ConfigPropertyViewData } from "../../item/views";
import type { ItemPlace } from "../place";

/** Selects or deselects an option by its `selectedId`. */
export type SelectOption = (selectedId: string, isSelected: boolean) => void;

export interface CustomizationsProps {
  /** The groups of one level, in display order. */
  properties?: readonly ConfigPropertyViewData[];
  /** Must be a stable function, or every option re-renders. */
  onSelect: SelectOption;
  /** Where the guest customizes the dish. Undefined for the groups within an option. */
  type?: ItemPlace;
}

/** The props with which `ConfigPropertyRenderer` renders a group. */
export interface PropertyProps extends ConfigPropertyViewData {
  onSelect: SelectOption;
  isLast: boolean;
  renderItem: (option: ConfigOptionView) => ReactNode;
}

/** The props with which `ConfigOptions` renders an option. */
export interface OptionProps extends ConfigOptionView {
  onSelect: SelectOption;
  /** Renders the groups within the option. Passed as a prop to avoid a circular import. */
  Choices: ComponentType<CustomizationsProps>;
}
