/** "LARGE_FORMAT" gives "Large Format", "$40 to $200" gives "$40 To $200". */
export const wineLabel = (name: string): string =>
  name
    .replace("_", " ")
    .toLowerCase()
    .replace(/(^|[\s-])(\p{L})/gu, (_, before, letter) => before + letter.toUpperCase());
