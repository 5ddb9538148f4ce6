import type { Slot, ThemeComponents } from "./layer-components";

const radius = /Radius$/;

/** The same slots with square corners, for brands that have no others. Round buttons stay round. */
export function squareCorners(components: ThemeComponents): ThemeComponents {
  return Object.fromEntries(
    Object.entries(components).map(([kind, { baseStyle, variants }]) => [
      kind,
      {
        ...(baseStyle && { baseStyle: squareRecord(baseStyle) }),
        variants: Object.fromEntries(
          Object.entries(variants ?? {}).map(([name, slot]) => [name, squareSlot(name, slot)]),
        ),
      },
    ]),
  );
}

function squareSlot(name: string, slot: Slot): Slot {
  if (typeof slot === "function") return (props: object) => squareRecord(slot(props));
  if (typeof slot === "number") return /radius/i.test(name) ? 0 : slot;
  return squareRecord(slot);
}

function squareRecord(record: object): object {
  return Object.fromEntries(
    Object.entries(record).map(([key, value]) => [
      key,
      radius.test(key) && value !== "full" ? 0 : value,
    ]),
  );
}
