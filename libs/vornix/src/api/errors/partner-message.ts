import { t } from "vornix/foundation/texts";

/** Turns "QUOTE HAS-EXPIRED" into "Quote Has Expired". */
const startCase = (text: string) =>
  (text.toLowerCase().match(/[\p{L}\p{N}']+/gu) ?? [])
    .map((word) => word[0].toUpperCase() + word.slice(1))
    .join(" ");

/**
 * Replaces a message of the delivery partner, such as "CODE::Some text", by the brand's text for
 * this code, or else by the partner's own text.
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
