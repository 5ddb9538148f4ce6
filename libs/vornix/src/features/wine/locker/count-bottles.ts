import type { LockerWine } from "vornix/api/types/wine-locker-types";

/** Identifies a bottle's wine. Bottles without its id count as different wines. */
export const wineOf = ({ genomeWineID, lockerWineID }: LockerWine) =>
  genomeWineID ?? `bottle ${lockerWineID}`;

type Row<Bottle> = Bottle & { quantity: number };

/** Adds a bottle to the row of its wine. A new row has the data of its first bottle. */
export function countBottle<Bottle extends object>(
  rows: readonly Row<Bottle>[],
  bottle: Bottle,
  wineOf: (bottle: Bottle) => unknown,
): Row<Bottle>[] {
  const counted = rows.find((row) => wineOf(row) === wineOf(bottle));
  if (!counted) return [...rows, { ...bottle, quantity: 1 }];
  return rows.map((row) => (row === counted ? { ...row, quantity: row.quantity + 1 } : row));
}

/** Returns one row for each wine, with the number of its bottles. */
export const countBottles = <Bottle extends object>(
  bottles: readonly Bottle[],
  wineOf: (bottle: Bottle) => unknown,
) => bottles.reduce<Row<Bottle>[]>((rows, bottle) => countBottle(rows, bottle, wineOf), []);
