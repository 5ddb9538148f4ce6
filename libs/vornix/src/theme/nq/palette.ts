import type { BrandPalette } from "../colors/brand-colors";

export const palette = {
  scales: {
    primary: {
      50: "#481445",
      75: "#6B1D68",
      100: "#8F278A",
      125: "#AB5DA7",
      150: "#C793C5",
      200: "#8F278A",
      400: "#00A9A1",
    },
    secondary: {
      50: "#00A9A1",
      75: "#E5F6F6",
      100: "#F6FCFC",
      125: "#EC008C",
      150: "#EDEDED",
      175: "#EDEDED",
      200: "#D38232",
      300: "#8F278A",
    },
    info: { 25: "#000000", 50: "#00A9A1" },
    background: { 100: "#F0FFFF", 200: "#EBE9E9", 300: "#DAD4D5", 400: "#F0FFFF" },
  },
  roles: {
    accent: "primary.100",
    accentDark: "primary.75",
    action: "secondary.300",
    highlight: "#00A9A1",
    heading: "#481445",
    muted: "#505050",
    dark: "#481445",
  },
  tokens: {
    // Backgrounds of white titles.
    allLocationsSelectBgDesktop: "primary.100",
    allLocationsSelectBgMobile: "primary.100",
  },
  inks: {
    "#00A9A1": "#00817B",
    "#8A8A8A": "#606060",
    "#D38232": "#A05E1C",
    "#EC008C": "#DB0082",
  },
} satisfies BrandPalette;
