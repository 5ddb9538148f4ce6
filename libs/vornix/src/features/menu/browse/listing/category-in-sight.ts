import type { LongListRef } from "vornix/widgets/scrollers/long-list";
import type { MenuRow } from "./menu-rows";

/** The current category is usually the one at this share of the list's visible height. */
const readingLine = 0.25;

/**
 * Returns the index of the current category. Near the end of the menu, the reading line moves down,
 * because the last categories can't scroll up to it.
 */
export function categoryInSight(list: LongListRef, rows: readonly MenuRow[]): number {
  const { scroll, scrollLength, distanceFromEnd, positionAtIndex, start, end } = list.getState();
  const share = Math.max(readingLine, 1 - distanceFromEnd / scrollLength);
  const line = scroll + share * scrollLength;
  let index = Math.max(start, 0);
  while (index < end && positionAtIndex(index + 1) <= line) index += 1;
  return rows[index]?.categoryIndex ?? 0;
}
