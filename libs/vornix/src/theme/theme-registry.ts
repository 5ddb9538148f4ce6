import { theme as theme38 } from "./a38/theme";
import { base } from "./base";
import { theme as themeDZ } from "./dz/theme";
import { theme as themeFW } from "./fw/theme";
import { theme as themeIW } from "./iw/theme";
import { theme as themeJX } from "./jx/theme";
import { theme as themeMQ } from "./mq/theme";
import { theme as themeNQ } from "./nq/theme";
import { theme as themePQ } from "./pq/theme";
import { theme as themeQN } from "./qn/theme";
import { theme as themeUZ } from "./uz/theme";
import { theme as themeWJ } from "./wj/theme";

/** The themes of all brands, and the shadows that they share. */
export const ThemeRegistry = {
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
