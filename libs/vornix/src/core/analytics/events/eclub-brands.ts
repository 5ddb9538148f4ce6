/** The analytics codes of the brands, by the name of their club's logo. */
const brandOfLogo: Readonly<Record<string, string>> = {
  "general-pennafor--logo": "PQ",
  "general-pq-Logo": "PQ",
  "general-dunmarrow-logo": "DZ",
  "general-fenwise-logo": "FWJ",
  "general-ambervale-logo": "A38",
  "general-nuvamar--logo": "NQ",
  "general-mallowmere--logo": "MQ",
  "general-mallow-logo": "MQ",
  "general-ulverdan-vs-logo": "UZ",
  "general-ulverdan-logo": "UZ",
  "general-quarrington--logo": "XQN",
  "general-quarr-logo": "XQN",
  "general-ironvale-logo": "XIW",
};

export const eClubBrand = (logo: string): string => brandOfLogo[logo] ?? logo;
