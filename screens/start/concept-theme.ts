import type { Theme } from "vornix/ui/style/theme-types";

type ThemeModule = Promise<{ theme: Theme }>;

const pq = (): ThemeModule => import("vornix/theme/pq/theme");

/** A build draws in one brand's theme, so only that theme is loaded. */
const themes: Record<string, () => ThemeModule> = {
  PQ: pq,
  PQC: pq,
  DZ: () => import("vornix/theme/dz/theme"),
  FW: () => import("vornix/theme/fw/theme"),
  MQ: () => import("vornix/theme/mq/theme"),
  NQ: () => import("vornix/theme/nq/theme"),
  A38: () => import("vornix/theme/a38/theme"),
  QN: () => import("vornix/theme/qn/theme"),
  JX: () => import("vornix/theme/jx/theme"),
};

/** The other brands, and codes that name none, draw with the default theme. */
export async function getConceptTheme(code = ""): Promise<Theme> {
  const load = Object.hasOwn(themes, code) ? themes[code] : pq;
  return (await load()).theme;
}
