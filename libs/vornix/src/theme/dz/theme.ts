import { createTheme } from "../create-theme";
import { slots as defaultSlots } from "../pq/slots";
import { fontConfig, fonts } from "./fonts";
import { palette } from "./palette";
import { slots } from "./slots";

export const theme = createTheme({ palette, fonts, fontConfig, slots: [defaultSlots, slots] });
