import { fontFilesOf, siteFontFiles } from "vornix/theme/fonts";
import { loadWebTheme } from "vornix/theme/palettes/web-theme";
import type { Theme } from "vornix/ui/style/theme-types";

export interface Look {
  theme: Theme;
  fontFaces: ReadonlySet<string>;
}

/** Loads a brand's theme and the names of its fonts. */
export async function loadLook(conceptCode: string): Promise<Look> {
  const files = siteFontFiles[conceptCode] ?? fontFilesOf(conceptCode);
  return { theme: await loadWebTheme(conceptCode), fontFaces: new Set(Object.keys(files)) };
}
