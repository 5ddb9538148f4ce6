import type { MenuList } from "../menu-list";

/** Selects the order's own time again, and returns to the times of its day. */
export async function returnToOwnTime(store: MenuList) {
  if (store.timeModel.dropChoice()) await store.fetchTimes();
}
