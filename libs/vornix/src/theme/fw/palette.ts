import type { BrandPalette } from "../colors/brand-colors";

export const palette = {
  scales: {
    primary: {
      50: "#60321B",
      75: "#914B29",
      100: "#C16436",
      125: "#D08B68",
      150: "#E0B29B",
      200: "#C16436",
      400: "#C16436",
    },
    secondary: {
      50: "#AF272F",
      75: "#FAF2EE",
      100: "#FFFCFA",
      125: "#C16436",
      150: "#FAF2EE",
      175: "#FAF2EE",
      200: "#4E311D",
      300: "#C16436",
    },
    info: { 25: "#7EA8AF", 50: "#603D20" },
    background: { 100: "#FAF2EE", 200: "#EBE9E9", 300: "#DAD4D5", 400: "#FAF2EE" },
  },
  roles: {
    accent: "primary.100",
    accentDark: "primary.75",
    action: "secondary.300",
    highlight: "#AF272F",
    heading: "#4E311D",
  },
  inks: { "#C16436": "#A0532D" },
} satisfies BrandPalette;
