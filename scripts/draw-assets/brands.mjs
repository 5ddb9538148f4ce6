/**
 * What sets the brands' pictures and icons apart. `colors` follow the brand's theme: ink for icons
 * beside text, header for icons in the top bar. `logo` gives a Lucide icon as its mark, a face and
 * the letters' spacing; `sharp` brands draw icons with square corners and ends. `table` is how the
 * brand serves: the tabletop, the napkins, the line on the plates, the dishes and the drink. Marks
 * and kitchens were drawn by lot.
 */
export const brands = {
  PQ: {
    name: "Pennafor",
    logo: { mark: "gem", face: "cabin/700Bold", spacing: 0 },
    table: {
      wood: "oak",
      cloth: "#f3efe6",
      plate: "#A2402A",
      dishes: [
        "spaghetti-meatballs",
        "garlic-breadsticks",
        "caesar-salad",
        "chicken-alfredo",
        "tomato-soup",
      ],
      drink: "red",
    },
    colors: {
      accent: "#A2402A",
      dark: "#512015",
      second: "#A8AD00",
      tint: "#F3F4EA",
      ink: "#4E311D",
    },
  },
  DZ: {
    name: "Dunmarrow",
    logo: { mark: "moon", face: "league-gothic/400Regular", spacing: 0.06, capitals: true },
    table: {
      wood: "walnut",
      cloth: "#d9cfc2",
      plate: "#782434",
      dishes: ["bacon-burger", "chicken-wings", "nachos", "steak-salad", "black-bean-soup"],
      drink: "cola",
    },
    colors: {
      accent: "#782434",
      dark: "#2D2926",
      second: "#DC440A",
      tint: "#F2EFEA",
      ink: "#55111E",
    },
  },
  FW: {
    name: "Fenwise",
    logo: { mark: "compass", face: "oswald/600SemiBold", spacing: 0.03 },
    table: {
      wood: "oak",
      cloth: "#4E311D",
      plate: "#C16436",
      dishes: ["fish-tacos", "fried-shrimp", "crab-legs", "fish-and-chips", "clam-chowder"],
      drink: "punch",
    },
    colors: {
      accent: "#C16436",
      dark: "#4E311D",
      second: "#AF272F",
      tint: "#FAF2EE",
      ink: "#4E311D",
    },
  },
  MQ: {
    name: "Mallowmere",
    logo: { mark: "ribbon", face: "bebas-neue/400Regular", spacing: 0.08, capitals: true },
    table: {
      wood: "walnut",
      cloth: "#efe6d6",
      plate: "#A1784D",
      dishes: ["ribeye", "baked-potato", "wedge-salad", "steak-and-lobster", "french-onion-soup"],
      drink: "beer",
    },
    colors: {
      accent: "#A1784D",
      dark: "#503C27",
      second: "#AF272F",
      tint: "#F9F8F1",
      ink: "#4E311D",
    },
  },
  QN: {
    name: "Quarrington",
    logo: {
      mark: "cat",
      face: "sorts-mill-goudy/400Regular",
      spacing: 0.1,
      capitals: true,
      stacked: true,
    },
    table: {
      wood: "#f1ece2",
      cloth: "#1F1F1F",
      plate: "#86714D",
      dishes: ["steamed-lobster", "oysters", "linguine-clams", "crab-cakes", "clam-chowder"],
      drink: "white",
    },
    colors: {
      accent: "#86714D",
      dark: "#1F1F1F",
      second: "#A96F3E",
      tint: "#ECE3CA",
      ink: "#3B3734",
      header: "#FFFFFF",
    },
    sharp: true,
  },
  A38: {
    name: "Ambervale 38",
    logo: { mark: "umbrella", face: "jost/400Regular", spacing: 0.14, capitals: true },
    table: {
      wood: "ash",
      cloth: "#73994A",
      plate: "#73994A",
      dishes: ["sirloin", "corn-on-the-cob", "pork-chop", "grilled-chicken", "potato-soup"],
      drink: "tea",
    },
    colors: {
      accent: "#73994A",
      dark: "#394D25",
      second: "#D38232",
      tint: "#F9F7F0",
      ink: "#404040",
    },
    sharp: true,
  },
  UZ: {
    name: "Ulverdan",
    logo: { mark: "bird", face: "montserrat/700Bold", spacing: 0.12, capitals: true },
    table: {
      wood: "grey",
      cloth: "#E9EAEC",
      plate: "#485062",
      dishes: ["prime-rib", "oysters", "beet-goat-cheese-salad", "short-ribs", "french-onion-soup"],
      drink: "beer",
    },
    colors: {
      accent: "#485062",
      dark: "#242831",
      second: "#8FA3B8",
      tint: "#E9EAEC",
      ink: "#292D36",
    },
    sharp: true,
  },
  NQ: {
    name: "Nuvamar",
    logo: { mark: "puzzle", face: "poppins/600SemiBold", spacing: 0.02, stacked: true },
    table: {
      wood: "ash",
      cloth: "#00A9A1",
      plate: "#8F278A",
      dishes: [
        "grilled-salmon",
        "spinach-salad",
        "vegetable-flatbread",
        "roast-chicken",
        "tomato-soup",
      ],
      drink: "white",
    },
    colors: {
      accent: "#8F278A",
      dark: "#481445",
      second: "#00A9A1",
      tint: "#F0FFFF",
      ink: "#481445",
    },
  },
  IW: {
    name: "Ironwyke",
    logo: { mark: "bell", face: "lato/700Bold", spacing: 0.16, capitals: true },
    table: {
      wood: "slate",
      cloth: "#E2DBCC",
      plate: "#6F644F",
      dishes: ["jerk-chicken", "coconut-shrimp", "island-salad", "mahi-mahi", "black-bean-soup"],
      drink: "punch",
    },
    colors: {
      accent: "#6F644F",
      dark: "#383228",
      second: "#894438",
      tint: "#F5F0E7",
      ink: "#3B3834",
    },
    sharp: true,
  },
  JX: {
    name: "Jarrowick",
    logo: {
      mark: "mountain",
      face: "libre-franklin/800ExtraBold",
      spacing: -0.01,
      capitals: true,
    },
    table: {
      wood: "slate",
      cloth: "#BE2F37",
      plate: "#BE2F37",
      dishes: ["baby-back-ribs", "cheeseburger", "french-fries", "cobb-salad", "potato-soup"],
      drink: "beer",
    },
    colors: {
      accent: "#BE2F37",
      dark: "#1C1A1A",
      second: "#D38232",
      tint: "#EDEDEC",
      ink: "#000000",
    },
    sharp: true,
  },
  WJ: {
    name: "Wenjarra",
    logo: { mark: "feather", face: "londrina-solid/900Black", spacing: -0.01 },
    table: {
      wood: "ash",
      cloth: "#009BE5",
      plate: "#E50019",
      dishes: ["filet-mignon", "seared-scallops", "asparagus", "lobster-tail", "lobster-bisque"],
      drink: "tea",
    },
    colors: {
      accent: "#E50019",
      dark: "#006A9E",
      second: "#F29A07",
      tint: "#DCF1F5",
      ink: "#222222",
    },
  },
};

/**
 * Brands whose phones draw in another one's theme (`environment/brands.ts`). There, what goes with the
 * theme has that brand's colours.
 */
export const themesOnPhones = { UZ: "PQ", IW: "PQ", WJ: "PQ" };

/** Concept codes that draw with another brand's pictures. */
export const sharedBrands = { PQC: "PQ" };
