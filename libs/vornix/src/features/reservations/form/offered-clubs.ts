import { sisterClubs } from "vornix/core/account/sister-clubs";

/** The brands of the group by the names of their logos. */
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

/** The sister brands' clubs that a guest may join with a reservation, which names them by brand. */
export const offeredClubs = (setting: string | undefined) =>
  sisterClubs(setting).map(({ clubName, imageName }) => ({
    clubName: brandOfLogo[clubName],
    imageName,
  }));
