/** True if ordinary seating is the only option, so that the guest has nothing to choose. */
export const isOrdinary = (seatingTypes: readonly string[] | null | undefined) =>
  seatingTypes?.length === 1 && ["DEFAULT", "STANDARD"].includes(seatingTypes[0]);

/** Formats "BAR_HIGH TOP" as "Bar high top". */
export function seatingName(type: string) {
  const name = type.replaceAll("_", " ").toLowerCase();
  return name.charAt(0).toUpperCase() + name.slice(1);
}
