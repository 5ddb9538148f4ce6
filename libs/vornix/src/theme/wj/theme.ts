import { createTheme } from "../create-theme";
import { buttons } from "./buttons";
import { fontConfig, fonts } from "./fonts";
import { guestTexts } from "./guest-texts";
import { orderingTexts } from "./ordering-texts";
import { palette } from "./palette";
import { surfaces } from "./surfaces";

export const theme = createTheme({
  palette,
  fonts,
  fontConfig,
  slots: [buttons, surfaces, { Text: { variants: { ...orderingTexts, ...guestTexts } } }],
});
