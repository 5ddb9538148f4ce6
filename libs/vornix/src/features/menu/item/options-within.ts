import { sumOfAmounts } from "vornix/api/services/payment-details";
import type { ConfigOption } from "./config-option";
import type { ConfigProperty } from "./config-property";

/** The options of the groups and everything below them, in the order of the menu. */
export const optionsWithin = (groups: readonly ConfigProperty[] | undefined): ConfigOption[] =>
  (groups ?? []).flatMap(({ options }) =>
    (options ?? []).flatMap((option) => [option, ...optionsWithin(option.options)]),
  );

/** The first option there that bears the id. Every tap asks, so it lists nothing on the way. */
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

/** What the options add to the price. None of them makes a dish cheaper. */
export const priceOf = (options: readonly ConfigOption[]): number =>
  sumOfAmounts(...options.map(({ price = 0 }) => Math.max(price, 0)));
