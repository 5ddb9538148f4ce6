/** Menus are kept by hand, and now and then an entry of theirs is empty. */
export const presentEntries = <T>(entries: readonly (T | null | undefined)[] | null | undefined) =>
  (entries ?? []).filter((entry): entry is T => entry != null);
