/** One row for each wine, with the number of its bottles; a row looks like the first of them. */
export function countBottles<Bottle extends object>(
  bottles: readonly Bottle[],
  wineOf: (bottle: Bottle) => unknown,
): (Bottle & { quantity: number })[] {
  const rows = new Map<unknown, Bottle & { quantity: number }>();
  for (const bottle of bottles) {
    const wine = wineOf(bottle);
    const row = rows.get(wine);
    if (row) row.quantity += 1;
    else rows.set(wine, { ...bottle, quantity: 1 });
  }
  return [...rows.values()];
}
