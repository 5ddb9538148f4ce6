export const middleOfCountry = { latitude: 38.60873807347693, longitude: -98.41637915325165 };

/** The zoom level that shows the whole country. */
export const zoomOfCountry = (isNarrow: boolean) => (isNarrow ? 2.3 : 4);
