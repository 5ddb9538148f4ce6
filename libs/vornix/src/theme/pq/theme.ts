import { createTheme } from "../create-theme";
import { faceSlots } from "./faces";
import { fontConfig, fonts } from "./fonts";
import { palette } from "./palette";
import { slots } from "./slots";

export const theme = createTheme({ palette, fonts, fontConfig, slots: [slots, faceSlots] });
