import { setIconAccent } from "vornix/assets/icon-accent";
import type { Theme } from "vornix/ui/style/theme-types";
import { brands, toConceptCode } from "../../environment/brands";

type ThemeFolder = (typeof brands)[keyof typeof brands]["theme"];

const themes: Record<ThemeFolder, () => Promise<{ theme: Theme }>> = {
  pq: () => import("vornix/theme/pq/theme"),
  dz: () => import("vornix/theme/dz/theme"),
  fw: () => import("vornix/theme/fw/theme"),
  mq: () => import("vornix/theme/mq/theme"),
  nq: () => import("vornix/theme/nq/theme"),
  a38: () => import("vornix/theme/a38/theme"),
  qn: () => import("vornix/theme/qn/theme"),
  jx: () => import("vornix/theme/jx/theme"),
};

/**
 * Loads the theme of a brand, or the default one for an unknown code. Also gives the icons the
 * theme's accent colour.
 */
export async function getConceptTheme(code?: string): Promise<Theme> {
  const { theme: folder, accent } = brands[toConceptCode(code)];
  const owner = brands[toConceptCode(folder)];
  if (owner.accent !== accent) setIconAccent(owner.accent);
  return (await themes[folder]()).theme;
}
