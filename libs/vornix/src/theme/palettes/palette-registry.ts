import { base } from "../base";
import { theme as theme38 } from "./a38";
import { theme as themeDZ } from "./dz";
import { theme as themeFW } from "./fw";
import { theme as themeIW } from "./iw";
import { theme as themeJX } from "./jx";
import { theme as themeMQ } from "./mq";
import { theme as themeNQ } from "./nq";
import { theme as themePQ } from "./pq";
import { theme as themeQN } from "./qn";
import { theme as themeUZ } from "./uz";
import { theme as themeWJ } from "./wj";

/** The web palettes of all brands, and the shadows that they share. */
export const PaletteRegistry = {
  base,
  themePQ,
  themeDZ,
  themeFW,
  themeMQ,
  theme38,
  themeNQ,
  themeQN,
  themeUZ,
  themeIW,
  themeJX,
  themeWJ,
} as const;
