/** Returns HTML that lists the items in an error dialog. Tags in their names are escaped. */
export function getUnavailableItemsForError(
  items: readonly { displayName?: string | null }[] | null | undefined,
): string {
  if (!Array.isArray(items)) return "";
  return items.map((item) => `<p><b>-${withoutTags(item?.displayName ?? "")}</b></p>`).join("");
}

/** Keeps character references such as "&reg;", because names on menus contain them. */
const withoutTags = (name: string) => name.replaceAll("<", "&lt;").replaceAll(">", "&gt;");
