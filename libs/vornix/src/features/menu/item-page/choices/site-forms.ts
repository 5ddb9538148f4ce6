import { type ComponentType, createContext } from "react";
import type { OptionProps, PropertyProps } from "./choice-props";
import type { OptionStripProps } from "./groups/option-strip";

/** The choices that the web site draws in a way of its own. */
export interface SiteForms {
  /** Options side by side. */
  Strip: ComponentType<OptionStripProps>;
  /** A group within an option, and one of its options. */
  SliderList: ComponentType<PropertyProps>;
  SliderItem: ComponentType<OptionProps>;
  /** An option with one group of choices, in a narrow window. */
  ListItemMobile: ComponentType<OptionProps>;
}

/** The site hands its forms over around a dish; no phone packs them. */
export const SiteForms = createContext<SiteForms | undefined>(undefined);
