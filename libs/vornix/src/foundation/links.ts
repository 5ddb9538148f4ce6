/**
 * Whether an untrusted URL may be opened. Rejects `javascript:` and the like, which would run in
 * the page.
 */
export const isSafeToOpen = (address: string): boolean =>
  /^(\/|https?:|mailto:|tel:|sms:)/i.test(address);

export const isValidThirdPartyLink = (link: string | null | undefined): boolean =>
  /^https?:\/\//.test(link ?? "");

/**
 * Adds "https://", unless the link begins with "http://" or "https://". Returns an empty string if
 * there is no link.
 */
export const appendProtocolToLink = (link: string | null | undefined): string =>
  !link || isValidThirdPartyLink(link) ? (link ?? "") : `https://${link}`;

/** Adds "https://" to the link, or replaces its "http://" by it. */
export const enforceHTTPS = <T extends string | null | undefined>(link: T): T | string =>
  link && `https://${link.replace(/^https?:\/\//i, "")}`;
