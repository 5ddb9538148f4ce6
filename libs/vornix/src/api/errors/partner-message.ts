import { t } from "vornix/foundation/texts";

/** "QUOTE HAS-EXPIRED" becomes "Quote Has Expired". */
const startCase = (text: string) =>
  (text.toLowerCase().match(/[\p{L}\p{N}']+/gu) ?? [])
    .map((word) => word[0].toUpperCase() + word.slice(1))
    .join(" ");

/**
 * The delivery partner's faults arrive as pairs of a code and a text, all joined by "::". Puts
 * the text that the brand has for these codes into the record, or else the partner's own words.
 */
export function decodedError<T extends { errorMessage?: string }>(record: T): T {
  const parts = record.errorMessage?.split("::") ?? [];
  if (parts.length < 2) return record;
  const key = ["UBER", ...parts.filter((_, index) => index % 2 === 0)].join("_");
  const words =
    parts.length === 2
      ? parts[1]
      : parts.filter((_, index) => index > 2 && index % 2 === 1).join("\n");
  record.errorMessage = t(key, startCase(words));
  return record;
}
