import type { ConfigPropertyViewData } from "./views";

/**
 * Returns the first group with an error for a missing choice. Ignores groups below options that
 * aren't selected.
 */
export function findMissingChoice(
  groups: readonly ConfigPropertyViewData[] | undefined,
): ConfigPropertyViewData | undefined {
  for (const group of groups ?? []) {
    const missing = missingWithin(group);
    if (missing) return missing;
  }
  return undefined;
}

/** Returns the group itself or the first one below it with an error for a missing choice. */
export function missingWithin(group: ConfigPropertyViewData): ConfigPropertyViewData | undefined {
  if (group.isInvalid) return group;
  const chosen = group.options.filter(({ isSelected }) => isSelected);
  return findMissingChoice(chosen.flatMap(({ properties }) => properties));
}
