/** Maps the alignment names of `KVContainer` to flexbox values. */
const across = {
  left: "flex-start",
  center: "center",
  right: "flex-end",
  "space-between": "space-between",
  "space-around": "space-around",
  "space-evenly": "space-evenly",
} as const;

const down = {
  top: "flex-start",
  center: "center",
  bottom: "flex-end",
  stretch: "stretch",
} as const;

export interface Alignment {
  halign?: keyof typeof across;
  valign?: keyof typeof down;
}

/** Returns the flexbox styles for a row or a column. */
export function alignmentOf({ halign, valign }: Alignment, isRow: boolean) {
  const [x, y] = [halign && across[halign], valign && down[valign]];
  return isRow ? { justifyContent: x, alignItems: y } : { justifyContent: y, alignItems: x };
}
