import { memo, type ReactNode, useMemo } from "react";

type DrawItem = (info: object) => ReactNode;

interface ListItemProps {
  /** The argument of `renderItem`. */
  info: object;
  draw: DrawItem;
  extraData: unknown;
}

const isSame = (one: object, other: object) =>
  Object.entries(one).every(([name, value]) => Object.is(value, other[name as keyof typeof other]));

const ListItem = memo(
  ({ draw, info }: ListItemProps) => draw(info),
  (before, after) =>
    before.draw === after.draw &&
    before.extraData === after.extraData &&
    isSame(before.info, after.info),
);

/**
 * Returns a `renderItem` that doesn't render unchanged items again. In browsers, lists call it for
 * all items whenever scrolling adds one.
 */
export function useListItems<Draw>(renderItem: Draw, extraData: unknown): Draw {
  return useMemo(() => {
    if (typeof renderItem !== "function") return renderItem;
    const draw = renderItem as unknown as DrawItem;
    const drawOnce: DrawItem = (info) => <ListItem draw={draw} extraData={extraData} info={info} />;
    return drawOnce as Draw;
  }, [renderItem, extraData]);
}
