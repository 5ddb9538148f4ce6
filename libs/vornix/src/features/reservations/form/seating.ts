/** The table stands with all others: there is nothing to tell or to choose. */
export const isOrdinary = (seatingTypes: readonly string[] | null | undefined) =>
  seatingTypes?.length === 1 && ["DEFAULT", "STANDARD"].includes(seatingTypes[0]);

/** "BAR_HIGH TOP" is "Bar high top" to guests. */
export function seatingName(type: string) {
  const name = type.replaceAll("_", " ").toLowerCase();
  return name.charAt(0).toUpperCase() + name.slice(1);
}
