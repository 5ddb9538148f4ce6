/** Formats "LARGE_FORMAT" as "Large Format", and "$40 to $200" as "$40 To $200". */
export const wineLabel = (name: string): string =>
  name
    .replace("_", " ")
    .toLowerCase()
    .replace(/(^|[\s-])(\p{L})/gu, (_, before, letter) => before + letter.toUpperCase());
