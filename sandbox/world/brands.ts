/**
 * Holds the table of restaurant brands that the sandbox serves, keyed by concept code, and the
 * type that is derived from its keys. Entries start from one of two presets for hours,
 * reservations and price level, then replace what differs. Text from outside goes through the type
 * guard at the end before it may index the table. Other code here reads a brand's price level to
 * build its menu and walks the codes to set up sample guests.
 */
export interface Brand {
  name: string;
  /** The number of the brand's first restaurant. */
  firstNumber: number;
  siteId: string;
  /** "HH:mm". */
  opens: string;
  /** "HH:mm". On Fridays and Saturdays, restaurants close an hour later. */
  closes: string;
  /** True if the brand's restaurants usually take reservations instead of having a waitlist. */
  takesReservations: boolean;
  /**
   * A factor for the base prices of dishes, applied before the catalogue rounds to .49 or .99. At
   * 1.2, a base price of 10 becomes 12 and then 11.99.
   */
  priceLevel: number;
  description: string;
  picture: string;
  /** The accent color of the sandbox's own pages. */
  accent: string;
}

/**
 * The presets are spread first in an entry, so fields written after them win. A38, for example,
 * keeps these hours but sets takesReservations to true.
 */
const casual = { opens: "11:00", closes: "22:00", takesReservations: false, priceLevel: 1 };
const fine = { opens: "16:00", closes: "22:00", takesReservations: true, priceLevel: 1.9 };

/**
 * One object serves both PQ and PQC, so a change here reaches both codes.
 */
const pennafor: Brand = {
  ...casual,
  name: "Pennafor",
  firstNumber: 1001,
  siteId: "pennaforSite",
  description: "Pasta made by hand, soups from the kettle and breadsticks warm from the oven.",
  picture: "restaurant-PQ",
  accent: "#793020",
};

/**
 * With satisfies, each entry is checked against Brand while the exact keys stay known. Annotating
 * the constant as a Record would turn ConceptCode into plain string.
 */
export const brands = {
  PQ: pennafor,
  PQC: pennafor,
  DZ: {
    ...casual,
    name: "Dunmarrow",
    firstNumber: 2001,
    siteId: "dunmarrowMobileSite",
    priceLevel: 1.2,
    description: "Burgers, wings and home cooking until late.",
    picture: "restaurant-DZ",
    accent: "#5A1B27",
  },
  FW: {
    ...casual,
    name: "Fenwise",
    firstNumber: 3001,
    siteId: "FenwiseSite",
    description: "Meat and fish from an open fire.",
    picture: "restaurant-FW",
    accent: "#914B29",
  },
  MQ: {
    ...casual,
    name: "Mallowmere",
    firstNumber: 4001,
    siteId: "mallowmereSite",
    priceLevel: 1.1,
    description: "Steaks cut by hand and grilled over a wood fire, and beers from near and far.",
    picture: "restaurant-MQ",
    accent: "#795A3A",
  },
  QN: {
    ...fine,
    name: "Quarrington",
    firstNumber: 5001,
    siteId: "QuarringtonSite",
    description:
      "The day's catch, an oyster bar, a quiet dining room, and a cellar that our guests share with us.",
    picture: "restaurant-QN",
    accent: "#64553A",
  },
  A38: {
    ...casual,
    name: "Ambervale 38",
    firstNumber: 6001,
    siteId: "ambervale38Site",
    takesReservations: true,
    priceLevel: 1.4,
    description: "A kitchen that cooks to match the hour, from lunch to dinner.",
    picture: "restaurant-A38",
    accent: "#415629",
  },
  UZ: {
    ...fine,
    name: "Ulverdan",
    firstNumber: 7001,
    siteId: "UlverdanSite",
    priceLevel: 1.8,
    description: "Chops, steaks, a fireplace and live music.",
    picture: "restaurant-UZ",
    accent: "#363C4A",
  },
  NQ: {
    ...casual,
    name: "Nuvamar",
    firstNumber: 8001,
    siteId: "nuvamarSite",
    priceLevel: 1.2,
    description: "Seasonal plates from the oven, with wines that suit them.",
    picture: "restaurant-NQ",
    accent: "#6B1D68",
  },
  IW: {
    ...fine,
    name: "Ironwyke",
    firstNumber: 9001,
    siteId: "IronwykeSite",
    description: "Food of the islands, long drinks and live music.",
    picture: "restaurant-IW",
    accent: "#534B3B",
  },
  JX: {
    ...casual,
    name: "Jarrowick",
    firstNumber: 11001,
    siteId: "JarrowickSite",
    priceLevel: 0.9,
    description: "Plates from the grill, sandwiches and salads for every day.",
    picture: "restaurant-JX",
    accent: "#BE2F37",
  },
  WJ: {
    ...casual,
    name: "Wenjarra",
    firstNumber: 12001,
    siteId: "WenjarraSite",
    description: "Dry-aged steaks.",
    picture: "restaurant-WJ",
    accent: "#A30012",
  },
} satisfies Record<string, Brand>;

export type ConceptCode = keyof typeof brands;

/**
 * Compares the name instead of the code, so that PQ and PQC both count.
 */
export const givesBreadsticks = (brand: ConceptCode) => brands[brand].name === "Pennafor";

/**
 * Checks own keys, so inherited names such as "toString" are rejected. The match is
 * case-sensitive: "PQ" passes and "pq" doesn't.
 */
export const isConceptCode = (text: string | undefined): text is ConceptCode =>
  text !== undefined && Object.hasOwn(brands, text);
