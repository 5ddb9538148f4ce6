/** The middle of the country stands for a place that nobody knows. */
export const middleOfCountry = { latitude: 38.60873807347693, longitude: -98.41637915325165 };

/** How close the map is there. */
export const zoomOfCountry = (isNarrow: boolean) => (isNarrow ? 2.3 : 4);
