import type { LongListRef } from "vornix/widgets/scrollers/long-list";
import type { MenuRow } from "./menu-rows";

/** How far down the window the guest reads, as a share of its height. */
const readingLine = 0.25;

/**
 * The position of the category that the guest is at. Towards the end of the menu, where no further
 * category can reach the top, the line that counts moves down to the last one.
 */
export function categoryInSight(list: LongListRef, rows: readonly MenuRow[]): number {
  const { scroll, scrollLength, distanceFromEnd, positionAtIndex, start, end } = list.getState();
  const share = Math.max(readingLine, 1 - distanceFromEnd / scrollLength);
  const line = scroll + share * scrollLength;
  let index = Math.max(start, 0);
  while (index < end && positionAtIndex(index + 1) <= line) index += 1;
  return rows[index]?.categoryIndex ?? 0;
}
