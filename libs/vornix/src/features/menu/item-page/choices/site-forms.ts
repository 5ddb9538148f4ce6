import { type ComponentType, createContext } from "react";
import type { DishExtrasProps } from "../extras/dish-extras";
import type { OptionProps, PropertyProps } from "./choice-props";
import type { OptionStripProps } from "./groups/option-strip";

/** What the web site draws of a dish in a way of its own. */
export interface SiteForms {
  /** What follows the choices. */
  Extras: ComponentType<DishExtrasProps>;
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
