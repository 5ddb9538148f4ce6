import { createInstance } from "i18next";
import { getEnvProps } from "./environment";

const language = "en";
const namespace = "translation";

/**
 * The app's texts, by flat keys such as "label.locationsearch.joinwaitlist.cta". The server's
 * bundle may hold a text for a key; the English default stands where the text is used, because one
 * key has different defaults in different places. It works from the start, and the bundle's texts
 * come in once they are loaded.
 */
const i18n = createInstance({
  lng: language,
  ns: [namespace],
  defaultNS: namespace,
  keySeparator: false,
  nsSeparator: false,
  // What a text is put into escapes it, if it has to.
  interpolation: { escapeValue: false, prefix: "${", suffix: "}" },
  resources: { [language]: { [namespace]: {} } },
  initAsync: false,
  debug: getEnvProps().NODE_ENV === "development",
});
i18n.init();

export default i18n;

/** Values for the placeholders `${0}`, `${1}` or `${name}`: a list, or a record by name. */
type TextValues = readonly unknown[] | Readonly<Record<string, unknown>>;

/**
 * The bundle's text for the key, or else the default; placeholders are filled in either.
 *
 *     t("text.ot_status.3h1", `See you at ${time}.`, [time])
 */
export function t(key: string, english: string = key, values?: TextValues): string {
  // Most texts have no placeholders, and a long menu looks up thousands of them.
  if (!values) return i18n.getResource(language, namespace, key) ?? english;
  return i18n.t(key, { defaultValue: english, replace: { ...values } });
}

/** Some parts of a screen show only when the bundle has a text for them. */
export const hasText = (key: string): boolean => i18n.exists(key);

/** Takes over the texts of the server's resource bundle; without any, the defaults stay. */
export async function initi18n(
  bundle?: { appConfigData?: Record<string, string> | null } | null,
): Promise<void> {
  const texts = bundle?.appConfigData;
  if (texts) i18n.addResourceBundle(language, namespace, texts, false, true);
}
