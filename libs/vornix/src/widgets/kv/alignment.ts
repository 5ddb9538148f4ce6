const horizontal = {
  left: "flex-start",
  center: "center",
  right: "flex-end",
  "space-between": "space-between",
  "space-around": "space-around",
  "space-evenly": "space-evenly",
} as const;

const vertical = {
  top: "flex-start",
  center: "center",
  bottom: "flex-end",
  stretch: "stretch",
} as const;

export interface Alignment {
  halign?: keyof typeof horizontal;
  valign?: keyof typeof vertical;
}

/** Returns the flexbox styles for a row or a column. */
export function alignmentOf({ halign, valign }: Alignment, isRow: boolean) {
  const [x, y] = [halign && horizontal[halign], valign && vertical[valign]];
  return isRow ? { justifyContent: x, alignItems: y } : { justifyContent: y, alignItems: x };
}
