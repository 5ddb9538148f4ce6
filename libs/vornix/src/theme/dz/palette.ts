import type { BrandPalette } from "../colors/brand-colors";

export const palette = {
  scales: {
    primary: {
      50: "#3C121A",
      75: "#5A1B27",
      100: "#782434",
      125: "#9A5B67",
      150: "#BB9199",
      200: "#782434",
      400: "#821A2E",
    },
    secondary: {
      50: "#DC440A",
      75: "#F2EFEA",
      100: "#F5F4F4",
      125: "#2D2926",
      150: "#D5D4D4",
      175: "#E5E4E0",
      200: "#55111E",
      300: "#821A2E",
    },
    info: { 25: "#000000", 50: "#2D2926" },
    background: { 100: "#F2EFEA", 200: "#EBE9E9", 300: "#DAD4D5", 400: "#F2EFEA" },
  },
  roles: {
    accent: "primary.100",
    accentDark: "primary.75",
    action: "secondary.300",
    highlight: "#DC440A",
    heading: "#55111E",
    dark: "#212020",
  },
  tokens: {
    disableJoinWaitlistColor: "#8A8A8A",
    locationSearchActiveTab: "#782434",
    locationSearch3Tabs: "#E5E4E0",
    searchBarBackgroundForThreeTabs: "#F2F0F0",
  },
  inks: { "#8A8A8A": "#606060" },
} satisfies BrandPalette;
