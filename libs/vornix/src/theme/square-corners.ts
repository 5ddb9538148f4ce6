import type { StyleRecord } from "vornix/ui/style/style-types";
import type { ThemeComponents, Variant } from "vornix/ui/style/theme-types";

/** The same slots with square corners, for brands that have no others. Round buttons stay round. */
export function squareCorners(components: ThemeComponents): ThemeComponents {
  return Object.fromEntries(
    Object.entries(components).map(([kind, { baseStyle, variants = {} }]) => [
      kind,
      {
        baseStyle: baseStyle && squareRecord(baseStyle),
        variants: Object.fromEntries(
          Object.entries(variants).map(([name, slot]) => [name, squareSlot(name, slot)]),
        ),
      },
    ]),
  );
}

function squareSlot(name: string, slot: Variant): Variant {
  if (typeof slot === "function") return (props) => squareRecord(slot(props));
  if (typeof slot === "object") return squareRecord(slot);
  return /radius/i.test(name) ? 0 : slot;
}

function squareRecord(record: StyleRecord): StyleRecord {
  return Object.fromEntries(
    Object.entries(record).map(([key, value]) => [
      key,
      key.endsWith("Radius") && value !== "full" ? 0 : value,
    ]),
  );
}
