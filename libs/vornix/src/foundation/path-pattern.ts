/**
 * What a path with placeholders fits: `{name}` stands for one segment or a part of one, and
 * `{name...}` for all that is left.
 */
export const pathPattern = (path: string) =>
  new RegExp(
    `^${path
      .replace(/[.*+?^$()|[\]\\]/g, "\\$&")
      .replace(/\{(\w+)\\.\\.\\.\}/g, "(?<$1>.+)")
      .replace(/\{(\w+)\}/g, "(?<$1>[^/]+)")}$`,
  );

/** What stands for the placeholders in a path; null when it doesn't fit. */
export function matchPath(pattern: RegExp, path: string): Record<string, string> | null {
  const match = pattern.exec(path);
  if (!match) return null;
  return Object.fromEntries(
    Object.entries(match.groups ?? {}).map(([name, value]) => [name, decode(value)]),
  );
}

/** An address can be anything; what can't be decoded stays as it is. */
function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
