import type { BrandPalette } from "../colors/brand-colors";

export const palette = {
  scales: {
    primary: {
      50: "#394D25",
      75: "#415629",
      100: "#73994A",
      125: "#BCC699",
      150: "#DCE6D1",
      200: "#73994A",
      400: "#73994A",
    },
    secondary: {
      50: "#73994A",
      75: "#F9F7F0",
      100: "#FDFCFA",
      125: "#73994A",
      150: "#F9F7F0",
      175: "#F9F7F0",
      200: "#D38232",
      300: "#73994A",
    },
    info: { 25: "#000000", 50: "#73994A" },
    background: { 100: "#F9F7F0", 200: "#EBE9E9", 300: "#DAD4D5", 400: "#F9F7F0" },
  },
  roles: {
    accent: "primary.100",
    accentDark: "primary.75",
    action: "secondary.300",
    highlight: "#D38232",
    heading: "#404040",
    text: "#282C25",
    muted: "#70695C",
    dark: "#394D25",
  },
  inks: { "#73994A": "#557036", "#989182": "#70695C", "#D38232": "#9F6226" },
} satisfies BrandPalette;
