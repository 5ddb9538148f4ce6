import type { HappyHourCategory } from "vornix/api/types/happy-hour-types";
import type { CategorySection, HappyHourSection } from "vornix/foundation/brands/happy-hour-page";

type Categories = readonly HappyHourCategory[] | undefined;

/** Returns the categories of a section, sorted as in the given list. */
export const categoriesOf = ({ categoryID = [] }: CategorySection, categories: Categories = []) =>
  categories.filter(({ id }) => categoryID.includes(id));

/** Returns the legal disclaimers of categories above the `DISCLAIMER` section, each text once. */
export function disclaimersAbove(page: readonly HappyHourSection[], categories: Categories) {
  const footer = page.findIndex(({ type }) => type === "DISCLAIMER");
  const shown = (footer < 0 ? page : page.slice(0, footer))
    .filter((section) => section.type === "CATEGORY")
    .flatMap((section) => categoriesOf(section, categories));
  return new Set(shown.flatMap(({ legalDisclaimer }) => legalDisclaimer || []));
}
