/** The id of the list of suggestions. */
export const resultsId = "location-search-results";
