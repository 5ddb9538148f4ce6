import { sisterClubs } from "vornix/core/account/sister-clubs";

/** Brand codes by the names of the brands' logos. */
const brandOfLogo: Readonly<Record<string, string>> = {
  "general-pq-Logo": "PQ",
  "general-dunmarrow-logo": "DZ",
  "general-fenwise-logo": "FW",
  "general-mallow-logo": "MQ",
  "general-nuvamar--logo": "NQ",
  "general-quarr-logo": "QN",
  "general-ulverdan-logo": "UZ",
  "general-ambervale-logo": "A38",
  "general-jx-logo": "JX",
};

/**
 * Returns the clubs that the setting lists. `clubName` is the brand's code, or undefined if the
 * brand's logo isn't in `brandOfLogo`.
 */
export const offeredClubs = (setting: string | undefined) =>
  sisterClubs(setting).map(({ clubName, imageName }) => ({
    clubName: brandOfLogo[clubName],
    imageName,
  }));
