/** The id of the list of suggestions, which lets the field recognise presses on it. */
export const resultsId = "location-search-results";
