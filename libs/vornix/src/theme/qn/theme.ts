import { createTheme } from "../create-theme";
import { buttons } from "./buttons";
import { fontConfig, fonts } from "./fonts";
import { palette } from "./palette";
import { surfaces } from "./surfaces";
import { texts } from "./texts";
import { web } from "./web";

export const theme = createTheme({
  palette,
  fonts,
  fontConfig,
  web,
  corners: "square",
  titles: { fontFamily: "sortsMillGoudy" },
  slots: [buttons, surfaces],
  texts: [texts],
});
