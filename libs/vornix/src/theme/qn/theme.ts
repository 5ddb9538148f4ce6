import { createTheme } from "../create-theme";
import { fontConfig, fonts } from "./fonts";
import { palette } from "./palette";
import { slots } from "./slots";
import { web } from "./web";

export const theme = createTheme({
  palette,
  fonts,
  fontConfig,
  slots: [slots],
  web,
  corners: "square",
});
