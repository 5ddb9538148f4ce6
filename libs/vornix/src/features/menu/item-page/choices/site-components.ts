import { type ComponentType, createContext } from "react";
import type { DishExtrasProps } from "../extras/dish-extras";
import type { OptionProps, PropertyProps } from "./choice-props";
import type { OptionStripProps } from "./groups/option-strip";

/** The web site's own components for a dish's page or sheet. */
export interface SiteComponents {
  /** The content below the choices. */
  Extras: ComponentType<DishExtrasProps>;
  /** A row of options. */
  Strip: ComponentType<OptionStripProps>;
  /** A group with chips as options. */
  SliderList: ComponentType<PropertyProps>;
  SliderItem: ComponentType<OptionProps>;
  /** An option that has one group of choices of its own, in narrow windows. */
  ListItemMobile: ComponentType<OptionProps>;
}

/**
 * Provided by the site around a dish, so that the app's bundle doesn't contain these components.
 */
export const SiteComponents = createContext<SiteComponents | undefined>(undefined);
