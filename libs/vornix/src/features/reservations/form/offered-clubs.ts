import { sisterClubs } from "vornix/core/account/sister-clubs";

/** The codes of the group's brands, by the names of their logos. */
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
 * Returns the sister brands' clubs that a guest can join with a reservation. `clubName` becomes the
 * brand's code.
 */
export const offeredClubs = (setting: string | undefined) =>
  sisterClubs(setting).map(({ clubName, imageName }) => ({
    clubName: brandOfLogo[clubName],
    imageName,
  }));
