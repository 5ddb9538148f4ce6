import type { Locker } from "vornix/api/types/wine-locker-types";
import { sortByField } from "../../sort-by-field";

/** Returns the lockers whose own name, or the name of one of their wines, contains the text. */
export function findLockers(lockers: readonly Locker[], text: string): Locker[] {
  const wanted = text.toLowerCase();
  const holds = ({ name = "" }: { name?: string | null }) =>
    (name ?? "").toLowerCase().includes(wanted);
  return sortByField(
    lockers.filter((locker) => holds(locker) || (locker.lockerWines ?? []).some(holds)),
    "name",
  );
}
