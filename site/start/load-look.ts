import { fontFilesOf } from "vornix/theme/fonts";
import type { Theme } from "vornix/ui/style/theme-types";
import { attempt } from "../../platform/start/attempt";
import { loadFaces } from "../../screens/start/load-faces.web";

/** The guest sees one brand, so only its theme loads. */
const themes: Record<string, () => Promise<{ theme: Theme }>> = {
  PQ: () => import("vornix/theme/pq/theme"),
  DZ: () => import("vornix/theme/dz/theme"),
  FW: () => import("vornix/theme/fw/theme"),
  MQ: () => import("vornix/theme/mq/theme"),
  NQ: () => import("vornix/theme/nq/theme"),
  A38: () => import("vornix/theme/a38/theme"),
  QN: () => import("vornix/theme/qn/theme"),
  JX: () => import("vornix/theme/jx/theme"),
  UZ: () => import("vornix/theme/uz/theme"),
  IW: () => import("vornix/theme/iw/theme"),
  WJ: () => import("vornix/theme/wj/theme"),
};

export interface Look {
  theme: Theme;
  faces: ReadonlySet<string>;
}

/** How the pages of a brand are drawn. */
export async function loadLook(conceptCode: string): Promise<Look> {
  const files = fontFilesOf(conceptCode);
  const [{ theme }] = await Promise.all([
    (themes[conceptCode] ?? themes.PQ)(),
    attempt("the brand's faces", () => loadFaces(files)),
  ]);
  return { theme, faces: new Set(Object.keys(files)) };
}
