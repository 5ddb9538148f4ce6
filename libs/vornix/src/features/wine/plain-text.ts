/** "Château" gives "Chateau", as guests type it. */
export const withoutAccents = (text: string): string =>
  text.normalize("NFD").replace(/\p{Diacritic}/gu, "");
