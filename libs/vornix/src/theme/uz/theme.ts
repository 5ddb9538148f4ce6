import { createTheme } from "../create-theme";
import { fontConfig, fonts } from "./fonts";
import { palette } from "./palette";

export const theme = createTheme({ palette, fonts, fontConfig, corners: "square" });
