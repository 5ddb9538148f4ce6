import { createTheme } from "../create-theme";
import { buttons } from "./buttons";
import { fontConfig, fonts } from "./fonts";
import { palette } from "./palette";
import { surfaces } from "./surfaces";
import { accountTexts } from "./text/account";
import { orderingTexts } from "./text/ordering";
import { visitTexts } from "./text/visits";

export const theme = createTheme({
  palette,
  fonts,
  fontConfig,
  corners: "square",
  slots: [buttons, surfaces],
  texts: [orderingTexts, visitTexts, accountTexts],
});
