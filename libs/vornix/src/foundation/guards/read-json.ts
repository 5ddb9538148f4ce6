/**
 * Parses stored JSON. Returns null if the text is missing, broken or fails the check.
 *
 *     const isLogin = (value: unknown): value is SavedLogin =>
 *       typeof (value as SavedLogin).email === "string";
 *     const login = readJson(await platform.getFromSecureStore("LOGIN"), isLogin);
 */
export function readJson<T>(
  text: string | null | undefined,
  isValid: (value: unknown) => value is T,
): T | null {
  if (!text) return null;
  try {
    const value: unknown = JSON.parse(text);
    return isValid(value) ? value : null;
  } catch {
    return null;
  }
}
