import { createTheme } from "../create-theme";
import { slots as defaultSlots } from "../pq/slots";
import { colors } from "./colors";
import { fontConfig, fonts } from "./fonts";

export const theme = createTheme({ colors, fonts, fontConfig, slots: [defaultSlots] });
