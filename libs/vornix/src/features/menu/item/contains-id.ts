const isLetterOrDigit = (character: string | undefined) => /^[a-z0-9]$/i.test(character ?? "");

/** Whether a setting names the id: "7, 12" names 12, but not 1. The separator may be anything. */
export function containsId(setting: string | undefined, id: string): boolean {
  if (!setting || !id) return false;
  for (let at = setting.indexOf(id); at >= 0; at = setting.indexOf(id, at + 1)) {
    if (!isLetterOrDigit(setting[at - 1]) && !isLetterOrDigit(setting[at + id.length])) return true;
  }
  return false;
}
