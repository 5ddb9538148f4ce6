/** What an address calls "happy-hour" is "Happy Hour" to guests. */
export const inTitleCase = (slug: string) =>
  slug.replaceAll("-", " ").replace(/\b[a-z]/g, (initial) => initial.toUpperCase());
