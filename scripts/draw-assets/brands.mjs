/**
 * What sets the brands' pictures and icons apart. `colors` follow the brand's theme: ink for icons
 * beside text, header for icons in the top bar. `logo` gives a Lucide icon as its mark, a face and
 * the letters' spacing; `sharp` brands draw icons with square corners and ends.
 */
export const brands = {
  PQ: {
    name: "Pennafor",
    logo: { mark: "olive-branch", face: "sorts-mill-goudy/400Regular_Italic", spacing: 0 },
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
    logo: { mark: "beef", face: "league-gothic/400Regular", spacing: 0.06, capitals: true },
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
    logo: { mark: "flame", face: "oswald/600SemiBold", spacing: 0.03 },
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
    logo: { mark: "star", face: "bebas-neue/400Regular", spacing: 0.08, capitals: true },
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
      mark: "crown",
      face: "sorts-mill-goudy/400Regular",
      spacing: 0.1,
      capitals: true,
      stacked: true,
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
    logo: { mark: "leaf", face: "jost/400Regular", spacing: 0.14, capitals: true },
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
    logo: { mark: "anchor", face: "cabin/700Bold", spacing: 0.12, capitals: true },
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
    logo: { mark: "tree-palm", face: "poppins/600SemiBold", spacing: 0.02, stacked: true },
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
    logo: { mark: "shell", face: "sorts-mill-goudy/400Regular", spacing: 0.16, capitals: true },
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
      mark: "flame-kindling",
      face: "libre-franklin/800ExtraBold",
      spacing: -0.01,
      capitals: true,
    },
    colors: {
      accent: "#BE2F37",
      dark: "#1C1A1A",
      second: "#D38232",
      tint: "#F6EDED",
      ink: "#000000",
    },
    sharp: true,
  },
  WJ: {
    name: "Wenjarra",
    logo: { mark: "sun", face: "montserrat/800ExtraBold", spacing: -0.01 },
    colors: {
      accent: "#E50019",
      dark: "#006A9E",
      second: "#F29A07",
      tint: "#DCF1F5",
      ink: "#222222",
    },
  },
};

/** Concept codes that draw with another brand's pictures. */
export const sharedBrands = { PQC: "PQ" };
