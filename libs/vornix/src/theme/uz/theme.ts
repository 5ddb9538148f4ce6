import { createTheme } from "../create-theme";
import { colors } from "./colors";
import { fontConfig, fonts } from "./fonts";

export const theme = createTheme({ colors, fonts, fontConfig, hasSquareCorners: true });
