/** How much of the search its sheet covers at first, in percent. */
export const lowSheet = 100 / 2.8;
