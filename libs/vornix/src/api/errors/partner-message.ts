import { t } from "vornix/foundation/texts";

/** Turns "QUOTE HAS-EXPIRED" into "Quote Has Expired". */
const startCase = (text: string) =>
  (text.toLowerCase().match(/[\p{L}\p{N}']+/gu) ?? [])
    .map((word) => word[0].toUpperCase() + word.slice(1))
    .join(" ");

/**
 * Replaces an error message of the delivery partner, which has pairs of a code and a text, joined
 * by "::". The new message is the brand's text for these codes, or else the partner's text.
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
