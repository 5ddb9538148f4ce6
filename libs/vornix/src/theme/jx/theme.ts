import { createTheme } from "../create-theme";
import { fontConfig, fonts } from "./fonts";
import { palette } from "./palette";
import { slots } from "./slots";

export const theme = createTheme({
  palette,
  fonts,
  fontConfig,
  slots: [slots],
  corners: "square",
  fontSizes: { "3xl": 28, "4xl": 32 },
});
