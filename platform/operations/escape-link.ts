/**
 * Characters that a URL can't contain, such as spaces and accented letters, and any "%" that starts
 * no percent code.
 */
const forbidden = /%(?![\da-f]{2})|[^\w!#$%&'()*+,\-./:;=?@[\]~]+/gi;

/** Percent-encodes characters that a URL can't contain. Existing percent codes are kept. */
export const escapeLink = (url: string) => url.replace(forbidden, encodeURIComponent);
