const isLetterOrDigit = (character: string | undefined) => /^[a-z0-9]$/i.test(character ?? "");

/** Whether a list of ids in a setting contains the id: "7, 12" contains 12, but not 1. */
export function containsId(setting: string | undefined, id: string): boolean {
  if (!setting || !id) return false;
  for (let at = setting.indexOf(id); at >= 0; at = setting.indexOf(id, at + 1)) {
    if (!isLetterOrDigit(setting[at - 1]) && !isLetterOrDigit(setting[at + id.length])) return true;
  }
  return false;
}
