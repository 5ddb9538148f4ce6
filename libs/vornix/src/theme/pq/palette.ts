import type { BrandPalette } from "../colors/brand-colors";

export const palette = {
  scales: {
    primary: {
      50: "#512015",
      75: "#793020",
      100: "#A2402A",
      125: "#B9705F",
      150: "#D09F94",
      200: "#A2402A",
      400: "#A8AD00",
    },
    secondary: {
      50: "#A8AD00",
      75: "#F3F4E7",
      100: "#FBFBF7",
      125: "#54301A",
      150: "#D7D2CB",
      175: "#F3F4EA",
      200: "#54301A",
      300: "#A2402A",
    },
    info: { 25: "#000000", 50: "#4D2C42" },
    background: { 100: "#F3F4EA", 200: "#EBE9E9", 300: "#DAD4D5", 400: "#D7D2CB" },
  },
  roles: {
    accent: "primary.100",
    accentDark: "primary.75",
    action: "secondary.300",
    highlight: "#A8AD00",
    heading: "#4E311D",
    text: "#2A2C25",
    dark: "#532A43",
  },
} satisfies BrandPalette;
