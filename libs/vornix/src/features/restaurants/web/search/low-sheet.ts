/** The low height of the search's sheet, in percent of the page. */
export const lowSheet = 100 / 2.8;
