import type { BrandPalette } from "../colors/brand-colors";

export const palette = {
  scales: {
    primary: {
      50: "#383228",
      75: "#534B3B",
      100: "#6F644F",
      125: "#6F644F",
      150: "#B7B2A7",
      200: "#6F644F",
      400: "#821A2E",
    },
    secondary: {
      50: "#514B46",
      75: "#E2DBCC",
      100: "#F5F0E7",
      125: "#514B46",
      150: "#D1C9C3",
      175: "#E2DBCC",
      200: "#28282A",
      300: "#6F644F",
    },
    info: { 25: "#000000", 50: "#894438" },
    background: { 100: "#E2DBCC", 200: "#EBE9E9", 300: "#DAD4D5", 400: "#6F644F" },
  },
  roles: {
    accent: "primary.100",
    accentDark: "primary.75",
    action: "secondary.300",
    heading: "#3B3834",
    page: "#F5F0E7",
    pageFade: "rgba(245, 240, 231, 0)",
    card: "#F5F0E7",
    faint: "#606060",
    line: "#A89F8D",
    error: "#B80000",
    dark: "#3B3834",
  },
  tokens: {
    orderConfirmationBackground: "role.page",
    menuDetailAccordionDownArrowColor: "white",
    menuDetailAccordionTextColor: "white",
    addCreditCard_headerBackgroundColor: "primary.100",
    nonExpandedAccordionBackground: "primary.100",
    paymentOptionsAddEditCCModalHeaderBackgroundColor: "primary.100",
  },
  inks: { "#6F644F": "#685E4A" },
} satisfies BrandPalette;
