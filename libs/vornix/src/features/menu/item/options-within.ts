import { sumOfAmounts } from "vornix/api/services/payment-details";
import type { ConfigOption } from "./config-option";
import type { ConfigProperty } from "./config-property";

/** Returns all options of the groups, including those below other options, in the menu's order. */
export const optionsWithin = (groups: readonly ConfigProperty[] | undefined): ConfigOption[] =>
  (groups ?? []).flatMap(({ options }) =>
    (options ?? []).flatMap((option) => [option, ...optionsWithin(option.options)]),
  );

/** Returns the first option with the id. */
export function findOption(
  groups: readonly ConfigProperty[] | undefined,
  kind: "optionId" | "selectedId",
  id: string,
): ConfigOption | null {
  for (const { options } of groups ?? []) {
    for (const option of options ?? []) {
      const found = option[kind] === id ? option : findOption(option.options, kind, id);
      if (found) return found;
    }
  }
  return null;
}

/** Returns what the options add to the price. Negative prices count as zero. */
export const priceOf = (options: readonly ConfigOption[]): number =>
  sumOfAmounts(...options.map(({ price = 0 }) => Math.max(price, 0)));
