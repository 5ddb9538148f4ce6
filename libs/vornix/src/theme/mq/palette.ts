import type { BrandPalette } from "../colors/brand-colors";

export const palette = {
  scales: {
    primary: {
      50: "#503C27",
      75: "#795A3A",
      100: "#A1784D",
      125: "#B89A7A",
      150: "#D0BBA6",
      200: "#A1784D",
      400: "#A1784D",
    },
    secondary: {
      50: "#030000",
      75: "#F6F6F6",
      100: "#FBF9F7",
      125: "#A1784D",
      150: "#E1D6CA",
      175: "#E1D6CA",
      200: "#AF272F",
      300: "#A1784D",
    },
    info: { 25: "#000000", 50: "#030000" },
    background: { 100: "#F9F8F1", 200: "#EBE9E9", 300: "#DAD4D5", 400: "#F2EFEA" },
  },
  roles: {
    accent: "primary.100",
    accentDark: "primary.75",
    action: "secondary.300",
    heading: "#4E311D",
    dark: "#131313",
  },
  inks: { "#A1784D": "#82613E" },
} satisfies BrandPalette;
