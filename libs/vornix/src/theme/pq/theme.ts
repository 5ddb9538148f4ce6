import { createTheme } from "../create-theme";
import { colors } from "./colors";
import { faceSlots } from "./faces";
import { fontConfig, fonts } from "./fonts";
import { slots } from "./slots";

export const theme = createTheme({ colors, fonts, fontConfig, slots: [slots, faceSlots] });
