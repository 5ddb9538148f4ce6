import type { BrandPalette } from "../colors/brand-colors";

export const palette = {
  scales: {
    primary: {
      50: "#8C1319",
      75: "#EC3F47",
      100: "#BE2F37",
      125: "#CE6369",
      150: "#DF979B",
      200: "#8C1319",
      400: "#BE2F37",
    },
    secondary: {
      50: "#BE2F37",
      75: "#EDEDEC",
      100: "#FFFFFF",
      125: "#7B151A",
      150: "#EDEDEC",
      175: "#EDEDEC",
      200: "#D38232",
      300: "#BE2F37",
    },
    info: { 25: "#000000", 50: "#6D6D6D" },
    background: { 100: "#F8E0E2", 200: "#EBE9E9", 300: "#DAD4D5", 400: "#F8E0E2" },
  },
  roles: {
    accent: "primary.100",
    accentDark: "primary.50",
    action: "secondary.300",
    heading: "#000000",
    panel: "secondary.75",
    dark: "#000000",
  },
  tokens: {
    nonExpandedAccordionBackground: "#303030",
    menuDetailAccordionDownArrowColor: "#FFFFFF",
    menuDetailAccordionTextColor: "#FFFFFF",
    accordionDescription: "#FFFFFF",
  },
  inks: { "#989182": "#606060", "#D38232": "#A05E1C" },
} satisfies BrandPalette;
