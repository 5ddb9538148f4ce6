import { createTheme } from "../create-theme";
import { colors } from "./colors";
import { fontConfig, fonts } from "./fonts";

export const theme = createTheme({
  colors,
  fonts,
  fontConfig,
  hasSquareCorners: true,
  fontSizes: { "3xl": 28, "4xl": 32 },
});
