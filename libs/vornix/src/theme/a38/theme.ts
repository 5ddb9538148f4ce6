import { createTheme } from "../create-theme";
import { buttons } from "./buttons";
import { fontConfig, fonts } from "./fonts";
import { palette } from "./palette";
import { texts } from "./texts";

export const theme = createTheme({
  palette,
  fonts,
  fontConfig,
  corners: "square",
  titles: { fontFamily: "A38-Bold" },
  slots: [buttons],
  texts: [texts],
});
