import { fontFilesOf, siteFontFiles } from "vornix/theme/fonts";
import { loadWebTheme } from "vornix/theme/palettes/web-theme";
import type { Theme } from "vornix/ui/style/theme-types";
import { attempt } from "../../platform/start/attempt";
import { loadFaces } from "../../screens/start/load-faces.web";

export interface Look {
  theme: Theme;
  faces: ReadonlySet<string>;
}

/** How the pages of a brand are drawn. */
export async function loadLook(conceptCode: string): Promise<Look> {
  const files = siteFontFiles[conceptCode] ?? fontFilesOf(conceptCode);
  const [theme] = await Promise.all([
    loadWebTheme(conceptCode),
    attempt("the brand's faces", () => loadFaces(files)),
  ]);
  return { theme, faces: new Set(Object.keys(files)) };
}
