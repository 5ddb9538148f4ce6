/** The texts of the server's bundle by key, such as "label.locationsearch.joinwaitlist.cta". */
const texts = new Map<string, string>();

/**
 * Values for placeholders such as `${0}`, `${address.city}` or `{{name}}`: a list, or a record by
 * name.
 */
type TextValues = readonly unknown[] | Readonly<Record<string, unknown>>;

/**
 * Returns the bundle's text for the key, or else the default. Puts `values` into its placeholders.
 *
 *     t("text.ot_status.3h1", `See you at ${time}.`, [time])
 */
export function t(key: string, english: string = key, values?: TextValues): string {
  const text = texts.get(key) ?? english;
  // Values aren't escaped.
  return values
    ? text.replace(placeholder, (_, one, other) => readValue(values, one ?? other))
    : text;
}

const placeholder = /\$\{([^}]*)\}|\{\{([^}]*)\}\}/g;

function readValue(values: unknown, path: string): string {
  const value = path
    .trim()
    .split(".")
    .reduce((inner, name) => (inner as Record<string, unknown> | undefined)?.[name], values);
  return String(value ?? "");
}

export const hasText = (key: string): boolean => texts.has(key);

export const hasNonEmptyText = (key: string): boolean => Boolean(texts.get(key));

/** Adds the texts of the server's bundle. */
export async function initi18n(
  bundle?: { appConfigData?: Record<string, unknown> | null } | null,
): Promise<void> {
  for (const [key, text] of Object.entries(bundle?.appConfigData ?? {})) {
    if (typeof text === "string") texts.set(key, text);
  }
}

/** Removes the bundle's texts, for tests. */
export const forgetTexts = (): void => texts.clear();
