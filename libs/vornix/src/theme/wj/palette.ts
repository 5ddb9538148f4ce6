import type { BrandPalette } from "../colors/brand-colors";

export const palette = {
  scales: {
    primary: {
      50: "#83000E",
      75: "#A30012",
      100: "#E50019",
      125: "#EF5E6E",
      150: "#B1B1B1",
      200: "#E50019",
      400: "#E50019",
    },
    secondary: {
      50: "#E50019",
      75: "#DCF1F5",
      100: "#F2F2F2",
      125: "#A80000",
      150: "#E6E6E6",
      175: "#DCF1F5",
      200: "#BFCE18",
      300: "#E50019",
    },
    info: { 25: "#000000", 50: "#009BE5" },
    background: { 100: "#DCF1F5", 200: "#F2F2F2", 300: "#FFFFFF", 400: "#E54182" },
  },
  roles: {
    accent: "primary.100",
    accentDark: "primary.75",
    action: "secondary.300",
    heading: "#222222",
    header: "#FFE100",
    text: "#2A2C25",
    dark: "#006A9E",
  },
  inks: { "#E50019": "#C80016", "#BFCE18": "#656D0C" },
} satisfies BrandPalette;
