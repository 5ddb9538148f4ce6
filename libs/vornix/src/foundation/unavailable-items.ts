/** Markup that lists items in an error dialog. Their names are text, never markup. */
export function getUnavailableItemsForError(
  items: readonly { displayName?: string | null }[] | null | undefined,
): string {
  if (!Array.isArray(items)) return "";
  return items.map((item) => `<p><b>-${withoutTags(item?.displayName ?? "")}</b></p>`).join("");
}

/** Character references such as "&reg;" stay: menus write names with them. */
const withoutTags = (name: string) => name.replaceAll("<", "&lt;").replaceAll(">", "&gt;");
