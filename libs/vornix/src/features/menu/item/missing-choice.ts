import type { ConfigPropertyViewData } from "./views";

/**
 * The first group in which the guest still has to choose. Looks only below what is selected: the
 * rest can't be missing, and nobody sees it.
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

/** The group itself, or the first below it, in which the guest still has to choose. */
export function missingWithin(group: ConfigPropertyViewData): ConfigPropertyViewData | undefined {
  if (group.isInvalid) return group;
  const chosen = group.options.filter(({ isSelected }) => isSelected);
  return findMissingChoice(chosen.flatMap(({ properties }) => properties));
}
