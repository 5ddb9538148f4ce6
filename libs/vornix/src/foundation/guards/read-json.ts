/**
 * Reads what the app stored earlier. Text that is missing, broken, or written in a form that this
 * version doesn't know counts as missing: a bad record must never keep the app from starting.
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
