import { createTheme } from "../create-theme";
import { buttons } from "./buttons";
import { fontConfig, fonts } from "./fonts";
import { palette } from "./palette";
import { surfaces } from "./surfaces";
import { texts } from "./texts";

export const theme = createTheme({
  palette,
  fonts,
  fontConfig,
  slots: [buttons, surfaces],
  texts: [texts],
});
