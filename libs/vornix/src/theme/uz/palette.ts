import type { BrandPalette } from "../colors/brand-colors";

export const palette = {
  scales: {
    primary: {
      50: "#242831",
      75: "#363C4A",
      100: "#485062",
      125: "#485062",
      150: "#A3A7B0",
      200: "#485062",
      400: "#485062",
    },
    secondary: {
      50: "#485062",
      75: "#CBD1D6",
      100: "#E9EAEC",
      125: "#292D36",
      150: "#B2BCC3",
      175: "#CBD1D6",
      200: "#8A8A8A",
      300: "#485062",
    },
    info: { 25: "#000000", 50: "#686F7F" },
    background: { 100: "#CBD1D6", 200: "#EBE9E9", 300: "#DAD4D5", 400: "#CBD1D6" },
  },
  roles: {
    accent: "primary.100",
    accentDark: "primary.75",
    action: "secondary.300",
    muted: "#565656",
    faint: "#565656",
    heading: "#292D36",
    text: "#212529",
    line: "#B1B7BB",
    error: "#B00000",
    dark: "#202228",
  },
  tokens: {
    addCreditCard_headerBackgroundColor: "role.heading",
    editProfile_modalHeaderBackgroundColor: "role.heading",
    orderHistoryDetailsHeaderModalBackgroundColor: "role.heading",
    paymentOptionsAddEditCCModalHeaderBackgroundColor: "role.heading",
    paymentOptionsAddEditGCModalHeaderBackgroundColor: "role.heading",
  },
  inks: { "#FF0000": "#D30000" },
} satisfies BrandPalette;
