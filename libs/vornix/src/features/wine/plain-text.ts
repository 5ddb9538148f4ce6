/** "Château" reads "Chateau": guests search without accents, and lists are sorted as if none stood there. */
export const withoutAccents = (text: string): string =>
  text.normalize("NFD").replace(/\p{Diacritic}/gu, "");
