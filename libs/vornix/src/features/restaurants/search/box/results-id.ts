/** Names the list of suggestions, by which its field knows it. */
export const resultsId = "location-search-results";
