/** Converts a slug to a title: "happy-hour" becomes "Happy Hour". */
export const inTitleCase = (slug: string) =>
  slug.replaceAll("-", " ").replace(/\b[a-z]/g, (initial) => initial.toUpperCase());
