/*
 * Chooses how each group and option of a dish is drawn, from its place in the tree, its nesting
 * and the brand's rules. Groups are told apart at depths 1 and 3, options at depths 2 and 4. The
 * choice for an option depends on the variant of its group, so a new result of `variantOfProperty`
 * also needs a look at the comparisons in `variantOfOption`.
 */
import ApiServices from "vornix/api/api-services";
import { IRenderingOption as SingleChoice } from "vornix/api/types/menu-details-types";
import { BrandRules } from "vornix/foundation/brand-rules";
import type { ConfigOption } from "./config-option";
import type { ConfigProperty } from "./config-property";

/** The ways to render a group of options. */
export const IMenuItemPropertyVariant = {
  ACCORDION_WITH_LIST: "ACCORDION_WITH_LIST",
  ACCORDION_WITH_CAROUSEL: "ACCORDION_WITH_CAROUSEL",
  TEMPERATURE_CONTROL: "TEMPERATURE_CONTROL",
  CAROUSEL: "CAROUSEL",
  CAROUSEL_WITH_HEADER: "CAROUSEL_WITH_HEADER",
  SLIDER: "SLIDER",
  LIST_ITEM_WITH_HEADER: "LIST_ITEM_WITH_HEADER",
  LIST_ITEM_COLLAPSED_BY_REQUIRED: "LIST_ITEM_COLLAPSED_BY_REQUIRED",
} as const;
export type IMenuItemPropertyVariant = keyof typeof IMenuItemPropertyVariant;

export const IMenuItemOptionVariant = {
  BUTTON_ADD_ITEM: "BUTTON_ADD_ITEM",
  BUTTON_REMOVE_ITEM: "BUTTON_REMOVE_ITEM",
  LIST_ITEM: "LIST_ITEM",
  LIST_ITEM_WITH_ONE_SLIDER: "LIST_ITEM_WITH_ONE_SLIDER",
  LIST_ITEM_WITH_MULTIPLE_SLIDERS: "LIST_ITEM_WITH_MULTIPLE_SLIDERS",
  LIST_ITEM_WITH_ONE_CAROUSEL: "LIST_ITEM_WITH_ONE_CAROUSEL",
  LIST_ITEM_WITH_MULTIPLE_CAROUSELS: "LIST_ITEM_WITH_MULTIPLE_CAROUSELS",
  CAROUSEL_ITEM: "CAROUSEL_ITEM",
  CAROUSEL_ITEM_WITH_SLIDER: "CAROUSEL_ITEM_WITH_SLIDER",
  SLIDER_ITEM: "SLIDER_ITEM",
} as const;
export type IMenuItemOptionVariant = keyof typeof IMenuItemOptionVariant;

/** The course with which a dish is served, for meals at the restaurant. */
export const ItemCourse = { FIRST_COURSE: "FIRST_COURSE", SECOND_COURSE: "SECOND_COURSE" } as const;
export type ItemCourse = keyof typeof ItemCourse;

/** The minimum `floor` of a group whose options have groups of their own. */
const NESTED = 3;

export function variantOfProperty(group: ConfigProperty): IMenuItemPropertyVariant {
  // Comes before the depth checks, so a temperature group gets its control at whatever level it
  // stands.
  if (group.renderingOption === SingleChoice.TEMPERATURE_SLIDER) return "TEMPERATURE_CONTROL";
  if (group.depth === 1) {
    return group.isMultiSelect ? "ACCORDION_WITH_CAROUSEL" : "ACCORDION_WITH_LIST";
  }
  if (group.depth !== 3) return "SLIDER";
  // Deep nesting settles the variant before the brand is consulted: a group with a floor of 3 or
  // more gets the carousel under each brand.
  if (group.floor >= NESTED) return "CAROUSEL_WITH_HEADER";
  const rules = new BrandRules(ApiServices.Config.getConceptCode());
  // Counts the groups of the parent option, this one included. A missing list counts as 0, so a
  // lone group becomes a plain slider whatever the brand's other rules say.
  const isOneOfSeveral = (group._parent.options?.length ?? 0) > 1;
  if (!isOneOfSeveral || !rules.showListItemCollapsedByRequired()) return "SLIDER";
  // Only an optional group can be collapsed. A mandatory one goes on to the picture rule below.
  if (!group.isMandatory && rules.collapseModifiersIfOptional()) {
    return "LIST_ITEM_COLLAPSED_BY_REQUIRED";
  }
  return rules.showMenuImages(group) ? "CAROUSEL_WITH_HEADER" : "SLIDER";
}

export function variantOfOption(option: ConfigOption): IMenuItemOptionVariant {
  const { depth, parent } = option;
  const groups = option.options?.length ?? 0;
  if (depth === 2) {
    // Compared in lower case, so "No" and "NO" match too. It precedes the check of the group's
    // variant, so it applies in accordions with lists and with carousels alike.
    if (option.optionType?.toLowerCase() === "no") return "BUTTON_REMOVE_ITEM";
    if (parent.variant === "ACCORDION_WITH_LIST") {
      // Must precede the count of groups: an option with floor 4 and one group would otherwise be
      // returned as "LIST_ITEM_WITH_ONE_SLIDER".
      if (option.floor === NESTED + 1) return "LIST_ITEM_WITH_ONE_CAROUSEL";
      if (groups === 0) return "LIST_ITEM";
      return groups === 1 ? "LIST_ITEM_WITH_ONE_SLIDER" : "LIST_ITEM_WITH_MULTIPLE_SLIDERS";
    }
  }
  const isInCarousel =
    (depth === 2 && parent.variant === "ACCORDION_WITH_CAROUSEL") ||
    (depth === 4 && parent.variant === "CAROUSEL_WITH_HEADER");
  if (!isInCarousel) return "SLIDER_ITEM";
  return groups === 0 ? "CAROUSEL_ITEM" : "CAROUSEL_ITEM_WITH_SLIDER";
}
