export const InstanceState = { Valid: "VALID" } as const;

export const Name = {
  Coravin: "Coravin",
  HalfBottles: "Half Bottles",
  Splits: "Splits",
  The15LiterMagnum: "1.5 Liter (Magnum)",
  The3Liter: "3 Liter",
  The90PtClub: "90 Pt. Club",
} as const;

/** The names of the wine list's categories, with "_" instead of spaces. */
export const CATEGORIES = {
  varietalName: "VARIETAL",
  flavorName: "FLAVOR",
  regionName: "REGION",
  NinetyPointClub: "90_POINT_CLUB",
  halfBottles: "HALF_BOTTLES",
  largeFormat: "LARGE_FORMAT",
  pairings: "FOOD_PAIRINGS",
} as const;

export const WineSize = {
  HALF_BOTTLE: "HALF_BOTTLE",
  LARGE_FORMAT: "LARGE_FORMAT",
  BOTTLE: "BOTTLE",
} as const;

/** The filters of the wine list, in display order. VARIETAL and PAIRINGS aren't shown. */
export const FilterNames = {
  REGION: "REGION",
  FLAVOR: "FLAVOR",
  PRICE: "PRICE",
  VINTAGE: "VINTAGE",
  SIZE: "SIZE",
  VARIETAL: "VARIETAL",
  PAIRINGS: "PAIRINGS",
} as const;

export interface Wine {
  wineID: string;
  name: string;
  vintage?: string;
  varietalName?: string;
  flavorName?: string;
  regionName?: string;
  subregionName?: string;
  countryName?: string;
  bottlePrice?: number;
  /** In milliliters. */
  bottleSize?: number;
  imageUrl?: string;
  tastingNotes?: string;
  badges?: { name: string }[];
  winePairingCodes?: { winePairingCode: string; name: string }[];
}

export interface WineListResponse {
  wines?: Wine[];
}
