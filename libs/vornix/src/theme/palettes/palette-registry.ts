import { base } from "../base";
import { theme as themeDZ } from "./dz";
import { theme as themePQ } from "./pq";
import { theme as themeQN } from "./qn";

/** Every brand's palette and the base tokens under the names by which the web pages know them. */
export const PaletteRegistry = { base, themePQ, themeDZ, themeQN } as const;
