/** Removes accents, so that "Château" becomes "Chateau". */
export const withoutAccents = (text: string): string =>
  text.normalize("NFD").replace(/\p{Diacritic}/gu, "");
