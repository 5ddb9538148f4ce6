/** Returns HTML that lists the items. Tags in their names are escaped. */
export function getUnavailableItemsForError(
  items: readonly { displayName?: string | null }[] | null | undefined,
): string {
  if (!Array.isArray(items)) return "";
  return items.map((item) => `<p><b>-${withoutTags(item?.displayName ?? "")}</b></p>`).join("");
}

/** Doesn't escape "&", so that character references such as "&reg;" still work. */
const withoutTags = (name: string) => name.replaceAll("<", "&lt;").replaceAll(">", "&gt;");
