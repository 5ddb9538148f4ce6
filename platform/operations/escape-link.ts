/** What an address can't hold: blanks, quotes, letters with accents, and "%" before no code. */
const forbidden = /%(?![\da-f]{2})|[^\w!#$%&'()*+,\-./:;=?@[\]~]+/gi;

/**
 * Writes such characters as percent codes: older iPhones open nothing otherwise. Codes that are
 * there already stay as they are.
 */
export const escapeLink = (url: string) => url.replace(forbidden, encodeURIComponent);
